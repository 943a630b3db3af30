/*
 * Draws the row of a single team that plays against a mark, in one version for a running match and
 * one for a finished match. Both take everything from the team entry and share the score and the
 * team name. The running version adds a progress ring and always has a reward column; the finished
 * one shows reward and prize only if they exist. The Fact in here is a local one that takes its
 * value as children, apart from the card Fact of the same folder.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProgressRing } from '@/components/Commons/ProgressRing';
import { Trophy } from '@/components/Commons/Trophy';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { JoinedTeamEntry } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isSmallPhone, windowSize } from '@/ui/theme/windowSize';

const ids = TestIds.Contests;
const caption = { size: 10, color: colors.textGrayDarker1 } as const;
const value = { size: 12, weight: 'medium', color: colors.textGrayDarker8 } as const;

/**
 * On small phones the owner is left out and one text holds lead and team name. Elsewhere the parts
 * are separate texts, because only the owner may be cut short: lead and team name must stay
 * readable.
 */
function TeamName({ team, lead = '' }: { team: JoinedTeamEntry; lead?: string }) {
  // The user knows who he is.
  if (isSmallPhone) {
    return (
      <CardText id={ids.btsContestDetailTeam(team.userTeamId)} {...value} lines={1}>
        {lead + team.userTeamName}
      </CardText>
    );
  }
  return (
    <View {...setTestIdPlatform(ids.btsContestDetailTeam(team.userTeamId))} style={styles.line}>
      {lead ? (
        <CardText {...value} style={styles.whole}>
          {lead}
        </CardText>
      ) : null}
      <CardText {...value} lines={1} style={styles.userName}>
        {team.uName}
      </CardText>
      <CardText {...value} style={[styles.whole, styles.teamName]}>
        {`(${team.userTeamName})`}
      </CardText>
    </View>
  );
}

/**
 * A short fact keeps to the width of its content; the others grow into what is left of the line.
 */
type FactProps = { label: string; labelId?: string; isShort?: boolean; children: ReactNode };

/** Shares the line's room with others of its kind, unless it is short. */
function Fact({ label, labelId, isShort, children }: FactProps) {
  return (
    <View style={[styles.fact, !isShort && styles.wide]}>
      <CardText id={labelId} {...caption}>
        {label}
      </CardText>
      {children}
    </View>
  );
}

/**
 * The live row is crowded, so the score is smaller and the gap after the slash is dropped: 45
 * against 60 reads "45 /60" live and "45 / 60" afterwards. A missing score or mark counts as 0.
 */
const Score = ({ team, isLive }: { team: JoinedTeamEntry; isLive?: boolean }) => (
  <Fact label="Your Score" labelId={`bts-user-score-label-${team.userTeamId}`} isShort={!isLive}>
    <CardText id={ids.btsContestDetailScore(team.userTeamId)} {...value}>
      <CardText weight="bold" size={isLive ? 13 : 15}>
        {team.score ?? 0}
      </CardText>
      {` /${isLive ? '' : ' '}${team.scoreToBeat ?? 0}`}
    </CardText>
  </Fact>
);

/** While the match runs: how near the team is to its mark. */
export function LiveScoreStanding({ team }: { team: JoinedTeamEntry }) {
  // The multiplier gets no default, since a missing one, like 0, must read as a dash and not as
  // "0x".
  const { score = 0, scoreToBeat = 0, multiplier } = team;
  // A mark of 0 or less gives 0, which avoids dividing by zero. A score of 45 against 60 gives
  // 0.75, reported as "75"; 75 against 60 gives 1.25, or "125", as nothing caps it here. The
  // trophy loses its grey only above 1, so a team exactly on its mark still has a grey one.
  const ratio = scoreToBeat > 0 ? score / scoreToBeat : 0;
  return (
    <View style={styles.standing}>
      <ProgressRing
        {...setTestIdPlatform(`bts-progress-${team.userTeamId}`, `${Math.round(100 * ratio)}`)}
        ratio={ratio}
        size={45}
        stroke={4}
        color={colors.bgGreenDaker1}
      >
        <Trophy width={16} isGrey={ratio <= 1} />
      </ProgressRing>
      <Score team={team} isLive />
      <Fact label="Reward">
        <CardText id={ids.btsContestDetailMultiplier(team.userTeamId)} {...value}>
          {multiplier ? `${multiplier}x` : '-'}
        </CardText>
      </Fact>
      <Fact label="Team">
        <TeamName team={team} />
      </Fact>
    </View>
  );
}

/** Once the match is over: what the team has made of its mark, and won. */
export function FinalScoreStanding({ team }: { team: JoinedTeamEntry }) {
  // A multiplier or prize of 0 is treated like a missing one and its part is left out, so the row
  // has no dash or empty trophy.
  const { userTeamId, multiplier, prizeAmount } = team;
  // The score is short in this version and sits left of a rule, which lets the team column take
  // the free width.
  return (
    <View style={styles.standing}>
      <View style={styles.ruled}>
        <Score team={team} />
      </View>
      <View style={styles.team}>
        <TeamName team={team} lead="Team - " />
        {multiplier ? (
          <CardText id={ids.btsContestDetailMultiplier(userTeamId)} {...caption}>
            {`Reward - ${multiplier}x`}
          </CardText>
        ) : null}
      </View>
      {prizeAmount ? (
        <View style={styles.won}>
          <Trophy width={18} />
          <CardText
            id={ids.btsContestDetailWinningAmount(userTeamId)}
            weight="bold"
            size={12}
            color={colors.textOrange}
          >
            {formatPrizeMoneyInCrores(prizeAmount)}
          </CardText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The owner's name gets at most a 7.5th of the window, 50 on a width of 375, so that a long one
 * cannot crowd out the columns beside it. The limit is worked out once, when the module loads, and
 * does not follow a later change of the window.
 */
const styles = StyleSheet.create({
  standing: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  fact: { gap: 3 },
  wide: { flexGrow: 1 },
  line: { flexDirection: 'row' },
  whole: { flexShrink: 0 },
  teamName: { marginLeft: 3 },
  userName: { flexShrink: 1, maxWidth: windowSize.width / 7.5 },
  ruled: {
    paddingRight: 14,
    borderRightWidth: 1,
    borderRightColor: colors.borderGrayLighter7,
  },
  team: { flex: 1, gap: 4 },
  won: { minWidth: 40, alignItems: 'center', gap: 2 },
});
