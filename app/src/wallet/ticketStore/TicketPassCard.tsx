/*
 * Puts together one pass card: name strip, artwork, price or sold-out stamp, and validity. The
 * offer's clock text is worked out here, and expiry is read from that same text, so both change
 * together. User actions go up to the store page, bound to this pass.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { serviceNow } from '@/core/helpers/serviceClock';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { type OfferedPass, offerTime } from './offeredPass';
import { PassPrice } from './PassPrice';
import { PassValidity } from './PassValidity';
import { TicketArtwork } from './TicketArtwork';

type Props = {
  /**
   * May be undefined when an index has no pass. The exported component then draws nothing, so
   * `Card` and its hooks run only with a pass.
   */
  data?: OfferedPass;
  validatePass: (id: number) => void;
  openTnCLink: (pass: OfferedPass) => void;
  onCheckValidityShown: (pass: OfferedPass) => void;
};

/** Ends with the offer: after that the text stands still. */
function useOffer(pass: OfferedPass) {
  // Passed as a function, so the clock is read once, on mount, and later renders keep that
  // reading.
  const [openedAt] = useState(serviceNow);
  const text = useAnswerInTime(openedAt < pass.offerEndTime, (now) => offerTime(pass, now));
  // Relies on the wording in `offerTime`: its other answers are empty or begin with "Offer ends"
  // or "Ends In". Changing the word "Expired" there would leave the buy button enabled after the
  // end.
  return { text, isExpired: text.startsWith('Expired') };
}

function Card({ data, validatePass, openTnCLink, onCheckValidityShown }: Props & { data: OfferedPass }) {
  // Called before the sold-out choice because hooks must run on each render, though a sold-out
  // card shows neither text nor button.
  const { text, isExpired } = useOffer(data);
  return (
    <View style={styles.card}>
      <View style={styles.strip}>
        <CardText weight="bold" size={15} color={colors.textWhite} lines={1}>
          {data.name}
        </CardText>
      </View>
      <TicketArtwork {...data} />
      {data.soldOut ? (
        <View style={styles.soldOut}>
          <CardText weight="bold" size={20} color={colors.textRedDarker3} style={styles.stamp}>
            SOLD OUT
          </CardText>
        </View>
      ) : (
        <PassPrice pass={data} isExpired={isExpired} time={text} onBuy={() => validatePass(data.id)} />
      )}
      <PassValidity
        pass={data}
        openTnCLink={() => openTnCLink(data)}
        onShown={() => onCheckValidityShown(data)}
      />
    </View>
  );
}

/** One pass on sale. */
export const TicketPassCard = ({ data, ...rest }: Props) => (data ? <Card data={data} {...rest} /> : null);

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 303,
    marginTop: 20,
    marginBottom: 6,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.bgWhite,
  },
  strip: {
    paddingHorizontal: 14,
    paddingVertical: 11,
    alignItems: 'center',
    backgroundColor: colors.bgRedDarker4,
  },
  soldOut: { height: 150, alignItems: 'center', justifyContent: 'center' },
  stamp: {
    paddingHorizontal: 18,
    paddingVertical: 6,
    borderWidth: 3,
    borderRadius: 8,
    borderColor: colors.textRedDarker3,
    transform: [{ rotate: '-10deg' }],
  },
});
