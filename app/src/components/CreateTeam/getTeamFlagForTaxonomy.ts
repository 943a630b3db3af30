const FLAGS: Readonly<Record<string, 'other' | 'expert'>> = { O: 'other', EX: 'expert', E: 'expert' };

/** Whose team it is, as the analytics say it. */
export const getTeamFlagForTaxonomy = (teamType?: string) => FLAGS[teamType ?? ''] ?? 'own';
