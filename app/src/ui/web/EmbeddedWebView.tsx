/*
 * Puts an AppWebView into a full-screen dialog with a close control above it. The page itself
 * tells how its content fares: its messages, not the web view's load events, lead to
 * loadedSuccessfully and loadError. Nothing here remembers whether the dialog is open, so the
 * owner has to stop rendering it when close is called. The empty userAgent keeps the client's own
 * from being sent.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogGround } from '@/ui/dialogs/DialogGround';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { AppWebView } from './AppWebView';
import type { PageHandle } from './AppWebViewProps';
import { hostedFlagScript, postMessagePatchScript } from './pageScripts';
import { VideoSpinner } from './VideoSpinner';
import { JS_TO_WEBVIEW_MESSAGES } from './videoMessages';

/**
 * Give either html or uri: with both, AppWebView draws the html and doesn't load the address.
 */
export type EmbeddedWebViewProps = {
  html?: string;
  uri?: string;
  /** Points; the window's without them. */
  width?: number;
  /**
   * Zero counts as not given, just as for the width.
   */
  height?: number;
  /**
   * Handed on to AppWebView, which fills it with the page's handle.
   */
  webviewRef?: Ref<PageHandle>;
  /**
   * Wins over onClose if both are given. The back key and the control both call it; with neither
   * prop they do nothing.
   */
  close?: () => void;
  /** Closes the page where no `close` is given. */
  onClose?: () => void;
  /**
   * May be called more than once, as each LOADED message from the page leads here.
   */
  loadedSuccessfully?: () => void;
  loadError?: () => void;
};

/** A page on dark ground over the whole screen. */
export function EmbeddedWebView({
  html,
  uri,
  width,
  height,
  webviewRef,
  onClose,
  close = onClose,
  loadedSuccessfully,
  loadError,
}: EmbeddedWebViewProps) {
  // With || and not ??, a size of 0 falls back to the window's too, so the page can't collapse to
  // nothing.
  const size = { width: width || windowSize.width, height: height || windowSize.height };
  return (
    <DialogWindow holdsPage animationType="fade" onRequestClose={() => close?.()}>
      <DialogGround color={colors.backgroungGrayLighter5}>
        <View style={styles.controls}>
          <CloseControl
            {...setTestIdPlatform(TestIds.Modal.modalCloseIcon)}
            onPress={() => close?.()}
            style={styles.close}
          />
        </View>
        <View style={[styles.box, size]}>
          <AppWebView
            ref={webviewRef}
            html={html}
            uri={uri}
            userAgent=""
            script={postMessagePatchScript + hostedFlagScript}
            renderLoading={VideoSpinner}
            onMessage={({ text }) => {
              // Texts are compared whole; a message that is neither of the two is dropped without
              // a word.
              if (text === JS_TO_WEBVIEW_MESSAGES.LOADED) loadedSuccessfully?.();
              if (text === JS_TO_WEBVIEW_MESSAGES.FAILED_TO_LOAD) loadError?.();
            }}
            settings={{
              scalesPageToFit: false,
              scrollEnabled: false,
              automaticallyAdjustContentInsets: false,
              mediaPlaybackRequiresUserAction: false,
              allowsFullscreenVideo: true,
              androidLayerType: 'software',
            }}
          />
        </View>
      </DialogGround>
    </DialogWindow>
  );
}

/**
 * The box may shrink because the row with the control takes room as well: a box as high as the
 * window would otherwise reach past the lower edge.
 */
const styles = StyleSheet.create({
  controls: { width: '97%', alignItems: 'flex-end', paddingVertical: 5 },
  close: { right: -5 },
  box: { flexShrink: 1 },
});
