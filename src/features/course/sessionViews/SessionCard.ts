import { ClassroomSessionCard } from './ClassroomSessionCard';
import { WebinarSessionCard } from './WebinarSessionCard';

/** By the type of the course. */
export const SessionCard = { Classroom: ClassroomSessionCard, Webinar: WebinarSessionCard };
