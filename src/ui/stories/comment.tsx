import { moment } from '#/i18n/dates';
import { CommentCard, type Reaction } from '../comments/CommentCard';
import { CommentListView } from '../comments/CommentListView';
import type { CommentViewItem } from '../comments/CommentViewItem';
import { EmptyCommentsSlate } from '../slates/EmptyCommentsSlate';
import { Kept } from './Kept';
import { Reports } from './Reports';
import { plainClick } from './reactions';
import { longText, personPicture } from './samples';
import type { Kind } from './story';

const bodies = {
  text: longText,
  html: 'Some <b>bold</b> and some <i>slanted</i> words 🎓,<br>a second line,<br>and <a href="https://www.w3.org">a link</a>.',
};

const ada = { id: 1, fullname: 'Ada Lovelace', avatarUrl: personPicture };

function threadOf(title: string, fullname: string): CommentViewItem[] {
  const grace = { id: 2, fullname };
  const written = (id: number, more: Partial<CommentViewItem> = {}): CommentViewItem => ({
    id,
    title,
    owner: grace,
    createdAt: '3 days ago',
    likes: id,
    dislikes: 0,
    ...more,
  });
  const replies = (first: number, count: number) =>
    Array.from({ length: count }, (_, at) => written(first + at, { owner: at % 2 ? ada : grace }));
  return [
    written(1, { owner: ada, canReply: true, subItems: replies(11, 1) }),
    written(2, { voted: { type: 1 }, canReply: true, subItems: replies(21, 2) }),
    written(3, { voted: { type: 2 }, dislikes: 1, canReply: true, subItems: replies(31, 5) }),
    written(4, { likes: undefined, dislikes: undefined }),
  ];
}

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
    Thread: {
      layout: 'none',
      draw(knobs) {
        const selectedCommentId = knobs.number('Replying to', 0);
        const items = threadOf(knobs.text('Body', bodies.html), knobs.text('Author', 'Grace Hopper'));
        return (
          <Reports>
            {report => (
              <Kept<'asc' | 'desc'> initial="desc">
                {(order, sort) => (
                  <CommentListView
                    showHeader
                    items={items}
                    user={ada}
                    sortDirection={order}
                    onPressSorting={() => sort(order === 'desc' ? 'asc' : 'desc')}
                    onPressBody={() => report('body')}
                    onPressBodyWithParam={id => report('own body', id)}
                    onPressLike={(...vote) => report('like', ...vote)}
                    onPressDislike={(...vote) => report('dislike', ...vote)}
                    onPressReply={(...to) => report('reply', ...to)}
                    onRefresh={() => report('refresh')}
                    isUserTyping={selectedCommentId > 0}
                    replyTo="Somebody"
                    selectedCommentId={selectedCommentId}
                  />
                )}
              </Kept>
            )}
          </Reports>
        );
      },
    },
    'Nobody yet': {
      draw: ({ number }) => (
        <EmptyCommentsSlate width={number('Width', 360)} height={number('Height', 400)} />
      ),
    },
  },
};
