import { refuse } from '../answers';
import { type AssetComment, say } from '../assetComments';
import { ownerOf } from '../channelItems';
import { filled, id, need } from '../forms';
import { nextId } from '../lists';
import type { User } from '../people';
import type { Platform } from '../platform';
import { inMinutes } from '../texts';

type Said = AssetComment['replies'][number];

/** What colleagues say of what is shared. The platform calls comments questions, and replies answers. */
export function assetTalk({ endpoint, memory }: Platform) {
  const toSaid = ({ votes, author, ...said }: Said, user: User) => {
    const type = votes[user.id];
    return {
      id: said.id,
      title: said.title,
      type: 2,
      owner: ownerOf(memory, author),
      rating: { likes: said.likes + (type === 1 ? 1 : 0), dislikes: said.dislikes + (type === 2 ? 1 : 0) },
      ...(type && { voted: { type, created: inMinutes(0) } }),
    };
  };
  const toComment = (comment: AssetComment, user: User) => ({
    ...toSaid(comment, user),
    metadata: { can_reply: !comment.isClosed, read_only: comment.isClosed, created_at: comment.created },
    ...(comment.replies.length && {
      sub_items: comment.replies.map(reply => ({
        ...toSaid(reply, user),
        created_at: reply.created,
        read_only: false,
      })),
    }),
  });
  const commentsOf = (assetId: number) => {
    memory.assetComments[assetId] ??= [];
    return memory.assetComments[assetId];
  };
  const all = () => Object.values(memory.assetComments);
  const write = (user: User, title: string) =>
    say(
      nextId(all().flatMap(comments => comments.flatMap(each => [each, ...each.replies]))),
      user.id,
      title,
      {
        created: inMinutes(0),
      },
    );
  const find = (commentId: string) => {
    const comments = all().find(each => each.some(comment => String(comment.id) === commentId)) ?? [];
    const comment = comments.find(each => String(each.id) === commentId);
    return { comments, comment: comment ?? refuse(404, 'There is no such comment') };
  };
  const findOwn = (commentId: string, user: User) => {
    const found = find(commentId);
    return found.comment.author === user.id ? found : refuse(403, 'The comment of somebody else');
  };

  endpoint(
    'GET /share/v1/questions',
    {
      query: {
        id_asset: need(id),
        type_question: need('2'),
        page_size: '-1',
        sort_attr: 'id',
        sort_dir: ['asc', 'desc'],
      },
    },
    ({ query, user }) => {
      const sign = query.get('sort_dir') === 'asc' ? 1 : -1;
      const items = commentsOf(Number(query.get('id_asset'))).toSorted((a, b) => sign * (a.id - b.id));
      return { count: items.length, items: items.map(comment => toComment(comment, user)) };
    },
  );
  endpoint('POST /share/v1/comments', { body: { id_asset: id, title: filled } }, ({ body, user }) => {
    const comment = write(user, body.title);
    commentsOf(Number(body.id_asset)).push(comment);
    return toComment(comment, user);
  });
  endpoint('PUT /share/v1/comments/:id', { body: { title: filled } }, ({ params, body, user }) => {
    findOwn(params.id, user).comment.title = body.title;
    return { success: true };
  });
  endpoint('DELETE /share/v1/comments/:id', {}, ({ params, user }) => {
    const { comments, comment } = findOwn(params.id, user);
    comments.splice(comments.indexOf(comment), 1);
    return { success: true };
  });
  endpoint('POST /share/v1/comments/:id/reply', { body: { content: filled } }, ({ params, body, user }) => {
    const { comment } = find(params.id);
    if (comment.isClosed) refuse(403, 'This cannot be answered');
    const reply = write(user, body.content);
    comment.replies.push(reply);
    return { id: reply.id };
  });

  const findSaid = {
    comments: (said: string) => find(said).comment,
    answers: (said: string) =>
      all()
        .flatMap(comments => comments.flatMap(({ replies }) => replies))
        .find(reply => String(reply.id) === said) ?? refuse(404, 'There is no such answer'),
  };
  for (const kind of ['comments', 'answers'] as const) {
    const path = `/share/v1/${kind}/:id/evaluate` as const;
    endpoint(`PUT ${path}`, {}, ({ params, user }) => {
      findSaid[kind](params.id).votes[user.id] = 1;
      return { success: true };
    });
    endpoint(`DELETE ${path}`, {}, ({ params, user }) => {
      findSaid[kind](params.id).votes[user.id] = 2;
      return { success: true };
    });
  }
}
