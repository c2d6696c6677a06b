import { TYPE_LEARNING_PLAN } from '#/core/appConstants/contentTypes';
import { type TextKey, t } from '#/i18n';

/** Why a learner cannot enter, by the platform's word for it. */
const texts = new Map<string, TextKey>([
  ['days_validity_expired', 'subscribe.Course is expired or not yet started'],
  ['subscription_not_started', 'standard.Subscription not active'],
  ['subscription_expired', 'subscribe.Out of valid period'],
  ['course_date', 'subscribe.Course is expired or not yet started'],
  ['course_preparation', 'subscribe.Course preparation'],
  ['course_concluded', 'subscribe.Course is concluded'],
  ['user_suspended', 'subscribe.User is suspended'],
  ['course_overbooked', 'subscribe.Course is overbooked'],
  ['lp_subscription_expired', 'mobile.Warning: The course belong to an expired LP'],
  ['prerequisites', 'subscribe.Prerequisites not met'],
  ['session_bad_status', 'subscribe.Course/Session bad status'],
  ['expiring_in', 'standard.Your time is expiring soon'],
  ['waiting', 'standard.Enrollment status: Waiting'],
  ['suspended', 'standard.Enrollment status: suspended'],
  ['overbooking', 'subscribe.Enrollment status: overbooking'],
  ['subscription_to_confirm', 'standard.Enrollment status: Waiting'],
]);

export const canEnterReasonMessages = {
  get: (reason: string, type: string) =>
    t(
      reason === 'subscription_expired' && type === TYPE_LEARNING_PLAN
        ? 'mobile.Learning Plan is Expired'
        : (texts.get(reason) ?? 'standard.Your status does not allow access at the moment'),
    ),
};
