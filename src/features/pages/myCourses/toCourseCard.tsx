import { capitalize } from '#/core/commonUtils';
import { getPlaceholderImage } from '#/core/placeholderImages';
import type { MyCoursesAndLPItem } from '#/features/learning/myCoursesMapper';
import { CardBadge } from '#/features/lists/cards/CardBadge';
import { courseCount } from '#/features/lists/cards/courseCount';
import { hasMenu } from '#/features/lists/cards/useCardMenu';
import { ContentTypeLabels } from '#/i18n';
import { toFormalBadgeStatus } from '#/ui/badges';
import type { CardData } from '#/ui/cards/CardData';

function subTitleOf({ isLearningPlan, coursesCount, level, language }: MyCoursesAndLPItem) {
  if (!isLearningPlan) return `${capitalize(level)} ${capitalize(language)}`;
  return courseCount(coursesCount);
}

const renderBadge = (item: MyCoursesAndLPItem) => (
  <CardBadge
    badge={toFormalBadgeStatus({
      isNew: item.isNew,
      canEnter: item.canEnter,
      statusId: item.status,
      showWaiting: item.showWaiting,
      expirationDate: item.enrollEndDate ?? item.courseEndDate,
      isHidden: item.hidden,
      isOutdated: item.outdated,
    })}
  />
);

export const toCourseCard = (
  item: MyCoursesAndLPItem,
  openMenu: (item: MyCoursesAndLPItem) => void,
): CardData<MyCoursesAndLPItem> => ({
  title: item.title,
  subTitle: subTitleOf(item),
  headerImage: item.imageUrl ? { uri: item.imageUrl } : getPlaceholderImage(item.type),
  stacks: item.isLearningPlan,
  typeIcon: item.typeIcon,
  typeLabel: ContentTypeLabels.get('my-course', item.type),
  renderBadge,
  extraData: item,
  cardAction: hasMenu(item) ? { type: 'ELLIPSIS-VERT', onPress: () => openMenu(item) } : undefined,
});
