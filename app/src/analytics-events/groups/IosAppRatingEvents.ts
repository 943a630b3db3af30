/*
 * Defines the events of the app rating and feedback dialogs. They belong to no journey, since
 * eventsOf is called without one, and all are unwrapped; only the submitted feedback adds a slot,
 * the entered text in str7.
 */
import type { Slots } from '../definition';
import { eventsOf, unwrapped } from '../eventKinds';

const event = (label: string, slots?: Slots) => unwrapped(eventsOf()(label, slots));

export const IosAppRatingEvents = {
  FT_IOS_RATE_MAIN_FEEDBACK_LOAD: event('Load_of_mainfeedback'),
  FT_IOS_RATE_LIKE_CTA: event('click_on_like_cta'),
  FT_IOS_RATE_DISLIKE_CTA: event('click_on_dislike_cta'),
  FT_IOS_RATE_CLOSE_CTA: event('click_on_remind_me_letter'),
  FT_IOS_RATE_SUGGESTION_SUBMIT_CTA: event('click_on_submit_feedback_cta', (_reader, params) => ({
    str7: params.text,
  })),
  FT_IOS_RATE_SUGGESTION_CANCEL_CTA: event('click_on_cancel_feedback_cta'),
  FT_IOS_RATE_THANK_YOU_CTA: event('click_on_close_mainfeedback_thankyou'),
};
