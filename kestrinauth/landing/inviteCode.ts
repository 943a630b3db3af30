/*
 * Tells whether a text has the form of an invite code and asks the service whether it accepts one.
 */
import { ApiWrapper } from '../api/ApiWrapper';
import { isFailureRecord } from '../api/LoginReply';
import { asRecord } from '../utils/json';

export const isInviteCode = (text: string) => /^[a-zA-Z0-9]{1,8}$/.test(text);

/** Answers null for an accepted code, else what the service said. */
export async function validateInviteCode(code: string) {
  const answer = await ApiWrapper.Api.ask('validateInviteCode', { inviteCode: code.toUpperCase() });
  if (isFailureRecord(answer)) return { error_code: answer.errorCode, error_message: answer.errorMessage };
  if (asRecord(answer.data.data).status === 'success') return null;
  // Even with both members undefined this object is truthy, so the caller still sees a refusal.
  return { error_code: answer.data.errorCode, error_message: answer.data.errorMessage };
}
