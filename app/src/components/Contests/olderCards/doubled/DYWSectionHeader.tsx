/*
 * Draws the banner that presents the doubling offer and opens its details. Pictures and text come
 * from the match's assets, the trophy from the caller, subject to the experiment's arm. One isOpen
 * flag drives the overlay: the info button and the overlay's onClose both run toggle, so opening
 * and closing share one path and send the same event.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import type { MatchRecord } from '@/core/records/matches';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsControlArm } from '@/core/store/selectors/experiments';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Picture } from '@/ui/common/Picture';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { DYWInfoOverlay } from './DYWInfoOverlay';

type DYWSectionHeaderProps = {
  /**
   * Both fields may be missing; a match without assets still gives a banner with its info button.
   */
  match: Pick<Partial<MatchRecord>, 'matchId' | 'addInfo'>;
  sectionId?: number;
  /** Of a match that deserves one; the control arm shows none. */
  trophyIconUrl?: string;
  style?: StyleProp<ViewStyle>;
};

/** Above the contests whose prizes the match's result can multiply: the offer, and what is behind it. */
export function DYWSectionHeader({ match, sectionId = 0, trophyIconUrl, style }: DYWSectionHeaderProps) {
  const [isOpen, setOpen] = useState(false);
  const isControlArm = useAppSelector(selectIsControlArm);
  const { csBgImg, cSImg, cSSubTxt } = match.addInfo?.dYWProps?.assets ?? {};
  // Section 3 gives "dyw-section-img-3" and the default 0 gives "dyw-section-img", which keeps the
  // ids of several banners on one page apart.
  const idOf = (part: string) => `dyw-section-${part}${sectionId > 0 ? `-${sectionId}` : ''}`;
  const toggle = () => {
    // The updater form turns round the current value, even when the toggle that runs was made in
    // an earlier render.
    setOpen((now) => !now);
    Taxonomy.queue(TaxonomyEvents.CONTESTSV2.T_CLICK_ON_DYW_INFO_MODAL, {
      sectionId,
      matchId: match.matchId,
    });
  };
  // The same flag adds the top margin below, so the extra space exists just when a trophy rises
  // into it.
  const hasTrophy = !!trophyIconUrl && !isControlArm;
  return (
    <View style={[styles.banner, hasTrophy && styles.underTrophy, style]}>
      <View style={styles.ground}>{csBgImg ? <Picture uri={csBgImg} style={styles.picture} /> : null}</View>
      {hasTrophy ? (
        // A bare picture would lie under the ground in a browser.
        <View style={styles.trophy}>
          <Picture
            uri={trophyIconUrl}
            contentFit="contain"
            testID={idOf('trophy-icon')}
            style={styles.picture}
          />
        </View>
      ) : null}
      <View style={styles.offer}>
        {cSImg ? (
          <Picture uri={cSImg} contentFit="contain" testID={idOf('img')} style={styles.title} />
        ) : null}
        <View style={styles.row}>
          <CardText
            id={idOf('subtext')}
            weight="medium"
            size={11}
            color={colors.textBlue}
            lines={1}
            style={styles.text}
          >
            {cSSubTxt}
          </CardText>
          <TouchableOpacity
            {...setTestIdPlatform(idOf('info-btn'), 'More')}
            role="button"
            hitSlop={12}
            onPress={toggle}
          >
            <Icon name="information-circle-outline" size={16} color={colors.textBlue} />
          </TouchableOpacity>
        </View>
      </View>
      {isOpen ? <DYWInfoOverlay onClose={toggle} /> : null}
    </View>
  );
}

/**
 * In a banner of the minimum height, 62 - 16 = 46 remain inside the padding. The trophy takes 58 -
 * 18 = 40 of them and is centred, so its top lies at 8 + 3 - 18 = -7; the margin of 10 in
 * underTrophy makes room for those 7.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 8,
    marginBottom: 8,
  },
  /** A list cuts off what reaches out of its row. */
  underTrophy: { marginTop: 10 },
  /** The trophy rises above it. */
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: 10 },
  picture: { width: '100%', height: '100%' },
  trophy: { width: 48, height: 58, marginTop: -18 },
  offer: { flex: 1, alignItems: 'center', gap: 5 },
  title: { width: 170, height: 20 },
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  text: { maxWidth: '80%' },
});
