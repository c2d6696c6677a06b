import { designTokens } from '#/theme/designTokens';
import { HtmlText } from '#/ui/HtmlText/HtmlText';

export const QuestionTitleHtml = ({ titleHtml }: { titleHtml: string }) => (
  <HtmlText typography="body" baseFontColor={designTokens.get('color_typography_primary')}>
    {titleHtml}
  </HtmlText>
);
