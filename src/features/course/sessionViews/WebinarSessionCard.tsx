import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { DetailDescription } from '#/features/detail/DetailDescription';
import { DetailSection } from '#/features/detail/DetailSection';
import type { WebinarSession, WebinarSessionDate } from '#/features/learning/sessionRecords';
import { countdownNotice } from '#/features/webinar/webinarCountdown';
import { startOfWebinar } from '#/features/webinar/webinarSessionDates';
import { t } from '#/i18n';
import { moment } from '#/i18n/dates';
import { BadgeStatus, toBadgeStatus } from '#/ui/badges';
import { InlineNotification } from '#/ui/InlineNotification';
import { OptionListItem } from '#/ui/OptionListItem';
import { DateFade, useDates } from './DateFade';
import { SessionDatesList } from './SessionDatesList';
import { ownTime } from './sessionTimes';

const DESCRIPTION = { heightShrinked: 100, typography: 'title_05' } as const;

/** One session of a webinar course, with what there is to know of each of its dates. */
export function WebinarSessionCard({ session }: { session: WebinarSession }) {
  const { id, name, description, dates } = session;
  const { selected, select, fade } = useDates(id, dates);
  return (
    <View>
      {!!name && <DetailSection title={name} typography="title_03" />}
      <DetailDescription
        {...DESCRIPTION}
        title={t('mobile.About this session')}
        name={`session_description-${name}`}
        html={description ?? ''}
      />
      <SessionDatesList dates={dates} selectedDate={selected} onSelectDate={select} />
      <DateFade {...fade}>
        {place => {
          const date = dates[place];
          return date && <DateBlock date={date} />;
        }}
      </DateFade>
    </View>
  );
}

const durationText = ({ duration }: WebinarSessionDate) =>
  `${Math.floor(duration / 60)}h ${Math.round(duration % 60)}m`;

function DateBlock({ date }: { date: WebinarSessionDate }) {
  const { name, userStatus, description, day, startHour } = date;
  const notice = useMemo(() => countdownNotice(date, moment()), [day, startHour]);
  const badge = userStatus
    ? toBadgeStatus(userStatus)
    : { ...toBadgeStatus('attended'), theme: 'light' as const };
  return (
    <View>
      <DetailSection title={name}>
        <View style={styles.badge}>
          <BadgeStatus {...badge} />
        </View>
      </DetailSection>
      <OptionListItem
        leftIcon="time"
        title={ownTime(startOfWebinar(date), day)}
        description={date.duration ? durationText(date) : undefined}
        type="text"
        disabled
      />
      {notice && (
        <View style={styles.notice}>
          <InlineNotification type="alert" title={notice} />
        </View>
      )}
      <DetailDescription {...DESCRIPTION} name="session_date_description" html={description ?? ''} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { flexDirection: 'row' },
  notice: { marginHorizontal: 16, marginVertical: 8 },
});
