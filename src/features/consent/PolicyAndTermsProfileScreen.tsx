import { PolicyReview } from './PolicyReview';
import { TermsReview } from './TermsReview';

/** What the user has accepted, to read again and to change. */
export const PolicyAndTermsProfileScreen = ({ content }: { content: 'policy' | 'terms' }) =>
  content === 'terms' ? <TermsReview /> : <PolicyReview />;
