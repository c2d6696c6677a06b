import { BlankSlate } from '../illustrations/BlankSlate';
import { illustrationKeys } from '../illustrations/illustrationRegistry';
import type { Kind } from './story';

const pictures = ['NOT_VALID_SVG', ...illustrationKeys.filter(key => key !== 'Cube')];

export const blankSlate: Kind = {
  kind: 'BlankSlate',
  stories: {
    Basic: {
      draw: knobs => (
        <BlankSlate
          svg={knobs.select('Svg', pictures, 'Accessibility')}
          size={knobs.select('Size', ['medium', 'large'], 'medium')}
          title={knobs.text('Title', 'Reset Link Sent')}
          subtitle={knobs.text(
            'Subtitle',
            'We have sent you an email with the password reset link. Click on the link to reset your password.',
          )}
          customAccentColor={knobs.text('Accent Color', '#009986')}
        />
      ),
    },
  },
};
