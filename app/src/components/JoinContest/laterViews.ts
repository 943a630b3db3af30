import type { ComponentType } from 'react';
import { laterView } from '../laterView';
import type { BundleViewProps } from './bundle/BundleWindow';
import type { JoinDialogProps } from './dialog/JoinDialog';

/** What most visits to the lobby don't need. */
export const JoinDialog: ComponentType<JoinDialogProps> = laterView('JoinDialog');
export const BundleWindow: ComponentType<BundleViewProps> = laterView('BundleWindow');
