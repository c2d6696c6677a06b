import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { BodyText } from '#/features/detail/BodyText';
import { DetailSection } from '#/features/detail/DetailSection';
import { Part } from '#/features/detail/Part';
import type { ClassroomSessionDate, SessionLocation } from '#/features/learning/sessionRecords';
import { t } from '#/i18n';
import { dayText } from '#/i18n/dates';
import { OptionListItem } from '#/ui/OptionListItem';
import { type LocationHandlers, SessionLocationView } from './SessionLocationView';
import { sessionTimes } from './sessionTimes';

type Props = LocationHandlers & {
  sessionDate?: ClassroomSessionDate;
  locations: SessionLocation[];
  /** Whether the day itself is named. */
  showDate: boolean;
  touchable: boolean;
};

/** When and where one day of a classroom session takes place. */
export const SessionDateInfo = memo(({ sessionDate, ...props }: Props) =>
  sessionDate ? <Info {...props} sessionDate={sessionDate} /> : null,
);

function Info({
  sessionDate,
  locations,
  showDate,
  touchable,
  ...handlers
}: Props & { sessionDate: ClassroomSessionDate }) {
  const { name, date, locationId } = sessionDate;
  const { atLocation, locationOffset, own } = useMemo(() => sessionTimes(sessionDate), [sessionDate]);
  const location = locations.find(({ id }) => id === locationId);
  return (
    <View pointerEvents={touchable ? 'auto' : 'none'}>
      {!!name && (
        <Part name={`session_date_name_${name}`}>
          <DetailSection title={name} />
        </Part>
      )}
      {showDate && (
        <Part name="session_date_current_date">
          <OptionListItem leftIcon="calendar" title={dayText(date, 'MMMM Do YYYY')} type="text" disabled />
        </Part>
      )}
      <Part name="session_date_location_time">
        <DetailSection title={t('mobile.Location Time')} typography="title_05">
          <Times time={atLocation} offset={locationOffset} />
        </DetailSection>
      </Part>
      {own && (
        <Part name="session_date_my_time">
          <DetailSection title={t('standard.my time')} typography="title_05">
            <Times {...own} />
          </DetailSection>
        </Part>
      )}
      {location && <SessionLocationView location={location} {...handlers} />}
    </View>
  );
}

const Times = ({ time, offset }: { time: string; offset: string }) => (
  <View>
    <BodyText>{time}</BodyText>
    <BodyText>{offset}</BodyText>
  </View>
);
