import { Component, type ReactElement } from 'react';
import { reportCrash } from '@/shell/services/crashReports';

type Row<Item> = { item: Item; index: number };
type RowProps<Item> = Row<Item> & { renderItem: (row: Row<Item>) => ReactElement | null };

const DrawnRow = <Item,>({ item, index, renderItem }: RowProps<Item>) => renderItem({ item, index });

type State = { failed?: unknown };

/** Leaves a row out that cannot be drawn, until the list has another record for it. The others stay. */
export class RowBoundary<Item> extends Component<RowProps<Item>, State> {
  override state: State = {};

  override componentDidCatch(error: unknown) {
    reportCrash(error, false);
    this.setState({ failed: this.props.item });
  }

  override render() {
    return 'failed' in this.state && this.state.failed === this.props.item ? null : (
      <DrawnRow {...this.props} />
    );
  }
}
