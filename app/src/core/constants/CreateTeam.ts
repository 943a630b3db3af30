const PLAYER_ROLES = {
  BM: 1,
  BO: 2,
  WK: 3,
  AR_C: 4,
  RD: 5,
  AR_K: 6,
  DF_K: 7,
  FW: 8,
  MF: 9,
  DF_F: 10,
  GK: 11,
} as const;

type ByRole<Value = string> = Readonly<Record<number, Value>>;

const PLAYER_ROLE_KEYS: ByRole<keyof typeof PLAYER_ROLES> = {
  1: 'BM',
  2: 'BO',
  3: 'WK',
  4: 'AR_C',
  5: 'RD',
  6: 'AR_K',
  7: 'DF_K',
  8: 'FW',
  9: 'MF',
  10: 'DF_F',
  11: 'GK',
};

const PLAYER_ROLE_MAP: ByRole = {
  1: 'BAT',
  2: 'BOWL',
  3: 'WK',
  4: 'ALL-R',
  5: 'RAID',
  6: 'ALL-R',
  7: 'DEF',
  8: 'FWD',
  9: 'MID',
  10: 'DEF',
  11: 'GK',
};

const PLAYER_ROLES_STRING: ByRole = {
  1: 'Batsman',
  2: 'Bowler',
  3: 'Wicket Keeper',
  4: 'All Rounder',
  5: 'Raider',
  6: 'All Rounder',
  7: 'Defender',
  8: 'Forward',
  9: 'Midfielder',
  10: 'Defender',
  11: 'Goalkeeper',
};

/** A team has one wicket keeper or goalkeeper, whatever the count in a rule says. */
const PLAYER_ROLES_STRING_PLURAL: ByRole = {
  1: 'Batsmen',
  2: 'Bowlers',
  3: 'Wicket Keeper',
  4: 'All Rounders',
  5: 'Raiders',
  6: 'All Rounders',
  7: 'Defenders',
  8: 'Forwards',
  9: 'Midfielders',
  10: 'Defenders',
  11: 'Goalkeeper',
};

export const CreateTeam = {
  PLAYER_ROLES,
  PLAYER_ROLE_KEYS,
  PLAYER_ROLE_MAP,
  PLAYER_ROLES_STRING,
  PLAYER_ROLES_STRING_PLURAL,
  /** A match's advice: a preview page, or one of two videos whose address the match carries. */
  EXPERT_ADVICE_TYPE: { NONE: 1, MATCH_PREVIEW: 2, CRICBUZZ: 3, CRICINFO: 4 },
  SORTBY: { POINTS: 'points', PLAYER: 'player' },
  /** Bounds on substitutes when the team rule gives none. */
  MIN_SUBSTITUTES: 1,
  MAX_SUBSTITUTES: 4,
  TEXTS: {
    SUBSTITUTE_TAB_TEXT: 'Add Substitutes',
    TEAM_PREVIEW: 'Team Preview',
    SAVE_TEAM_BTN: 'Save Team',
    PLAYERS_HEADING: 'Players',
    POINTS_HEADING: 'Credits',
    SUBS_PRIORITY_HEADING: 'Choose Priority of Substitutes',
    SKIP_AND_SAVE_TEAM: 'Skip & Save Team',
    CREATE_SUCCESS: 'You have successfully created a team',
    SAVE_SUCCESS: 'You team has been updated successfully',
  },
} as const;
