/*
 * Puts a throwing child, a null and a text side by side in EachApart. The text must survive its
 * neighbour's failure, and the very error thrown must reach reportCrash, which is mocked so that
 * its arguments can be checked.
 */
import { render, screen } from '@testing-library/react-native';
import { reportCrash } from '@/shell/services/crashReports';
import { CardText } from '@/ui/text/CardText';
import { EachApart } from './EachApart';

jest.mock('@/shell/services/crashReports', () => ({ reportCrash: jest.fn() }));

const fault = new Error('a record that nobody can draw');
const Broken = () => {
  throw fault;
};

test('what lies over the screens goes alone when it fails, and its fault is reported', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <EachApart>
      <Broken />
      {null}
      <CardText>a dialog</CardText>
    </EachApart>,
  );
  expect(screen.getByText('a dialog')).toBeTruthy();
  expect(reportCrash).toHaveBeenCalledWith(fault, false);
});
