import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { DetailSection } from '#/features/detail/DetailSection';
import { Part } from '#/features/detail/Part';
import type { ClassroomSessionDate, WebinarSessionDate } from '#/features/learning/sessionRecords';
import { t } from '#/i18n';
import { CalendarAvatar } from '#/ui/listItem/CalendarAvatar';
import { partLabel } from '#/ui/partLabel';

const dayOf = (date: ClassroomSessionDate | WebinarSessionDate) =>
  date.type === 'webinar' ? date.day : date.date;

type Props<SessionDate> = {
  dates: SessionDate[];
  selectedDate?: SessionDate;
  onSelectDate: (date: SessionDate) => void;
};

function Dates<SessionDate extends ClassroomSessionDate | WebinarSessionDate>({
  dates,
  selectedDate,
  onSelectDate,
}: Props<SessionDate>) {
  return (
    <Part name="session_dates">
      <DetailSection title={t('mobile.Dates available for this session')} />
      <ScrollView
        horizontal
        {...partLabel('session_dates_scroll')}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.dates}
      >
        {dates.map((date, place) => (
          <CalendarAvatar
            key={`${place} ${dayOf(date)}`}
            size="medium"
            date={dayOf(date)}
            selected={date === selectedDate}
            onPress={() => onSelectDate(date)}
          />
        ))}
      </ScrollView>
    </Part>
  );
}

/** The days of a session, to choose one. */
export const SessionDatesList = memo(Dates) as typeof Dates;

const styles = StyleSheet.create({ dates: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 } });
