/**
 * The messengers that `shareTo` can open with a text.
 */
export type Messenger = 'whatsapp' | 'sms';
