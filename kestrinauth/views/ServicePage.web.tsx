/*
 * Shows the page in an iframe, with a spinner until it has loaded.
 */
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { LoginColors } from '../theme/LoginColors';

/**
 * Takes `userAgent` so that callers can pass the same props on each platform; an iframe can't set
 * one, so it goes unused.
 */
type Props = { uri: string; userAgent?: string | null };

/** A page of another origin keeps its globals to itself and works without the flag. */
function markAsHosted(page: HTMLIFrameElement) {
  // Writing to a window of another origin throws; caught here, it doesn't keep `onLoad` from
  // removing the spinner.
  try {
    Object.assign(page.contentWindow ?? {}, { qvReactNativeWebView: true });
  } catch {}
}

export function ServicePage({ uri }: Props) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      {isLoading ? (
        <ActivityIndicator
          size="large"
          color={LoginColors.textRed}
          style={{ position: 'absolute', inset: 0 }}
        />
      ) : null}
      <iframe
        title="page"
        src={uri}
        style={{ border: 0, width: '100%', height: '100%' }}
        onLoad={({ currentTarget }) => {
          markAsHosted(currentTarget);
          setIsLoading(false);
        }}
      />
    </>
  );
}
