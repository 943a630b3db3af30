/*
 * Holds the rules and texts of the PAN form and turns what was typed into the request body.
 * Checking and sending both trim first, so what passes the check is what goes out.
 */
import dayjs from 'dayjs';
import type { PanDetails } from '@/core/records/joins';

/** As the user fills it in. */
export type PanForm = Required<Omit<PanDetails, 'panDOB'>> & { panDOB: Date };
/**
 * A field that is right may be present with undefined, so test the value, not the key.
 */
export type PanErrors = Partial<Record<keyof PanForm, string>>;

/**
 * Unaccented letters and spaces, so "A. Rao" fails on its dot.
 */
const NAME = /^[A-Za-z ]+$/;
/**
 * Either case passes, and the case is sent as typed.
 */
const PAN = /^[A-Za-z]{5}\d{4}[A-Za-z]$/;
const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const GROWN_UP = 18;
const AGAIN = 'Please check and try again.';

const nameError = (value: string, name: string) => {
  if (!value) return `Please enter your ${name} as it appears on your PAN Card.`;
  if (NAME.test(value)) return undefined;
  return `Invalid characters entered. Enter your ${name} as it appears on your PAN Card. ${AGAIN}`;
};

function panError(value: string) {
  if (!value) {
    return `Invalid PAN entered. PAN is alphanumeric and starts with alphabets E.g.XXXXX1111X. ${AGAIN}`;
  }
  return PAN.test(value)
    ? undefined
    : `Invalid PAN entered. Enter your PAN as it appears on your PAN Card. ${AGAIN}`;
}

/** Texts that are pasted, or finished by the keyboard, come with blanks around them. */
const trimmed = ({ panName, panNumber, panDOB, panFatherName, email }: PanForm): PanForm => ({
  panName: panName.trim(),
  panNumber: panNumber.trim(),
  panDOB,
  panFatherName: panFatherName.trim(),
  email: email.trim(),
});

/** `heldEmail`: the service knows the address already. */
export function panErrors(typed: PanForm, heldEmail: boolean): PanErrors {
  const form = trimmed(typed);
  // The birthday itself counts: on 10 June 2024, 10 June 2006 passes and 11 June 2006 is refused.
  const isGrownUp = !dayjs(form.panDOB).isAfter(dayjs().subtract(GROWN_UP, 'year'));
  return {
    panName: nameError(form.panName, 'Name'),
    panNumber: panError(form.panNumber),
    panDOB: isGrownUp
      ? undefined
      : `You need to be at least 18 years of age. Enter your Date of Birth as it appears on your PAN Card. ${AGAIN}`,
    panFatherName: nameError(form.panFatherName, "Father's Name"),
    email: heldEmail || EMAIL.test(form.email) ? undefined : 'Please enter a valid Email',
  };
}

export const dateText = (date: Date) => dayjs(date).format('DD/MM/YYYY');

export function panBody(typed: PanForm, heldEmail: boolean): PanDetails {
  // email is taken out of the rest so that the body has no such key when the address is held.
  const { email, panDOB, ...others } = trimmed(typed);
  return { ...others, panDOB: dateText(panDOB), ...(heldEmail ? {} : { email }) };
}
