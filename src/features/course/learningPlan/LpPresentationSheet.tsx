import { View } from 'react-native';

import { BAD_REQUEST_ERROR } from '#/core/http/errors';
import { getPlaceholderImage } from '#/core/placeholderImages';
import { daysDiffToNow, isDaysDiffInRange } from '#/core/timeUtils';
import type { LpPresentationSideSheetProps } from '#/features/lists/sideSheet/openSideSheet';
import { t } from '#/i18n';
import { borderLinesColor, mainTextColor, secondaryTextColor, setAlpha } from '#/theme/colors';
import { Typography } from '#/theme/Typography';
import { themedStyles } from '#/theme/themedStyles';
import { InstructorsList } from '#/ui/instructors/InstructorsList';
import { ListView } from '#/ui/list/ListView';
import type { ListViewItem } from '#/ui/list/ListViewItem';
import type { CourseState } from '../courseReducer';

type Props = LpPresentationSideSheetProps & {
  courseReducer: Pick<CourseState, 'course' | 'courseInstructors'>;
  errorLpPresentation?: { code: number; message: string };
};

/** A course of a plan that the learner cannot open, and why. */
export function LpPresentationSheet({
  courseSelected: course,
  courseStatusMessage,
  courseReducer: { course: loaded, courseInstructors: instructors },
  errorLpPresentation: error,
}: Props) {
  const styles = useStyles();
  const isExpiring = loaded?.deadline !== undefined && isDaysDiffInRange(loaded.deadline);
  return (
    <>
      <Row
        item={{
          key: course.courseId,
          image: { uri: course.image },
          imagePlaceholder: getPlaceholderImage(course.type),
          mainContent: <Title lines={2}>{course.name}</Title>,
          footerContent: <Note lines={1}>{course.typeLabels}</Note>,
        }}
      />
      {courseStatusMessage !== undefined && (
        <Row
          item={{
            key: 'locked_course',
            image: { pureIcon: 'lock' },
            mainContent: <Title lines={1}>{t('mobile.The Course Is Now Locked')}</Title>,
            footerContent: courseStatusMessage ? <Note lines={10}>{courseStatusMessage}</Note> : undefined,
          }}
        />
      )}
      {isExpiring && (
        <Row
          item={{
            key: 'expires_course',
            image: { pureIcon: 'time' },
            mainContent: (
              <Title lines={1}>
                {`${t('mobile.Expires In')} ${daysDiffToNow(loaded.deadline)} ${t('webapp.days')}`}
              </Title>
            ),
          }}
        />
      )}
      {error?.code === BAD_REQUEST_ERROR && (
        <Row
          item={{
            key: 'error_course',
            image: { pureIcon: 'time' },
            mainContent: <Title lines={2}>{error.message}</Title>,
          }}
        />
      )}
      {instructors.length > 0 && (
        <>
          <Heading>{t('standard.Instructors')}</Heading>
          <View style={styles.instructors}>
            <InstructorsList vertical limit={3} instructors={instructors} />
          </View>
          <View style={styles.line} />
        </>
      )}
      <Heading>{t('standard.Description')}</Heading>
      <View style={styles.description}>
        <Typography typography="body" style={styles.title}>
          {course.description}
        </Typography>
      </View>
    </>
  );
}

/** A list of its own, with a line below. */
function Row({ item }: { item: ListViewItem }) {
  const styles = useStyles();
  return (
    <ListView
      data={[
        {
          disableSubContent: true,
          ...item,
          image: { ...item.image, size: 'extra-small', roundedImage: true },
        },
      ]}
      showSeparator={false}
      scrollParallaxEnable
      renderFooterComponent={<View style={styles.line} />}
    />
  );
}

type TextProps = { lines: number; children: string };

const Title = ({ lines, children }: TextProps) => (
  <Typography typography="title_05" numberOfLines={lines} style={useStyles().title}>
    {children}
  </Typography>
);

const Note = ({ lines, children }: TextProps) => (
  <Typography typography="link_02" numberOfLines={lines} style={useStyles().note}>
    {children}
  </Typography>
);

const Heading = ({ children }: { children: string }) => (
  <View role="heading" style={useStyles().heading}>
    <Title lines={1}>{children}</Title>
  </View>
);

const useStyles = themedStyles(() => ({
  title: { color: mainTextColor() },
  note: { marginBottom: 8, color: secondaryTextColor() },
  heading: { paddingHorizontal: 16, paddingTop: 16 },
  instructors: { marginVertical: 8 },
  description: { padding: 16, paddingTop: 8 },
  line: { height: 1, backgroundColor: setAlpha(borderLinesColor(), 0.7) },
}));
