/*
 * Follows a video id from the link into the frame's address. `videoId` decodes it, then
 * `embedAddress` encodes it again as one path segment, and `videoPage` escapes the result for the
 * attribute.
 */
import { isPortrait, videoId } from './videoLink';
import { embedAddress, videoPage } from './videoPage';

/**
 * The match ends at the first double quote, so an unescaped quote in the id would cut the address
 * short and fail the comparison.
 */
const frameSource = (link: string) => /src="([^"]*)"/.exec(videoPage(videoId(link), 231))?.[1];

test.each([
  ['https://v.example/watch?v=dQw4-w9_Wg', 'dQw4-w9_Wg'],
  ['https://v.example/watch?a=1&v=first&v=second', 'second'],
  ['https://v.example/watch?v=a%2Bb+c', 'a+b c'],
  ['https://v.example/watch?v=%E0%A4%A', '%E0%A4%A'],
  ['https://v.example/watch', ''],
  ['', ''],
])('the id in %s', (link, id) => expect(videoId(link)).toBe(id));

test.each([
  ['?portrait=1', true],
  ['?portrait=0', true],
  ['?portrait=', false],
  ['?portrait', false],
  ['?v=1', false],
])('%s asks for the tall player: %s', (link, isTall) => expect(isPortrait(link)).toBe(isTall));

test('an id is one segment of the address, whatever it holds', () => {
  expect(frameSource('?v=abc-1_')).toContain('/embed/abc-1_?autoplay=1&amp;autohide=0');
  expect(frameSource('?v=x%22%20onload%3D%22alert(1)')).toContain('/embed/x%22%20onload%3D%22alert(1)?');
  expect(frameSource('?v=abc%26autoplay%3D0%23')).toContain('/embed/abc%26autoplay%3D0%23?autoplay=1');
  expect(frameSource('?v=..%2F..%2Fevil')).toContain('/embed/..%2F..%2Fevil?');
  expect(videoPage("'><script>", 1)).not.toContain("'><script>");
  // A lone surrogate makes `encodeURIComponent` throw, which leaves the segment empty.
  expect(embedAddress('\ud800')).toContain('/embed/?');
});
