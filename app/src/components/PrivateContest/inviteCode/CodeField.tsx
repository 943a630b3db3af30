/*
 * Shows the input for an invite code and its search button. The code lives with the caller: typed
 * text goes up through `onChange` and comes back as `code`. Both the button and the keyboard's
 * search key start the same search, and only when the code has its full length.
 */
import { StyleSheet, TextInput, TouchableOpacity, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { cardTextScale } from '@/ui/text/cardTextScale';
import { colors } from '@/ui/theme/LegacyTheme';
import { CODE_LENGTH } from './useCodeSearch';

const ids = TestIds.PrivateContest;

/**
 * `onSearch` gets no text, so the caller has to search for the code it already holds. What
 * `onChange` strips from the text also vanishes from the field, since the input displays `code`
 * and not the raw typing.
 */
type CodeFieldProps = { code: string; onChange: (text: string) => void; onSearch: () => void };

export function CodeField({ code, onChange, onSearch }: CodeFieldProps) {
  // Length is the only check made here. It disables and pales the button, but the keyboard's
  // search key cannot be disabled that way, so `onSubmitEditing` tests it again.
  const isComplete = code.length === CODE_LENGTH;
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <TextInput
          {...setTestIdPlatform(ids.inviteCodeField, code)}
          value={code}
          placeholder="Enter code here"
          placeholderTextColor={colors.pcInputLabel}
          autoCapitalize="characters"
          autoCorrect={false}
          maxFontSizeMultiplier={cardTextScale}
          returnKeyType="search"
          onChangeText={onChange}
          onSubmitEditing={() => isComplete && onSearch()}
          style={styles.input}
        />
        <TouchableOpacity
          {...setTestIdPlatform(ids.inviteCodeSearch, 'Search')}
          role="button"
          disabled={!isComplete}
          onPress={onSearch}
          style={[styles.button, !isComplete && styles.pale]}
        >
          <CardText weight="bold" size={14} color={colors.textBlue}>
            Search
          </CardText>
        </TouchableOpacity>
      </View>
      <CardText id="invite-code-help-text" size={11} color={colors.textGray}>
        (Enter invite code to join)
      </CardText>
    </View>
  );
}

/**
 * In browsers an input has a width of its own; `minWidth: 0` lets it shrink so that the button
 * keeps its place in a narrow row. `outlineWidth: 0` removes the browser's focus ring.
 */
const styles = StyleSheet.create({
  box: {
    gap: 7,
    margin: 12,
    padding: 14,
    borderRadius: 10,
    backgroundColor: colors.bgWhite,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.12)',
  },
  row: { flexDirection: 'row', gap: 10 },
  input: {
    flex: 1,
    minWidth: 0,
    height: 42,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.pcInputBorder,
    color: colors.pcInputTxt,
    fontSize: 16,
    fontWeight: 'bold',
    letterSpacing: 1,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  button: {
    height: 42,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderBlue,
  },
  pale: { opacity: 0.4 },
});
