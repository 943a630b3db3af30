import { LoginRegType, SOURCE_SCREEN } from '../constants/enums';

const viaFacebook: readonly string[] = [
  SOURCE_SCREEN.CONNECT_VIA_FB,
  SOURCE_SCREEN.LOGIN_VIA_FB,
  SOURCE_SCREEN.REGISTER_VIA_FB,
];

type Finished = { sourceScreen: string; isRegister: boolean; isRegisterRequest: boolean };

/** What the host's attribution is told; a new account by mobile number has been reported before. */
export function loginRegTypeOf({ sourceScreen, isRegister, isRegisterRequest }: Finished): LoginRegType {
  if (viaFacebook.includes(sourceScreen)) return isRegister ? LoginRegType.NONE : LoginRegType.FB_LOGIN;
  if (sourceScreen === SOURCE_SCREEN.LOGIN_VIA_PHONE) {
    return isRegisterRequest ? LoginRegType.NONE : LoginRegType.TQ_LOGIN;
  }
  const isLogin =
    sourceScreen === SOURCE_SCREEN.LOGIN_SCREEN || sourceScreen === SOURCE_SCREEN.LOGIN_WITH_EMAIL;
  return isLogin ? LoginRegType.TQ_LOGIN : LoginRegType.NONE;
}
