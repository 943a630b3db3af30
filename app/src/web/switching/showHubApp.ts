import { setBundleType, setUserAgent } from '@/core/actions/rootActions';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import type { AppThunk } from '@/core/store/appStore';

/** By these words in the user agent analytics and the service's pages know which of the hub's apps is in front. */
const tokens = { VPX: 'RURURovovod', carrom: 'VAZERivadoz' };

/** The client shows another one of the hub's apps from now on. */
export const showHubApp =
  (app: keyof typeof tokens): AppThunk =>
  (dispatch, getState) => {
    const before = tokens[app === 'carrom' ? 'VPX' : 'carrom'];
    const { userAgent = '' } = getState().root.configData;
    dispatch(setBundleType({ bundleType: HALVORO_BUNDLE, app }));
    // Only the first one: what stands behind it belongs to the hub.
    dispatch(setUserAgent(userAgent.replace(before, tokens[app])));
  };
