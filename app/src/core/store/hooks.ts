import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppDispatch, AppState, AppStore } from './appStore';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<AppState>();
/** For handlers that need the state of the moment, and not to redraw with it. */
export const useAppStore = useStore.withTypes<AppStore>();
