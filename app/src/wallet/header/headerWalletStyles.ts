/*
 * Holds the styles of the header's balance pill and its containers. The pill has two halves: each
 * rounds its outer corners and leaves out the border where they meet, and the icon half lies
 * absolutely at the right, over the room that the text half keeps free with its right margin.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * More than half the height of 26, so the ends come out fully round.
 */
const pill = 20;

/** Shared by all that stands at the right of the header. */
export const headerWalletStyles = StyleSheet.create({
  headerRightContainer: { flexDirection: 'row', alignItems: 'center' },
  addCashContainer: { flexDirection: 'row', borderRadius: pill, marginRight: 12 },
  addCashContainerDisabled: { opacity: 0.7 },
  btnContainer: { flexDirection: 'row', alignItems: 'center', borderRadius: pill, elevation: 4 },
  balanceContainer: {
    height: 26,
    justifyContent: 'center',
    paddingLeft: 11,
    paddingRight: 9,
    marginRight: 26,
    borderTopLeftRadius: pill,
    borderBottomLeftRadius: pill,
    borderWidth: 1,
    borderRightWidth: 0,
    borderColor: colors.borderWhite,
    backgroundColor: colors.bgRedDarker4,
  },
  addIconContainer: {
    position: 'absolute',
    right: 0,
    width: 27,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: pill,
    borderBottomRightRadius: pill,
    borderWidth: 1,
    borderLeftWidth: 0,
    borderColor: colors.borderWhite,
    backgroundColor: '#c70c00',
  },
  clockIcon: { position: 'absolute', top: -4, left: -4 },
});
