export { boxedTextScale } from '@kestrinauth/theme/boxedTextScale';
