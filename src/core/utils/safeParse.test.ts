import { safeParse } from './safeParse';

test.each([
  ['[{"name":"Tasty"}]', [{ name: 'Tasty' }]],
  [[{ name: 'Tasty' }], [{ name: 'Tasty' }]],
  ['[null,1]', [1]],
  ['[]', []],
  [' ', []],
  ['Tasty', []],
  ['{"name":"Tasty"}', []],
  ['null', []],
  [null, []],
  [undefined, []],
])('%j holds the list %j', (text, list) => expect(safeParse(text)).toEqual(list));
