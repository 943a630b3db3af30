/*
 * Draws a header that unfolds the series, contests and teams a pass is valid for, with a link to
 * the terms. Whether it is open is local state, changed only by pressing the header. The parent is
 * told of each opening and of a press on the link, and decides what follows.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Collapsible } from '@/ui/common/Collapsible';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { OfferedPass } from './offeredPass';

/**
 * Both callbacks take no argument; the card binds them to its pass.
 */
type Props = { pass: OfferedPass; openTnCLink: () => void; onShown: () => void };

/**
 * An undefined or empty `value` drops the whole row, so no label stands without its text. `lines`
 * is handed on to the value text alone.
 */
const Row = ({ label, value, lines }: { label: string; value?: string; lines?: number }) =>
  value ? (
    <View style={styles.row}>
      <CardText size={11} color={colors.textGrayDarker4} style={styles.label}>
        {label}
      </CardText>
      <CardText size={11} color={colors.textGrayDarker4}>
        {' : '}
      </CardText>
      <CardText size={11} color={colors.textGrayDarker9} lines={lines} style={styles.value}>
        {value}
      </CardText>
    </View>
  ) : null;

/** What the tickets are good for, behind a touch. */
export function PassValidity({ pass, openTnCLink, onShown }: Props) {
  // Starts closed on each mount, so a card that the swiper has dropped and drawn again is closed.
  const [isOpen, setOpen] = useState(false);
  const toggle = () => {
    // `isOpen` still holds the state before the press here, so this reports openings and not
    // closings: open, close, open makes two calls.
    if (!isOpen) onShown();
    setOpen(!isOpen);
  };
  return (
    <View style={styles.part}>
      <TouchableOpacity
        {...setTestIdPlatform(TestIds.TicketStore.checkValidityTicketItem(pass.id), 'CHECK VALIDITY')}
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={styles.head}
      >
        <CardText weight="bold" size={12} color={colors.textBlue}>
          CHECK VALIDITY
        </CardText>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={14} color={colors.textBlue} />
      </TouchableOpacity>
      <Collapsible isOpen={isOpen}>
        <View style={styles.rows}>
          <Row label="Series" value={pass.seriesDescription} />
          <Row label="Contests" value={pass.contestDescription} lines={1} />
          <Row label="Teams" value={pass.teamsDescription} />
          <CardText size={10} color={colors.textGrayDarker4} style={styles.terms}>
            {'For more details refer '}
            <CardText role="link" onPress={openTnCLink} color={colors.textBlue} style={styles.link}>
              {'Terms & Conditions'}
            </CardText>
          </CardText>
        </View>
      </Collapsible>
    </View>
  );
}

/**
 * The fixed label width lines up the colons of the rows, while the value takes the remaining width
 * and wraps there.
 */
const styles = StyleSheet.create({
  part: { borderTopWidth: 1, borderTopColor: colors.borderGrayLighter7 },
  head: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  rows: { gap: 6, paddingHorizontal: 14, paddingBottom: 14 },
  row: { flexDirection: 'row' },
  label: { width: 56 },
  value: { flex: 1 },
  terms: { textAlign: 'right', marginTop: 4 },
  link: { textDecorationLine: 'underline' },
});
