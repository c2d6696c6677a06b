export type CommentViewItem = {
  id: number | string;
  /** What was written, in HTML. */
  title: string;
  canReply?: boolean;
  createdAt?: string;
  /** Without a count nobody can vote. */
  likes?: number;
  dislikes?: number;
  owner: { id: number | string; fullname: string; avatarUrl?: string };
  /** What the user thinks of it: 1 for good, 2 for bad. */
  voted?: { type: number };
  subItems?: CommentViewItem[];
};

export type CommentUser = { id: number | string; fullname: string; avatarUrl?: string };

/** A comment, or an answer to one: the platform's words, for the path of a vote. */
export type CommentKind = 'comments' | 'answers';

/** The vote counts already; the last one takes it back. */
type CommentVote = [id: CommentViewItem['id'], kind: CommentKind, takeBack: () => void];

export type CommentCallbacks = {
  /** A touch on what was written, unless `onPressBodyWithParam` takes it. */
  onPressBody?: () => void;
  /** The same on a comment of the user's own. */
  onPressBodyWithParam?: (id: CommentViewItem['id'], body: string) => void;
  onPressLike?: (...vote: CommentVote) => void;
  onPressDislike?: (...vote: CommentVote) => void;
  onPressReply?: (id: CommentViewItem['id'], author: string) => void;
};

export type CommentContext = CommentCallbacks & { user?: CommentUser; isACommentReply?: boolean };
