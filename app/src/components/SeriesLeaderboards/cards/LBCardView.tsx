/*
 * Draws one card of the lobby's leaderboard panel: a prize badge with an arrow on the left, and a
 * white body with a banner, texts and a button. The texts come from `cardTexts`, whose `score`
 * also sets the form of the score line. Presses on the body and on its button both go to `onOpen`,
 * and the panel that owns the cards decides where they lead.
 */
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Leaderboard } from '@/core/constants/Leaderboard';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { LBCard } from '@/core/records/leaderboards';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { OpenArrow } from '../../Lobby/badges/OpenArrow';
import { BADGE, PrizeBadge } from '../../Lobby/badges/PrizeBadge';
import { PrizeGround } from '../banner/PrizeGround';
import { cardTexts } from './cardTexts';
import { ScoreLine } from './ScoreLine';

const ids = TestIds.Bonanza;

function Banner({ card }: { card: LBCard['leaderboardDataDO'] }) {
  const { lbId, cardTopBnrUrl, defType, lbDName, totalPrize } = card;
  // An empty address counts as none and leads to the drawn ground, which carries the name and the
  // total prize itself.
  if (cardTopBnrUrl) {
    return (
      <Picture
        {...setTestIdPlatform(ids.topCardPanelImg(lbId), lbDName)}
        uri={cardTopBnrUrl}
        contentFit="cover"
        style={styles.banner}
      />
    );
  }
  // The ground stands first so that the texts are drawn over it. The name may be missing and then
  // leaves its place empty; it takes the width that the total leaves free.
  return (
    <View style={[styles.banner, styles.ground]}>
      <PrizeGround isBlue={defType === Leaderboard.DEFAULT_SCHEME.BLUE} />
      <CardText weight="bold" size={14} color={colors.textWhite} lines={2} style={styles.name}>
        {lbDName?.toUpperCase()}
      </CardText>
      <View style={styles.total}>
        <CardText size={10} color={colors.textWhite}>
          TOTAL PRIZE
        </CardText>
        <CardText weight="bold" size={15} color={colors.bgYellowLigher1}>
          {formatPrizeMoneyInCrores(totalPrize).toUpperCase()}
        </CardText>
      </View>
    </View>
  );
}

/**
 * `onOpen` gets true from the "View Prizes" button and false from the rest of the body, which the
 * panel reports as two different events.
 */
type LBCardViewProps = { card: LBCard; onOpen: (isButton: boolean) => void };

/** One leaderboard in the lobby's panel; touches beside its body fall through to the panel. */
export function LBCardView({ card, onOpen }: LBCardViewProps) {
  const { leaderboardDataDO: leaderboard, userData } = card;
  // `header` and `score` are left out when empty. The score line needs `userData` as well, so a
  // card without it shows none even if a form was chosen.
  const { header, footer, score } = cardTexts(card);
  const { lbId, lobbyIconUrl, defType, totalPrize } = leaderboard;
  // The button lies inside the body's pressable. React Native gives a press to the innermost one,
  // so `onOpen` is called once, with the flag of the part that was hit. In the same way a press on
  // the body doesn't reach the pressable that the panel wraps around the card, which would only
  // close the panel.
  return (
    <View style={styles.row}>
      <View
        {...setTestIdPlatform(lobbyIconUrl ? ids.leftLBIcon(lbId) : 'tileDefaulting', leaderboard.lbDName)}
        style={styles.badge}
      >
        <PrizeBadge entry={{ lobbyIconUrl, defType, totalPrize }} />
        <View {...setTestIdPlatform(ids.leftCloseIcon(lbId), 'Close')} style={styles.arrow}>
          <OpenArrow />
        </View>
      </View>
      <Pressable onPress={() => onOpen(false)} style={styles.body}>
        <Banner card={leaderboard} />
        <View style={styles.content}>
          {header ? (
            <CardText weight="medium" size={12}>
              {header}
            </CardText>
          ) : null}
          {score && userData ? <ScoreLine userData={userData} form={score} /> : null}
          <View style={styles.foot}>
            <CardText
              {...setTestIdPlatform(ids.lobbyCardBottomTxt, footer)}
              size={11}
              color={colors.textGrayDarker4}
              lines={2}
              style={styles.name}
            >
              {footer}
            </CardText>
            <TouchableOpacity
              {...setTestIdPlatform(ids.knowMoreCTA(lbId), 'View Prizes')}
              role="button"
              onPress={() => onOpen(true)}
              style={styles.button}
            >
              <CardText weight="bold" size={11} color={colors.textWhite}>
                View Prizes
              </CardText>
            </TouchableOpacity>
          </View>
        </View>
      </Pressable>
    </View>
  );
}

/**
 * The body grows to 330 at most and the row packs to the right, so on a wide screen the cards keep
 * to the right edge. The arrow is mirrored by its scale of -1 and hangs 9 beyond the badge, into
 * the space on its left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', marginBottom: 14, paddingLeft: 16 },
  badge: { width: BADGE.width, marginTop: 12 },
  arrow: { position: 'absolute', left: -9, top: 0, width: 24, height: 34, transform: [{ scaleX: -1 }] },
  body: { flex: 1, maxWidth: 330, overflow: 'hidden', borderRadius: 8, backgroundColor: colors.bgWhite },
  banner: { width: '100%', height: 72 },
  ground: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14 },
  name: { flex: 1, lineHeight: 17 },
  total: { alignItems: 'flex-end' },
  content: { gap: 8, padding: 10 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  button: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 5,
    backgroundColor: colors.bgGreen,
  },
});
