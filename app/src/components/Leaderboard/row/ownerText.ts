/** "Asha (Team 1)", or the one of the two that is known. */
export const ownerText = (owner: string | undefined, teamName: string | undefined) =>
  [owner, teamName && `(${teamName})`].filter(Boolean).join(' ') || '-';
