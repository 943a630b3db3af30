import { windowSize } from './windowSize';

/** Per cent of the window, as a number or as decimal text. */
export const widthToDp = (percent: number | string): number => (windowSize.width * Number(percent)) / 100;
export const heightToDp = (percent: number | string): number => (windowSize.height * Number(percent)) / 100;
