/** What a field keeps of what was typed, and two tests of a whole text. */
export const filterAlphaNumeric = (text: string) => text.replace(/[^a-zA-Z0-9_]/g, '');
export const filterNumeric = (text: string) => text.replace(/[^0-9]/g, '');
export const filterEmail = (text: string) => text.replace(/[^a-zA-Z0-9@.]/g, '');
export const filterLoginUser = (text: string) => text.replace(/[^a-zA-Z0-9@._]/g, '');
export const filterOnlyNumber = (text: string) => /^[0-9]+$/.test(text);
export const filterOnlyChar = (text: string) => /^[-/#$%^&_+=()]+$/.test(text);
