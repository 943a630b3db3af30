/*
 * Lets a developer edit the session id and user agent as local drafts and write both to the store
 * with one button, which also shows or hides a test page. The gallery takes the place of the form
 * while it is open. Nothing reaches the store before the button is pressed.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { lazyView } from '@/core/helpers/lazyView';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { AppWebView } from '@/ui/web/AppWebView';

/**
 * The dynamic import keeps the gallery's code from loading until it is first shown.
 */
const Gallery = lazyView<{ onClose: () => void }>(async () => (await import('@/ui/gallery/Gallery')).Gallery);

const TEST_PAGE = '<h1>Hello world</h1><h2>Hello world</h2>';

/**
 * For developers: another session or user agent, a page to try them with, and every shared piece in each
 * of its states. No screen leads here.
 */
export function TestScreen() {
  const dispatch = useAppDispatch();
  const configData = useAppSelector(({ root }) => root.configData);
  const upcomingMatchStatus = useAppSelector(({ match }) => match.upcomingMatchStatus);
  // The store is read for the drafts at the first render only, so a later change there does not
  // overwrite what is being typed. The fallback to an empty string keeps the inputs controlled.
  const [ssid, setSsid] = useState(configData.ssid ?? '');
  const [userAgent, setUserAgent] = useState(configData.userAgent ?? '');
  const [showWebView, setShowWebView] = useState(false);
  const [showGallery, setShowGallery] = useState(false);

  // useCallback is needed here: with a new function at each render the focus effect would run
  // again right after the button showed the page, and hide it at once.
  useFocusEffect(useCallback(() => setShowWebView(false), []));

  const store = () => {
    // Both drafts go out together, even if only one was edited, and an empty one is written as an
    // empty string.
    dispatch({ type: ActionTypes.SET_CONFIG_DATA, payload: { ssid, userAgent } });
    // Each press flips the page, so after a further change it takes two presses to see it mounted
    // anew: one removes it, the next brings it back.
    setShowWebView(!showWebView);
  };

  // This return has to stay below all the hooks. The screen itself remains mounted behind the
  // gallery, so the drafts are still there when it closes.
  if (showGallery) return <Gallery onClose={() => setShowGallery(false)} />;
  return (
    <View style={styles.screen}>
      <CardText>{JSON.stringify(upcomingMatchStatus)}</CardText>
      <CardText>Enter SSID below</CardText>
      <TextInput secureTextEntry value={ssid} onChangeText={setSsid} style={styles.field} />
      <CardText>Enter userAgent below</CardText>
      <TextInput value={userAgent} onChangeText={setUserAgent} style={styles.field} />
      <CtaButton type="greenBtn" text="SET SSID" onPress={store} />
      <CtaButton
        type="linkTxt"
        text="Gallery"
        size="md"
        style={styles.link}
        onPress={() => setShowGallery(true)}
      />
      {showWebView ? <AppWebView html={TEST_PAGE} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 16,
    backgroundColor: colors.bgWhite,
  },
  link: { padding: 14 },
  field: { width: '80%', height: 40, borderBottomWidth: 1, borderColor: colors.grayseven2 },
});
