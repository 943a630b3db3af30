/*
 * Shows a player by the best picture at hand: the one under his own address, else a bundled
 * figure, else nothing. The sport and, for cricket, the role lead to a pair of figures, and the
 * player's side picks one of the two. Both kinds of picture get the same style, fit and test id,
 * so the caller need not know which was drawn.
 */
import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';
import { BaseConstants } from '@/core/constants/BaseConstants';
import { CreateTeam } from '@/core/constants/CreateTeam';
import type { SquadPlayer } from '@/core/records/teams';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { isFirstSide } from './matchSides';

const { KABADDI, FOOTBALL } = BaseConstants.SPORTS_TYPE;
const { WK, BM, BO, AR_C } = CreateTeam.PLAYER_ROLES;

/**
 * The first figure is for the side that isFirstSide accepts, the second for the other.
 */
type Figures = readonly [first: number, second: number];

/**
 * The paths are written out in full because the bundler resolves require from literal strings and
 * cannot follow a path put together at run time.
 */
const kabaddi: Figures = [
  require('@assets/images/player_profile/kabaddi_t1.svg'),
  require('@assets/images/player_profile/kabaddi_t2.svg'),
];
const football: Figures = [
  require('@assets/images/player_profile/football_t1.svg'),
  require('@assets/images/player_profile/football_t2.svg'),
];
const cricket: Readonly<Record<number, Figures>> = {
  [WK]: [
    require('@assets/images/player_profile/wc_t1.svg'),
    require('@assets/images/player_profile/wc_t2.svg'),
  ],
  [BM]: [
    require('@assets/images/player_profile/batsman_t1.svg'),
    require('@assets/images/player_profile/batsman_t2.svg'),
  ],
  [BO]: [
    require('@assets/images/player_profile/bowler_t1.svg'),
    require('@assets/images/player_profile/bowler_t2.svg'),
  ],
  [AR_C]: [
    require('@assets/images/player_profile/allrounder_t1.svg'),
    require('@assets/images/player_profile/allrounder_t2.svg'),
  ],
};

type PlayerImageProps = Pick<SquadPlayer, 'teamId' | 'role'> & {
  imgURL?: string;
  sportsType: number;
  /** The lower id first. */
  teamIds: readonly number[];
  playerImageStyle: StyleProp<ImageStyle>;
};

/**
 * Kabaddi and football have one pair whatever the role. Any other sport falls through to the
 * cricket table, where a role outside its four keys gives undefined.
 */
function figuresOf(sportsType: number, role: number) {
  if (sportsType === KABADDI) return kabaddi;
  return sportsType === FOOTBALL ? football : cricket[role];
}

/** A player's portrait, or a stock figure in the colours of his side. */
export function PlayerImage({
  imgURL,
  playerImageStyle,
  sportsType,
  role,
  teamId,
  teamIds,
}: PlayerImageProps) {
  // The id is made from the team alone, so players of one side share it.
  const testID = TestIds.ChooseSubstitute.playerImage(teamId);
  // An empty address counts as none and goes on to the stock figure.
  if (imgURL) return <Picture uri={imgURL} contentFit="contain" testID={testID} style={playerImageStyle} />;
  const figures = figuresOf(sportsType, role);
  // The Record type promises a pair for any number, but the table holds four roles, so this check
  // is needed before the index below.
  if (!figures) return null;
  return (
    <Image
      source={figures[isFirstSide(teamId, teamIds) ? 0 : 1]}
      contentFit="contain"
      testID={testID}
      style={playerImageStyle}
    />
  );
}
