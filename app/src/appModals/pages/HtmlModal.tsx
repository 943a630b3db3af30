import { AppWebView } from '@/ui/web/AppWebView';
import { PageCard } from '@/ui/web/PageCard';

export type HtmlModalProps = { link: string; modalVisible?: boolean; onClose: () => void };

/** The page behind a promotional card. */
export function HtmlModal({ link, modalVisible, onClose }: HtmlModalProps) {
  if (!modalVisible) return null;
  return (
    <PageCard onClose={onClose} styleOnIOS={{ height: '90%' }}>
      <AppWebView
        uri={link}
        renderLoading={null}
        settings={{
          scalesPageToFit: true,
          automaticallyAdjustContentInsets: false,
          androidLayerType: 'software',
        }}
      />
    </PageCard>
  );
}
