/*
 * Reads the cash and the ticket that winningsOf finds in the joined teams, and draws them in one
 * line under a trophy. The same two values choose the test id and the spoken text, so what is
 * seen, spoken and tested follows one result. With neither cash nor a ticket the component renders
 * nothing.
 */
import { StyleSheet, View } from 'react-native';
import { feeCut } from '@/core/helpers/money';
import type { JoinedTeamEntry } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { Trophy } from '../../Commons/Trophy';
import { TicketIcon } from '../../Contests/entry/TicketIcon';
import { winningsOf } from '../joinedTeams';

/** A trophy over what was won: money, a ticket or both. */
export function ExpertPrize({ teams }: { teams: readonly JoinedTeamEntry[] }) {
  const { cash, ticketName } = winningsOf(teams);
  if (cash <= 0 && !ticketName) return null;
  // A zero sum gives false here, and filter drops it, so the plus sign stands only between two
  // real parts.
  const spoken = [cash > 0 && feeCut(cash), ticketName].filter(Boolean).join(' + ');
  // The null return above rules out having neither, so without cash there must be a ticket.
  const kind = cash > 0 ? (ticketName ? 'cash-plus-ticket' : 'only-cash') : 'only-ticket';
  return (
    <View style={styles.prize}>
      <View {...setTestIdPlatform('bte-prize-trophy-icon', 'Won')}>
        <Trophy />
      </View>
      <View {...setTestIdPlatform(`bte-prize-${kind}`, spoken)} style={styles.line}>
        {cash > 0 ? (
          <CardText weight="bold" size={13} color={colors.textOrangeLighter1}>
            {`${feeCut(cash)}${ticketName ? ' + ' : ''}`}
          </CardText>
        ) : null}
        {ticketName ? <TicketIcon height={12} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  prize: { minWidth: 60, alignItems: 'center', paddingVertical: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
