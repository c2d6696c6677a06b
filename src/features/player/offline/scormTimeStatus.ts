import { moment } from '#/i18n/dates';

/** How the two versions of SCORM write a span of time. */
type TimeForm = '1.2' | '2004';

const padded = (count: number) => String(count).padStart(2, '0');

function toHundredths(time: string | undefined, form: TimeForm) {
  if (!time) return 0;
  if (form === '2004') return Math.round(moment.duration(time).asSeconds() * 100);
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number);
  return Math.round((hours * 3600 + minutes * 60 + seconds) * 100) || 0;
}

function write(hundredths: number, form: TimeForm) {
  const seconds = (hundredths % 6000) / 100;
  const minutes = Math.floor(hundredths / 6000) % 60;
  const hours = Math.floor(hundredths / 360_000);
  if (form === '2004') return `PT${hours}H${minutes}M${seconds}S`;
  return `${padded(hours)}:${padded(minutes)}:${seconds.toFixed(2).padStart(5, '0')}`;
}

const isCompleted = (status?: string) => status === 'passed' || status === 'completed';

export const scormTimeStatus = {
  newTotalTime: (sessionTime: string | undefined, totalTime: string | undefined, form: TimeForm) =>
    write(toHundredths(sessionTime, form) + toHundredths(totalTime, form), form),
  isCompleted,
  isNotCompleted: (status?: string) => !isCompleted(status),
};
