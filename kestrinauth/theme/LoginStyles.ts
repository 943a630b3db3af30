import { StyleSheet } from 'react-native';
import { LoginColors } from './LoginColors';
import { LoginSizes } from './LoginSizes';
import { isNarrow, sizeByHeight } from './sizeByHeight';

const length = (token: keyof typeof LoginSizes) => sizeByHeight(LoginSizes[token]) ?? undefined;

/** What the login screens share: panel, field rows, banner, button and links. */
export const LoginStyles = StyleSheet.create({
  panel: {
    width: '100%',
    maxWidth: 460,
    alignSelf: 'center',
    borderRadius: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(255,255,255,0.22)',
    backgroundColor: 'rgba(0,0,0,0.5)',
    paddingHorizontal: isNarrow ? 10 : 20,
    paddingTop: 26,
    paddingBottom: 22,
  },
  title: {
    color: LoginColors.textWhite,
    fontSize: length('Size22'),
    fontWeight: '700',
    textAlign: 'center',
  },
  text: { color: LoginColors.textWhite, fontSize: length('Size14'), textAlign: 'center' },
  quietText: { color: 'rgba(255,255,255,0.78)', fontSize: length('Size13'), textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: LoginColors.borderWhite,
    backgroundColor: LoginColors.bgWhite,
    paddingHorizontal: 14,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  rowFocused: { borderColor: LoginColors.textYellow },
  rowInError: { borderColor: LoginColors.borderRed },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    marginLeft: 10,
    padding: 0,
    outlineWidth: 0,
    outlineStyle: 'solid',
    color: LoginColors.textGrayDarker9,
    fontSize: length('Size16'),
  },
  inputInError: { color: LoginColors.textRed },
  prefix: {
    marginLeft: 10,
    color: LoginColors.textGrayDarker9,
    fontSize: length('Size16'),
    fontWeight: '600',
  },
  button: {
    height: 54,
    marginTop: 16,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: LoginColors.bgGreenDaker1,
  },
  buttonText: {
    color: LoginColors.textWhite,
    fontSize: length('Size16'),
    fontWeight: '700',
    letterSpacing: 0.6,
  },
  pressed: { opacity: 0.8 },
  disabled: { opacity: 0.5 },
  leadText: { color: LoginColors.textYellow, fontSize: length('Size14') },
  link: {
    color: LoginColors.textWhite,
    fontSize: length('Size14'),
    fontWeight: '600',
    textDecorationLine: 'underline',
  },
});
