/*
 * Draws the dialog of an open bundle: the offer list while the view is 'offer', the confirmation
 * otherwise, with Waiting in the same panel while a request or a payment runs. It keeps no state
 * of its own. Both views get the same flow and bundle, and the cross and the system's close
 * request both end in flow.close(true).
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogGround } from '@/ui/dialogs/DialogGround';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';
import { dialogChanged } from '@/ui/touch/unreadSpot';
import { Waiting } from '../Waiting';
import { BundleConfirmation } from './BundleConfirmation';
import type { BundleFlow } from './BundleFlow';
import { BundleOfferList } from './BundleOfferList';
import type { OpenBundle } from './openBundle';

export type BundleViewProps = { flow: BundleFlow; bundle: OpenBundle };

/** First the offer, then its price. */
export function BundleWindow({ flow, bundle }: BundleViewProps) {
  const { view, offer, isAsking, isPaying } = bundle;
  // "Confirm" comes up where "Join with" was, and another price where the first one stood.
  useLayoutEffect(dialogChanged, [view, offer]);
  // An offer has the cross in any case, a confirmation only when its offer carries a msg. Beside a
  // plain price there is no cross, though onRequestClose still reaches the flow.
  const isOffer = view === 'offer';
  return (
    <DialogWindow animationType="fade" statusBarTranslucent onRequestClose={() => flow.close(true)}>
      <DialogGround color={colors.modalTransparentBg}>
        <View style={styles.place}>
          <View style={styles.panel}>
            {isOffer ? (
              <BundleOfferList flow={flow} bundle={bundle} />
            ) : (
              <BundleConfirmation flow={flow} bundle={bundle} />
            )}
            {isAsking || isPaying ? <Waiting /> : null}
          </View>
          {isOffer || offer.msg ? (
            <CloseControl
              {...setTestIdPlatform('close', 'Close')}
              size={36}
              onPress={() => flow.close(true)}
              style={styles.close}
            />
          ) : null}
        </View>
      </DialogGround>
    </DialogWindow>
  );
}

/**
 * The cross sticks out 18 above and 10 to the right, so it has to be a sibling of the panel:
 * inside, overflow 'hidden' would cut it off.
 */
const styles = StyleSheet.create({
  place: { width: '90%', maxHeight: '92%' },
  panel: { flexShrink: 1, overflow: 'hidden', borderRadius: 10, backgroundColor: colors.bgWhite },
  close: { position: 'absolute', top: -18, right: -10 },
});
