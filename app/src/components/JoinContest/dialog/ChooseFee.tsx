/*
 * Lets the user settle the fee of a contest that leaves it open, and hands it to onJoin. Tiles and
 * text field write to the same fee state, so a tapped tile fills the field, and a typed amount
 * that equals a tile marks that tile. A validity flag goes along with the fee: while the fee is
 * out of range, the field shows an error, the winnings are hidden and the button is blocked. The
 * fee stays local until the button is pressed.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SplitTest } from '@/core/featureData/SplitTest';
import { rupeesCut, typedFeeCut } from '@/core/helpers/money';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { FloatingLabelInput } from '@/ui/common/FloatingLabelInput';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { MultiplierLine } from '../../Commons/MultiplierLine';
import { RadioDot } from '../../Commons/RadioDot';
import { VipCrown } from '../../Commons/VipCrown';
import type { OpenJoin } from '../openJoin';
import { feeOfTile, isInRange, TILES, typedFee } from './variableFee';

const { VARIABLE_ENTRYFEE } = TaxonomyEvents;

type ChooseFeeProps = { join: OpenJoin; onJoin: (fee: number) => void };

/** Some experts play for whatever the user dares: three fees to tap, or one to type. */
export function ChooseFee({ join, onJoin }: ChooseFeeProps) {
  const { contest, matchId } = join;
  const { contestId, entryFeeDetails: range, prizeDetails, vipExclusive } = contest;
  // A fee chosen earlier goes before the contest's default tile. The fee can be undefined: without
  // a range, when the default tile has no amount, or after the field was emptied.
  const [fee, setFee] = useState(() => join.chosenFee ?? (range && feeOfTile(range, range.defaultTileNum)));
  // Checked from the start, since an earlier fee or the default may lie outside the range.
  // isInRange takes an undefined fee as 0, so with a minimum of 10 an empty field is invalid.
  const [isValid, setValid] = useState(() => !range || isInRange(range, fee));
  /**
   * The height of the winnings, kept while there are none. Otherwise the dialog would move under the finger.
   */
  const [room, setRoom] = useState(0);
  // Read once, so that the winnings don't switch between one line and two while the dialog is
  // open.
  const [offersVip] = useState(() => SplitTest.showVipInfo());
  // Fields in more are spread last, so one named contestId or matchId would replace the common
  // value.
  const report = (event: keyof typeof VARIABLE_ENTRYFEE, more = {}) =>
    Taxonomy.queue(VARIABLE_ENTRYFEE[event], { contestId, matchId, ...more });
  // The empty list ties the event to the mount, not to each render. It has to stand before the
  // early return below, because hooks must run in the same order every time.
  useEffect(() => report('T_VARIABLE_POPUP_LOAD'), []);
  if (!range) return null;

  const type = (text: string) => {
    const typed = typedFee(text);
    // Null means that the text is no fee, such as letters or a number above the limit in typedFee;
    // fee and flag then stay as they were. An emptied field isn't null but an object with an
    // undefined fee, so it does get through. "₹1,200" arrives as 1200.
    if (!typed) return;
    setFee(typed.fee);
    setValid(isInRange(range, typed.fee));
  };
  const bounds = `${rupeesCut(range.minEntryFee)} to ${rupeesCut(range.maxEntryFee)}`;
  const label = `Enter Entry Fee of your choice (${bounds})`;
  // Without prize details both count as 0, and a multiplier of 0 hides the winnings altogether.
  const { multiplier = 0, vipMultiplier = 0 } = prizeDetails ?? {};
  // The product is rounded to whole paise before it is shown: 1.9 times ₹33 gives 6270 paise, so
  // ₹62.7. An undefined fee counts as 0.
  const line = (id: string, who: string, times: number) => (
    <MultiplierLine
      id={id}
      label={who}
      multiplier={times}
      fee={rupeesCut(fee)}
      winnings={rupeesCut(Math.round(times * (fee ?? 0) * 100) / 100)}
    />
  );
  const buttonText = `JOIN WITH ${rupeesCut(fee)}`;
  const confirm = () => {
    report('T_JOIN_CTA_CLICK');
    // An undefined fee gets this far only where the range admits 0, as the button is disabled
    // otherwise.
    onJoin(fee ?? 0);
  };

  return (
    <View style={styles.area}>
      <View style={styles.tiles}>
        {TILES.map((tile) => {
          const tileValue = feeOfTile(range, tile);
          // A tile that the contest gives no amount is left out, and the remaining ones share the
          // width of the row.
          if (tileValue === undefined) return null;
          const isChosen = tileValue === fee;
          const choose = () => {
            report('T_VARIABLE_TILE_CLICK', { tileValue, tileNum: tile });
            setFee(tileValue);
            // The amount comes from the same contest details as the range and is taken as valid
            // without a check. This also clears the error that a typed fee has left behind.
            setValid(true);
          };
          return (
            <TouchableOpacity
              key={tile}
              {...setTestIdPlatform(`bts-${contestId}-efee-tile-${tile}`, rupeesCut(tileValue))}
              role="radio"
              aria-checked={isChosen}
              onPress={choose}
              style={[styles.tile, isChosen && styles.chosen]}
            >
              <RadioDot isChosen={isChosen} size={16} />
              <CardText weight="bold" size={14}>
                {rupeesCut(tileValue)}
              </CardText>
            </TouchableOpacity>
          );
        })}
      </View>
      <FloatingLabelInput
        testID={`entry-fee-input-${contestId}`}
        label={label}
        value={typedFeeCut(fee)}
        keyboardType="number-pad"
        onChangeText={type}
        selectTextOnFocus
        error={isValid ? undefined : label}
        errorMsgTestId="entry-fee-input-error"
        onFocusCallback={() => report('T_CUSTOM_AMOUNT_CLICKED')}
      />
      <View
        onLayout={({ nativeEvent: { layout } }) => setRoom((known) => Math.max(known, layout.height))}
        style={{ minHeight: room }}
      >
        {isValid && multiplier ? (
          <View style={styles.winnings}>
            {vipMultiplier && offersVip ? (
              <>
                <View style={styles.vip}>
                  <VipCrown size={18} />
                  <View style={styles.besideCrown}>{line('vip-ps-info', 'VIP:', vipMultiplier)}</View>
                </View>
                {vipExclusive ? null : line('non-vip-ps-info', 'Others:', multiplier)}
              </>
            ) : (
              line(`winning-prize-text-${contestId}`, 'Win:', multiplier)
            )}
          </View>
        ) : null}
      </View>
      <TouchableOpacity
        {...setTestIdPlatform(`join-cta-${contestId}`, buttonText)}
        role="button"
        // While the payment runs it still takes the taps of a quick finger.
        disabled={!isValid}
        onPress={confirm}
        style={[styles.button, (!isValid || join.isPaying) && styles.disabled]}
      >
        <CardText weight="bold" size={14} color={colors.textWhite}>
          {buttonText}
        </CardText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 14 },
  tiles: { flexDirection: 'row', gap: 8 },
  tile: {
    flex: 1,
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderGrayLighter5,
  },
  chosen: { borderColor: colors.borderGreenLighter1 },
  winnings: { gap: 4 },
  vip: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  besideCrown: { flexShrink: 1 },
  button: {
    height: 38,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bgGreenDaker1,
  },
  disabled: { opacity: 0.3 },
});
