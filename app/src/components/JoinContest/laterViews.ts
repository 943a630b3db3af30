import { lazyView } from '@/core/helpers/lazyView';
import type { BundleViewProps } from './bundle/BundleWindow';
import type { JoinDialogProps } from './dialog/JoinDialog';

/** What most visits to the lobby don't need. */
export const JoinDialog = lazyView<JoinDialogProps>(
  async () => (await import('@/components/later')).JoinDialog,
);
export const BundleWindow = lazyView<BundleViewProps>(
  async () => (await import('@/components/later')).BundleWindow,
);
