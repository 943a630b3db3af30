import { base } from '@/ui/theme/DesignTokens';

/** The colours in which challenges tell their state. */
export const ChallengerColors = {
  light0: base.light0,
  dark0: base.dark0,
  dark200: base.dark200,
  dark450: base.dark450,
  dark670: base.dark670,
  dark800: base.dark800,
  darkAlpha: 'hsla(0,0%,0%,0.1)',
  secondary0: base.secondary0,
  warning55: base.warning55,
  dange520: base.dange520,
  primary380: 'hsl(208,70%,38%)',
  primary930: 'hsl(208,80%,93%)',
  primary510: 'hsl(210,26%,51%)',
  success390: 'hsl(130,55%,36%)',
  hint: '#4091f0',
} as const;
