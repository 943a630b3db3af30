import { Dimensions, View } from 'react-native';
import { AuthModal } from './AuthModal';
import { ServicePage } from './ServicePage';

type Props = { uri: string; userAgent?: string | null; closeWebView: () => void };

/** The service's own pages (terms, privacy, forgotten password) over the login screens. */
export function CommonWebView({ uri, userAgent, closeWebView }: Props) {
  return (
    <AuthModal visible close={closeWebView}>
      <View style={{ flexShrink: 1, height: Dimensions.get('window').height * 0.95 }}>
        <ServicePage uri={uri} userAgent={userAgent} />
      </View>
    </AuthModal>
  );
}
