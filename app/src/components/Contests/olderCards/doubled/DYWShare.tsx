/*
 * Shows a card that offers a bonus for inviting friends and opens the share sheet from its button.
 * The caller passes the share data and says where the card stands. A tap sends that origin to
 * analytics before the sheet opens, so the event counts attempts and not finished shares.
 */
import { type ColorValue, StyleSheet, View } from 'react-native';
import type { ContestListResponse } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Buttons } from '@/ui/buttons/Buttons';
import { shareSheet } from '@/ui/common/shareSheet';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';

type DYWShareProps = {
  /**
   * Taken from the list response's own type, so a change of shape there shows up in this card at
   * compile time.
   */
  data: ContestListResponse['shareCard'];
  matchId: number;
  /**
   * Goes to analytics as it is, so a card in a new place needs a value of its own here.
   */
  sourceTab: 'from_contest_tile' | 'my_contests' | 'JoinedContestLiveCompleted';
  sectionId?: number;
  /**
   * Replaces the card's white: it comes later in the style array and therefore wins.
   */
  ground?: ColorValue;
};

const INVITATION = 'Invite your friends & earn';

/** A bonus for whoever brings friends to the contests whose prizes can double. */
export function DYWShare({ data, matchId, sourceTab, sectionId, ground }: DYWShareProps) {
  // Missing data hides the whole card, so a caller may pass the field unchecked.
  if (!data) return null;
  const invite = () => {
    const event = TaxonomyEvents.CONTESTS.T_CLICK_ON_CONTEST_SHARE_CONTEST_SCREEN;
    // sectionId stays undefined where the caller gives none, as in ListShareCard.
    Taxonomy.queue(event, { sourceTab, matchId, sectionId });
    // A sheet that is closed without a choice fails in browsers: nothing is lost by it.
    shareSheet.open({ title: INVITATION, subject: INVITATION, message: data.shareLinkTxt }).catch(() => {});
  };
  return (
    <View style={[styles.card, !!ground && { backgroundColor: ground }]}>
      <CardText id="dywShareTitle" weight="medium" size={14} color={base.warning55}>
        {data.title}
      </CardText>
      <View style={styles.row}>
        <View style={styles.words}>
          <CardText id="dywShareText1" size={12} color={colors.textGrayDarker6}>
            {INVITATION}
          </CardText>
          <CardText id="dywShareText2" weight="bold" size={18} color={colors.textGrayDarker9}>
            {`₹${data.bonusAmt} Bonus`}
          </CardText>
        </View>
        <Buttons
          testID="dywShareCta"
          btnType="primary"
          btnStyle="rounded"
          btnSize="small"
          fontWeight="medium"
          title="Invite"
          icon={require('@assets/images/share.svg')}
          iconStyle={styles.sign}
          onPress={invite}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 6,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrayLighter7,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.12)',
    backgroundColor: colors.bgWhite,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  words: { flexShrink: 1, gap: 2 },
  sign: { width: 12, height: 13, marginRight: 5 },
});
