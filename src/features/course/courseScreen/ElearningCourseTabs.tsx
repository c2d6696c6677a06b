import { useWindowDimensions, View } from 'react-native';

import { EMPTY_SLATE_HEIGHT, STATUS_COURSE_PLAY, TYPE_ELEARNING } from '#/core/appConstants';
import { t } from '#/i18n';
import { DetailHeaderLayout } from '#/navigation/detailHeader/DetailHeaderLayout';
import { CommentItemView } from '#/ui/comments/CommentItemView';
import { OptionListItem } from '#/ui/OptionListItem';
import { EmptyCommentsSlate } from '#/ui/slates/EmptyCommentsSlate';
import { BodyText } from '../detail/BodyText';
import { DetailProgress } from '../detail/DetailProgress';
import { DetailSection } from '../detail/DetailSection';
import { Part } from '../detail/Part';
import { CourseAbout, CourseInstructors, CourseTags } from './CourseAbout';
import { CourseContent } from './CourseContent';
import { type CourseDetailModel, type CourseTabsProps, headerOf } from './CourseDetailModel';

/** A course that the learner takes alone, whenever there is time. */
export const ElearningCourseTabs = ({ model, ...tabs }: CourseTabsProps) => (
  <DetailHeaderLayout
    type={TYPE_ELEARNING}
    {...headerOf(model)}
    {...tabs}
    tabs={[
      { title: t('dururur.Overview'), render: () => <Overview {...model} /> },
      { title: t('course.Content'), render: () => <Content {...model} /> },
    ]}
  />
);

const Overview = (model: CourseDetailModel) => (
  <CourseAbout model={model} name="Course_Description">
    <Line title={t('mobile.ID Number')} text={model.marketplaceId} name="Course_ID" />
    <Line title={t('standard.Language')} text={model.language} name="Course_Language" />
    <CourseInstructors instructors={model.instructors} />
    <CourseTags tags={model.tags} />
    {model.comments?.enabled && <LastComment {...model.comments} />}
  </CourseAbout>
);

const Line = ({ title, text, name }: { title: string; text?: string; name: string }) =>
  text ? (
    <DetailSection title={title}>
      <Part name={name}>
        <BodyText numberOfLines={1}>{text}</BodyText>
      </Part>
    </DetailSection>
  ) : null;

function LastComment({ items, user, onNewAction }: NonNullable<CourseDetailModel['comments']>) {
  const { width } = useWindowDimensions();
  const [last, ...others] = items;
  const readAll = () => onNewAction(false);
  return (
    <View>
      <DetailSection title={t('mobile.Last Comment')}>
        {last && <CommentItemView comment={last} user={user} onPressBody={readAll} />}
      </DetailSection>
      {!last && <EmptyCommentsSlate width={width} height={EMPTY_SLATE_HEIGHT} />}
      {others.length > 0 && (
        <OptionListItem title={t('mobile.View all comments')} type="custom" onPress={readAll} />
      )}
    </View>
  );
}

const Content = ({ items, progress, status, imported }: CourseDetailModel) => (
  <>
    {items.length > 0 && status === STATUS_COURSE_PLAY && <DetailProgress {...progress} />}
    <CourseContent items={items} count={progress.numberOfItems} imported={imported} />
  </>
);
