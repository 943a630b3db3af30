/*
 * Answers whether a user hosts a contest and whether that hosting can earn, and draws the "Hosted
 * by" line from the first answer. The line takes the current user from the contest place, so
 * callers pass only the contest. The checks take the user id as an argument and work outside
 * components too.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isPractice } from '../contestFacts';
import { useContestPlace } from '../contestPlace';
import { PrivateBadge } from './PrivateBadge';

/** Ids arrive as numbers and as texts. */
export const isHostedBy = ({ creatorId }: ContestRecord, userId: string | undefined) =>
  userId !== undefined && String(creatorId) === userId;

/** A practice contest takes no fees, so its host earns nothing. */
export const isEarningHost = (contest: ContestRecord, userId: string | undefined) =>
  isHostedBy(contest, userId) && !isPractice(contest);

/** Whose contest this is. */
export function HostLine({ contest, badgeId }: { contest: ContestRecord; badgeId?: string }) {
  const { userId } = useContestPlace();
  const { contestId, creatorLogin } = contest;
  // Without a login there is no line, even when the host is the one looking.
  if (!creatorLogin) return null;
  const name = isHostedBy(contest, userId) ? 'You' : creatorLogin;
  return (
    <View style={styles.line}>
      <PrivateBadge id={badgeId} />
      <View
        {...setTestIdPlatform(TestIds.PrivateContest.privateContestHostInfo(contestId), `Hosted by ${name}`)}
        style={styles.texts}
      >
        <CardText size={11} color={colors.textGrayDarker1} style={styles.label}>
          Hosted by
        </CardText>
        <CardText weight="bold" size={13} color={colors.textGrayDarker8} lines={1}>
          {name}
        </CardText>
      </View>
    </View>
  );
}

/**
 * Both the line and its texts may shrink, so a long login is cut to its one row instead of
 * widening the line.
 */
const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flexShrink: 1, gap: 3 },
  label: { lineHeight: 16 },
});
