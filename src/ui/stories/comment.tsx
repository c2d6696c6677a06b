import { moment } from '#/i18n/dates';
import { CommentCard, type Reaction } from '../comments/CommentCard';
import { Kept } from './Kept';
import { plainClick } from './reactions';
import { longText, personPicture } from './samples';
import type { Kind } from './story';

const bodies = {
  text: longText,
  html: 'Some <b>bold</b> and some <i>slanted</i> words 🎓,<br>a second line,<br>and <a href="https://www.w3.org">a link</a>.',
};

export const comment: Kind = {
  kind: 'Comment',
  stories: {
    Basic: {
      draw(knobs) {
        const mode = knobs.select<keyof typeof bodies>('Mode', ['text', 'html'], 'text');
        const avatar = knobs.boolean('With Avatar', true) && { firstname: 'Ada', uri: personPicture };
        const type = knobs.text('Type', 'This is the type of the comment');
        const title = knobs.text('Title', 'This is the title of the comment');
        const likes = knobs.number('Likes', 4);
        const dislikes = knobs.number('Dislikes', 2);
        const withReply = knobs.boolean('With Reply', true);
        return (
          <Kept<Reaction | undefined> initial={undefined}>
            {(reaction, react) => (
              <CommentCard
                id="1"
                mode={mode}
                avatar={avatar || undefined}
                type={type}
                title={title}
                timestamp={moment().format('LT')}
                likes={likes + Number(reaction === 'like')}
                dislikes={dislikes + Number(reaction === 'dislike')}
                myReaction={reaction}
                onLike={() => react(reaction === 'like' ? undefined : 'like')}
                onDislike={() => react(reaction === 'dislike' ? undefined : 'dislike')}
                onReply={withReply ? plainClick : undefined}
              >
                {bodies[mode]}
              </CommentCard>
            )}
          </Kept>
        );
      },
    },
  },
};
