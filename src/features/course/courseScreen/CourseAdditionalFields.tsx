import { dateOf } from '#/core/commonUtils';
import { BodyText } from '#/features/detail/BodyText';
import { DetailSection } from '#/features/detail/DetailSection';
import type { CourseAdditionalField } from '#/features/learning/courseRecords';
import { dayText } from '#/i18n/dates';
import { designTokens } from '#/theme/designTokens';
import { HtmlText } from '#/ui/HtmlText/HtmlText';

/** What the company tells of a classroom or webinar course in fields of its own. */
export const CourseAdditionalFields = ({ additionalFields }: { additionalFields: CourseAdditionalField[] }) =>
  additionalFields
    .filter(({ type, value }) => type !== 'accrediframe' && (type === 'date' ? dateOf(value) : value))
    .map(field => (
      <DetailSection key={field.id} title={field.title}>
        <Value {...field} />
      </DetailSection>
    ));

function Value({ type, value }: CourseAdditionalField) {
  if (type === 'textarea') {
    return (
      <HtmlText typography="body" baseFontColor={designTokens.get('color_typography_primary')}>
        {value}
      </HtmlText>
    );
  }
  return <BodyText numberOfLines={1}>{type === 'date' ? dayText(value, 'DD MMMM YYYY') : value}</BodyText>;
}
