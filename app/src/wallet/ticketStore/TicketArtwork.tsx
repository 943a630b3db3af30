/*
 * Draws the ticket picture of a pass with its name, number of tickets and contest on top. Layers
 * follow source order: the picture, or a built-in drawing when there is no `imageUrl`, then a dark
 * shade, then the texts. An undefined ticket count gives plain "TICKETS", while 0 would give "0
 * TICKETS".
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { Picture } from '@/ui/common/Picture';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { OfferedPass } from './offeredPass';

function BuiltIn() {
  // Several cards can be mounted at once, and on the web SVG ids are looked up across the
  // document. An id of its own ties each drawing to its own gradient.
  const id = useId();
  // The view box has the card's greatest width and the ticket's height. `slice` fills the space
  // and crops the excess: in a box 280 wide and 122 high the scale stays 1, and 11.5 units go at
  // each side.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 303 122" preserveAspectRatio="xMidYMid slice">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#7c1026" />
          <Stop offset="1" stopColor="#2a0b4a" />
        </LinearGradient>
      </Defs>
      <Rect width="303" height="122" fill={`url(#${id})`} />
      <Path d="M-10 122 90-10h46L36 122ZM70 122 170-10h14L84 122Z" fill="#ffffff" fillOpacity={0.07} />
      <Path
        d="m38 66 54-18 7 20a8 8 0 0 0 5 14l4 12-54 18-4-12a8 8 0 0 0-5-14Z"
        fill="#ffc600"
        fillOpacity={0.9}
      />
      <Path d="m73 57 14 41" stroke="#a3650d" strokeWidth={2.5} strokeDasharray="4 4" />
    </Svg>
  );
}

/** The ticket as it is printed. */
export const TicketArtwork = ({ imageUrl, ticketName, noOfTickets, contestName }: OfferedPass) => (
  <View style={styles.ticket}>
    <View style={StyleSheet.absoluteFill}>
      {imageUrl ? <Picture uri={imageUrl} contentFit="cover" style={styles.picture} /> : <BuiltIn />}
    </View>
    <View style={[StyleSheet.absoluteFill, styles.shade]} />
    <CardText weight="bold" size={17} color={colors.textWhite} lines={2} style={styles.name}>
      {ticketName}
    </CardText>
    <View style={styles.facts}>
      <View style={styles.count}>
        <Icon name="ticket" size={15} color={colors.bgYellow} />
        <CardText weight="bold" size={13} color={colors.bgYellow}>
          {noOfTickets === undefined ? 'TICKETS' : `${noOfTickets} TICKETS`}
        </CardText>
      </View>
      {contestName ? (
        <CardText size={11} color={colors.textWhite} lines={1}>{`Entry in ${contestName}`}</CardText>
      ) : null}
    </View>
  </View>
);

/**
 * Picture and shade are positioned absolutely, so `space-between` spreads only the name and the
 * facts.
 */
const styles = StyleSheet.create({
  ticket: { height: 122, padding: 12, justifyContent: 'space-between', overflow: 'hidden' },
  picture: { flex: 1 },
  /** White letters on any picture. */
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  name: { lineHeight: 22 },
  facts: { alignItems: 'flex-end', gap: 2 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
