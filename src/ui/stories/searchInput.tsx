import { SearchInput } from '../SearchInput';
import { reportValue } from './reactions';
import type { Kind } from './story';

export const searchInput: Kind = {
  kind: 'SearchInput',
  stories: {
    Basic: {
      draw: knobs => (
        <SearchInput
          placeholder={knobs.text('Placeholder', 'Search for ...')}
          text={knobs.text('Text', '')}
          onChangeText={() => reportValue('Use Addons tab to change the text')}
          onSubmitEditing={text => reportValue(`Submit:\n${text}`)}
        />
      ),
    },
  },
};
