import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppDispatch, AppState, AppStore } from './appStore';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<AppState>();
/** For handlers that need the current state, but no redraw whenever it changes. */
export const useAppStore = useStore.withTypes<AppStore>();
