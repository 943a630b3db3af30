import { isSmallPhone } from '@/ui/theme/windowSize';

/** Shared by the rows and the headings over them; the points take what is left. */
export const columnWidths = isSmallPhone
  ? { player: 82, selectedBy: 44, credits: 54, button: 42 }
  : { player: 88, selectedBy: 50, credits: 60, button: 44 };
