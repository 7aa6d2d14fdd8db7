import { getFileExtension } from './avatar';

test.each([
  ['file:///cache/Photo.PNG', undefined, 'png'],
  ['file:///cache/photo.jpeg', 'image/jpeg', 'jpeg'],
  // In browsers and some galleries the URI contains no file name.
  ['blob:https://velmora.example/5b6c-11', 'image/png', 'png'],
  ['data:image/jpeg;base64,/9j/4AA', 'image/jpeg', 'jpeg'],
  ['content://media.documents/image%3A21', undefined, 'jpg'],
])('the extension of %s with type %s is %s', (uri, type, extension) =>
  expect(getFileExtension(uri, type)).toBe(extension),
);
