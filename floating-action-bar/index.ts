export { ESwitchAppClickTarget, ESwitchAppName } from './apps';
export { BottomSheetModal } from './BottomSheetModal';
export { FloatingActionBar } from './FloatingActionBar';
export { MoreMenuModal, type MoreMenuOption } from './MoreMenuModal';
export { type AppSwitchChoice, SwitchAppModal } from './SwitchAppModal';
