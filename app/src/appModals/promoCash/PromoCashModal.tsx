/*
 * Draws a dialog that tells the user how much promo cash came and until when it can be used.
 * Amount and expiry are read from configData: the card shows them as formatted text, while the two
 * analytics events, one on mount and one on the button press, carry them raw. The system's close
 * request gets an empty handler, so the button is the one place where this component calls
 * onClose.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { feeCut } from '@/core/helpers/money';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Buttons } from '@/ui/buttons/Buttons';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { Title } from '@/ui/text/Title';
import { base, spacing, typography } from '@/ui/theme/DesignTokens';
import { promoExpiryText } from './promoExpiry';

export type PromoCashModalProps = {
  configData?: { promoCash?: number; promoExpiry?: string | number };
  userName?: string;
  modalVisible?: boolean;
  onClose: () => void;
};

const ids = TestIds.PromoCashExpiry;
const { PROMOCASH_EXPIRY } = TaxonomyEvents;

/** Promo cash has come: how much, and how long it can be used. */
export function PromoCashModal({
  configData = {},
  userName = '',
  modalVisible,
  onClose,
}: PromoCashModalProps) {
  const { promoCash, promoExpiry } = configData;
  // Both events share these unformatted values, so an expiry of 'soon' is still reported although
  // the card leaves its line out.
  const facts = { amount: promoCash, expiry_date: promoExpiry };
  // The empty dependency list makes this run once per mount, with the values of the first render.
  // A later change of configData is not reported as another load, and modalVisible plays no part.
  useEffect(() => {
    Taxonomy.queue(PROMOCASH_EXPIRY.T_LOAD_OF_PROMOCASH_OVERLAY_MYWALLET, facts);
  }, []);

  const greeting = userName ? `Hey ${userName}, Congrats!` : 'Hey, Congrats!';
  const amount = feeCut(promoCash);
  // Null for a missing, empty or unreadable date, and then the whole 'Valid till' line is dropped.
  // '2024-01-03T13:05:00' becomes ' Jan 03 2024, 01:05 pm'.
  const expiry = promoExpiryText(promoExpiry);
  return (
    <DialogWindow visible={modalVisible} statusBarTranslucent animationType="fade" onRequestClose={() => {}}>
      <View style={styles.ground}>
        <View style={styles.card}>
          <Title
            {...setTestIdPlatform(ids.congratsMessage, greeting)}
            title={greeting}
            textType="title14"
            weight="bold"
            color={base.dark200}
            styleProps={styles.greeting}
          />
          <Title
            {...setTestIdPlatform(ids.overlayReceived, 'You have received')}
            title="You have received"
            textType="title12"
            color={base.dark450}
          />
          <Title
            {...setTestIdPlatform(ids.overlayPromoAmount, amount)}
            title={amount}
            textType="title30"
            weight="bold"
            color={base.dark200}
            styleProps={styles.amount}
          />
          {expiry ? (
            <CardText
              {...setTestIdPlatform(ids.overlayExpiry, 'Use it before')}
              size={typography.fontSize.fs12}
              color={base.dark450}
              grows
            >
              Valid till
              <CardText color={base.dange500} grows>
                {expiry}
              </CardText>
            </CardText>
          ) : null}
          <Buttons
            {...setTestIdPlatform(ids.gotItCta, 'Got It CTA')}
            btnType="secondary"
            btnStyle="rounded"
            btnSize="large"
            fontWeight="medium"
            title="Got it"
            labAccessibilityLabel={ids.gotItCtaText}
            styleProps={styles.button}
            onPress={() => {
              onClose();
              Taxonomy.queue(PROMOCASH_EXPIRY.T_CLICK_OF_PROMOCASH_OVERLAY_MYWALLET, facts);
            }}
          />
        </View>
      </View>
    </DialogWindow>
  );
}

/**
 * The card's gap of 8 and the button's marginTop of 10 add up, so the button stands 18 below the
 * text before it.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'center', backgroundColor: base.darkAlpha5, ...spacing.px.x4 },
  card: { alignItems: 'center', gap: 8, padding: 24, borderRadius: 12, backgroundColor: base.light0 },
  greeting: { textAlign: 'center' },
  amount: { lineHeight: 36 },
  button: { alignSelf: 'stretch', marginTop: 10 },
});
