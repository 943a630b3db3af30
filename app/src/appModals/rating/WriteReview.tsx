/*
 * Lets the user write a suggestion and sends it as part of an analytics event. The text lives in
 * this component's state, so it is lost when the step goes away without a submit. Submit stays
 * disabled while the field is empty and then moves to the next step; cancel closes the whole
 * dialog, with neither thanks nor store prompt.
 */
import { useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, TextInput, View } from 'react-native';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { AboveKeyboard } from '@/ui/common/AboveKeyboard';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { RatingButton } from './RatingButton';
import { decodeText, type StepTexts } from './ratingSteps';
import { ratingStyles } from './ratingStyles';

const { IOS_APP_RATING } = TaxonomyEvents;

type Props = {
  texts: StepTexts;
  setOverlay: (name: string | undefined, trigger: boolean) => void;
  onClose: () => void;
};

export function WriteReview({ texts, setOverlay, onClose }: Props) {
  const { title, tfPlaceholder, tfCharacterLimit, actions: { primary, cancel } = {} } = texts;
  // The service may send the limit as a number or a string: '200' becomes 200. A missing,
  // unreadable or zero limit becomes undefined, so the field is unbounded and the counter shows
  // '12' instead of '12/200'.
  const limit = Number(tfCharacterLimit) || undefined;
  const [text, setText] = useState('');
  // Needed to tell a tap on the field from one beside it; without that check a tap into the field
  // could dismiss the keyboard.
  const field = useRef<TextInput>(null);
  return (
    <AboveKeyboard>
      <Pressable
        accessible={false}
        // In a browser a tap on the text box comes here, too.
        onPress={({ target }) => target !== field.current && Keyboard.dismiss()}
        style={styles.ground}
      >
        <View style={ratingStyles.card}>
          <CardText grows style={ratingStyles.title}>
            {title}
          </CardText>
          <TextInput
            ref={field}
            multiline
            value={text}
            onChangeText={setText}
            placeholder={decodeText(tfPlaceholder)}
            placeholderTextColor={colors.textGrayLighter2}
            maxLength={limit}
            style={[ratingStyles.text, styles.field]}
          />
          <CardText size={12} color={colors.textGray} style={styles.counter}>
            {limit ? `${text.length}/${limit}` : text.length}
          </CardText>
          <View style={styles.buttons}>
            <RatingButton
              look="outlined"
              text={cancel?.text}
              style={styles.half}
              onPress={() => {
                Taxonomy.queue(IOS_APP_RATING.FT_IOS_RATE_SUGGESTION_CANCEL_CTA);
                onClose();
              }}
            />
            <RatingButton
              text={primary?.text}
              disabled={!text}
              style={styles.half}
              onPress={() => {
                // The text has to go out here, because setOverlay replaces this step and its
                // state.
                Taxonomy.queue(IOS_APP_RATING.FT_IOS_RATE_SUGGESTION_SUBMIT_CTA, { text });
                // False keeps the store prompt from following the thanks.
                setOverlay(primary?.nextOverlayToBeShown, false);
              }}
            />
          </View>
        </View>
      </Pressable>
    </AboveKeyboard>
  );
}

/**
 * The counter's margin of -6 takes back half of the card's gap of 12, which leaves 6 below the
 * field. The buttons share the row evenly: in a window 400 wide the card is 300, its inside 260,
 * and each button 125.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', cursor: 'auto' },
  field: {
    alignSelf: 'stretch',
    height: 110,
    padding: 10,
    textAlign: 'left',
    textAlignVertical: 'top',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderGrayLighter4,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  counter: { alignSelf: 'flex-end', marginTop: -6 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
});
