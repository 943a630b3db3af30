/** Of the rows, and of the headings over them. */
export const captainColumns = { picture: 78, place: 58 };
