import { useWindowDimensions, View } from 'react-native';

import { EMPTY_SLATE_HEIGHT } from '#/core/appConstants';
import { t } from '#/i18n';
import { CommentItemView } from '#/ui/comments/CommentItemView';
import type { CommentContext, CommentViewItem } from '#/ui/comments/CommentViewItem';
import { OptionListItem } from '#/ui/OptionListItem';
import { EmptyCommentsSlate } from '#/ui/slates/EmptyCommentsSlate';
import { DetailSection } from '../DetailSection';

type Props = Pick<CommentContext, 'user' | 'onPressLike' | 'onPressDislike'> & {
  /** The newest comes first. */
  items: CommentViewItem[];
  /** Opens the comments, ready to write or not. */
  onNewAction: (withKeyboard: boolean) => void;
};

/** What was said last, and the way to all of it. */
export function LastComment({ items, onNewAction, ...context }: Props) {
  const { width } = useWindowDimensions();
  const [last, ...others] = items;
  const readAll = () => onNewAction(false);
  return (
    <View>
      <DetailSection title={t('mobile.Last Comment')}>
        {last && <CommentItemView comment={last} {...context} onPressBody={readAll} />}
      </DetailSection>
      {!last && <EmptyCommentsSlate width={width} height={EMPTY_SLATE_HEIGHT} />}
      {others.length > 0 && (
        <OptionListItem title={t('mobile.View all comments')} type="custom" onPress={readAll} />
      )}
    </View>
  );
}
