/*
 * Listens for club changes on the socket and, after a rise, mounts `Rise`, which draws the tooltip
 * as long as `useBubble` says it is up. While it is up, a flag in the feature data is 1; at the
 * end it goes back to 0 and `onSeen` unmounts `Rise`, ready for the next rise.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Ws } from '@/core/constants/Ws';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppStore } from '@/core/store/hooks';
import { watchUser } from '@/core/store/watchUser';
import { useBubble } from '@/ui/hooks/useBubble';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const STAY = 5000;
const showInMoreMenu = (count: 0 | 1) => HmsManager.setHMSFeatureData('vip', 'showMoreMenuTooltip', count);

/** Says for five seconds that the user has risen in the VIP club. */
export function ClubUpgradeTooltip() {
  const [hasRisen, setRisen] = useState(false);
  useSocketMessage(Ws.EVENTS.CLUB_STATUS_CHANGE, ({ prevClubStatus, currentClubStatus }) => {
    // Compared as numbers, since as text "10" would come before "9". A missing status becomes NaN,
    // which is never greater, so nothing shows.
    if (Number(currentClubStatus) > Number(prevClubStatus)) setRisen(true);
  });
  return hasRisen ? <Rise onSeen={() => setRisen(false)} /> : null;
}

function Rise({ onSeen }: { onSeen: () => void }) {
  const { getState } = useAppStore();
  // The initializer runs once, when `Rise` mounts, so `hasLeft` refers to the user who has risen
  // and not to a later one.
  const [hasLeft] = useState(() => watchUser(getState));
  const end = () => {
    // After a logout the 0 would be written for nobody or for the next user.
    if (!hasLeft()) showInMoreMenu(0);
    onSeen();
  };
  const isUp = useBubble(true, end, { stay: STAY });
  useEffect(() => {
    // Written when the tooltip really appears, not while it still waits for a toast to end.
    if (isUp) showInMoreMenu(1);
  }, [isUp]);

  if (!isUp) return null;
  return (
    <View style={styles.tooltip}>
      <Svg width={17} height={17} viewBox="0 0 24 24">
        <Path d="M3 18.5 1.5 7l6 4L12 4l4.5 7 6-4L21 18.500Z" fill="#ffc600" />
      </Svg>
      <CardText
        id="club-upgrade-tooltip"
        weight="bold"
        size={11}
        color={colors.textWhite}
        style={styles.text}
      >
        VIP Benefits Available
      </CardText>
      <View style={styles.arrow} />
    </View>
  );
}

const styles = StyleSheet.create({
  tooltip: {
    position: 'absolute',
    right: 25,
    top: -65,
    height: 35,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 3,
    backgroundColor: 'rgba(0,0,0,0.9)',
  },
  text: { marginLeft: 6 },
  arrow: {
    position: 'absolute',
    right: 18,
    bottom: -6,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderTopWidth: 6,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: 'rgba(0,0,0,0.9)',
  },
});
