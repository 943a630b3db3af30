/**
 * Splits the options of one payment type into tiles and a dropdown, guided by the configuration of
 * that type. The full list is returned as `dropdownValues`, tiles included.
 */
type Option = { info?: { showTile?: boolean } };
type TileConfiguration = { columns?: number; hideDropdown?: boolean };

const DROPDOWN_LABELS: Readonly<Record<string, string>> = {
  NETBANKING: 'Select Bank',
  DEBITCARD: 'Select Debit Card',
  OTHERS: 'Select Wallet',
};

/** Which ways to pay show as tiles, and which only in the dropdown beside them. */
export function getPaymentTilesData<Each extends Option>(
  type: string,
  configurations: Readonly<Record<string, TileConfiguration | undefined>>,
  options: Readonly<Record<string, Each[] | undefined>>,
) {
  // A type without a configuration shows the credit card's configuration and options.
  const shownType = configurations[type] ? type : 'CREDITCARD';
  const configuration = configurations[shownType];
  const dropdownValues = options[shownType] ?? [];
  const tiles = dropdownValues.filter(({ info }) => info?.showTile);
  // The dropdown is for options without a tile: 5 options with 3 tiles need it, 3 with 3 don't.
  const showDropdown = tiles.length < dropdownValues.length && !configuration?.hideDropdown;
  return {
    dropdownValues,
    tiles,
    dropDownLabel: (showDropdown && DROPDOWN_LABELS[type]) || 'Select Option',
    showDropdown,
    column: configuration?.columns,
  };
}
