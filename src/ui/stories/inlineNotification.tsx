import { InlineNotification } from '../InlineNotification';
import type { Kind } from './story';

export const inlineNotification: Kind = {
  kind: 'InlineNotification',
  stories: {
    Basic: {
      draw: ({ select, text, boolean }) => (
        <InlineNotification
          type={select('Type', ['success', 'error', 'alert'], 'success')}
          title={text('Title', 'Test Tite')}
          subtitle={text('Subtitle', 'Test Subtitle')}
          onClose={boolean('CLOSE visible', true) ? () => {} : undefined}
        />
      ),
    },
  },
};
