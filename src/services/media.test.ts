import { cdnImage, cdnUrl, getOtherSizes } from './media';
import { MEDIA_URL } from './settings';

test.each([
  ['assets/images/level/1 turist.webp', '/assets/images/level/1%20turist.webp?v41'],
  ['/assets/a.webp', '/assets/a.webp?v41'],
  ['./assets/a.webp', '/assets/a.webp?v41'],
  ['.//assets/a.webp', '//assets/a.webp?v41'],
  ['../assets/a.webp', '/../assets/a.webp?v41'],
  ['assets/НТО/100%.webp', '/assets/%D0%9D%D0%A2%D0%9E/100%25.webp?v41'],
])('the URL of %s', (path, expected) => {
  expect(cdnUrl(path)).toBe(MEDIA_URL + expected);
  expect(cdnImage(path)).toEqual({ uri: MEDIA_URL + expected, cache: 'force-cache' });
});

test('the file name of a smaller copy contains its width', () => {
  expect(cdnImage('assets/100%.v2.webp', 160).uri).toBe(`${MEDIA_URL}/assets/100%25.v2@160.webp?v41`);
});

test('the other sizes of a picture, the next larger one first, and none for a picture that a player has uploaded', () => {
  const path = 'assets/a b.webp';
  const urls = [cdnUrl(path), cdnImage(path, 720).uri, cdnImage(path, 320).uri, cdnImage(path, 160).uri];
  expect(getOtherSizes(urls[0]!)).toEqual([urls[1], urls[2], urls[3]]);
  expect(getOtherSizes(urls[2]!)).toEqual([urls[1], urls[0], urls[3]]);
  expect(getOtherSizes(urls[3]!)).toEqual([urls[2], urls[1], urls[0]]);
  expect(getOtherSizes('https://backend.example/avatars/a.png?v1')).toEqual([]);
});
