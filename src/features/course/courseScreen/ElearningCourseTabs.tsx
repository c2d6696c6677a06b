import { STATUS_COURSE_PLAY, TYPE_ELEARNING } from '#/core/appConstants';
import { BodyText } from '#/features/detail/BodyText';
import { LastComment } from '#/features/detail/comments/LastComment';
import { DetailProgress } from '#/features/detail/DetailProgress';
import { DetailSection } from '#/features/detail/DetailSection';
import { Part } from '#/features/detail/Part';
import { t } from '#/i18n';
import { DetailHeaderLayout } from '#/navigation/detailHeader/DetailHeaderLayout';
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
    {model.comments?.enabled && (
      <LastComment
        items={model.comments.items}
        user={model.comments.user}
        onNewAction={model.comments.onNewAction}
      />
    )}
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

const Content = ({ items, progress, status, imported }: CourseDetailModel) => (
  <>
    {items.length > 0 && status === STATUS_COURSE_PLAY && <DetailProgress {...progress} />}
    <CourseContent items={items} count={progress.numberOfItems} imported={imported} />
  </>
);
