/*
 * Draws a joined contest against an expert, with the expert's picture, points and the entry fee on
 * top and the user's best team below. The match status from the contest place shapes the lower
 * half: a live match gets three facts side by side, any other gets the rank next to the team's
 * lines, and a completed one can add the prize. The user's VIP flag comes from the store and helps
 * decide whether a last strip is shown. A tap opens the standing for the whole contest, not for
 * one team.
 */
import { StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import { feeCut, numberCut } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { useAppSelector } from '@/core/store/hooks';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { isSmallPhone } from '@/ui/theme/windowSize';
import { ExpertFigure } from '../../Commons/ExpertFigure';
import { useContestPlace } from '../../Contests/contestPlace';
import { firstName, missedAsVip, paidFee } from '../expertTeams';
import { bestTeam } from '../joinedTeams';
import { ExpertPrize } from './ExpertPrize';
import { Fact } from './Fact';
import { MissedAsVip } from './MissedAsVip';
import { StripCard } from './StripCard';
import { TeamLines } from './TeamLines';
import { useOpenStanding } from './useOpenStanding';

const { LIVE, COMPLETED } = Match.MATCH_STATUS;

/** The user's best team beside the expert that it has to beat. */
export function BTEJoinedContestCard({ contest }: { contest: ContestRecord }) {
  const { match, offersVip } = useContestPlace();
  const isVip = useAppSelector(({ joinedcontests }) => joinedcontests.list.usrVip);
  const open = useOpenStanding();
  const { contestId, expertName, expertImgUrl, expertScore, userJoinedTeams } = contest;
  // There may be no best team. The card then shows rank 0, a dash for the name and 0 points, and
  // leaves out the prize even after the match.
  const best = bestTeam(userJoinedTeams);
  const isLive = match?.matchStatus === LIVE;
  // Looked up only when the match is not live, the place offers VIP and the user is not one. In
  // all other cases it is null and the strip at the bottom is left out.
  const missed = !isLive && offersVip && !isVip ? missedAsVip(contest) : null;
  // Built once because both layouts use it, bare among the live facts and inside a bordered box
  // otherwise.
  const rank = <Fact label="Your Rank" value={best?.rank ?? '0'} valueId="bte-user-rank-value" />;
  const team = best?.userTeamName ?? '-';
  const score = best?.score ?? '0';
  // The expert's team is called by the first name with an s added, so Asha gives Ashas, and by
  // plain Expert when there is no name. The live layout also passes on how many teams the user has
  // joined, since only the best of them is named.
  return (
    <StripCard
      id={isLive ? 'leaderboard-cta' : TestIds.BTExpert.bteJoinedContestCardClick(contestId)}
      onOpen={() => open(contestId)}
    >
      <View style={styles.expert}>
        <ExpertFigure uri={expertImgUrl} width={55} height={80} shownHeight={66} testID="bte-expert-img" />
        <View style={styles.expertFacts}>
          <TeamLines
            team={expertName ? `${firstName(expertName)}s` : 'Expert'}
            teamId="expert-first-name"
            points={`Points - ${numberCut(expertScore)}`}
            pointsId="expert-points"
          />
          <Fact label="Entry Fee" value={feeCut(paidFee(contest))} valueId="bte-entry-fee-value" />
        </View>
      </View>
      <View style={styles.own}>
        {isLive ? (
          <>
            {rank}
            <Fact label="POINTS" value={score} valueId="bte-user-points-value" />
            <Fact
              label="TEAM"
              value={team}
              valueId="bte-user-team-name"
              teams={{ count: userJoinedTeams.length }}
            />
          </>
        ) : (
          <>
            <View style={styles.divided}>{rank}</View>
            <TeamLines
              team={`TEAM - ${team}`}
              teamId="bte-user-team-name"
              points={`POINTS - ${score}`}
              pointsId="bte-user-points-value"
            />
            {match?.matchStatus === COMPLETED && best ? <ExpertPrize teams={userJoinedTeams} /> : null}
          </>
        )}
      </View>
      {missed ? <MissedAsVip {...missed} /> : null}
    </StripCard>
  );
}

/**
 * The sheet is built once, when the module loads, so isSmallPhone is settled by then. On a small
 * phone the gap shrinks from 10 to 5 and the side padding from 15 to 10.
 */
const styles = StyleSheet.create({
  expert: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 12,
    marginRight: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayDarker3,
  },
  expertFacts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 14 },
  own: {
    minHeight: 65,
    flexDirection: 'row',
    alignItems: 'center',
    gap: isSmallPhone ? 5 : 10,
    paddingHorizontal: isSmallPhone ? 10 : 15,
  },
  divided: {
    width: 70,
    height: 40,
    justifyContent: 'center',
    borderRightWidth: 1,
    borderRightColor: colors.borderGrayDarker3,
  },
});
