const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sept', 'Oct', 'Nov', 'Dec'];

/** Short English name, with four letters for September. */
export const monthName = (date: Date) => MONTHS[date.getMonth()] ?? '';

/** Three letters for every month. */
export const monthAbbreviation = (date: Date) => monthName(date).slice(0, 3);
