import { ModalDialogProvider } from '../ModalDialog/ModalDialogProvider';
import { Rating, Stars } from '../Rating';
import { InMiddle } from './InMiddle';
import { reportValue } from './reactions';
import type { Kind, Knobs } from './story';

const starsOf = ({ select, number }: Knobs) => ({
  size: select('Size', ['sm', 'md', 'lg'], 'sm'),
  selectedStars: number('Selected', 3),
  totalStars: number('Total', 5),
});

export const rating: Kind = {
  kind: 'Rating',
  stories: {
    Basic: {
      draw: knobs => (
        <Stars
          {...starsOf(knobs)}
          readOnly={knobs.boolean('Read only', true)}
          showValue={knobs.boolean('Show value', true)}
          onRating={value => value > 0 && reportValue(value)}
        />
      ),
    },
    Wrapper: {
      layout: 'none',
      draw: knobs => (
        <ModalDialogProvider>
          <InMiddle>
            <Rating
              {...starsOf(knobs)}
              loading={knobs.boolean('Loading', false)}
              enableRating={knobs.boolean('Enable Rating', true)}
              onRatingSubmit={(_, done) => done()}
            />
          </InMiddle>
        </ModalDialogProvider>
      ),
    },
  },
};
