/*
 * Checks how the fields of a game account are labelled, how pasted text is read into them, and how
 * the values are joined into the query for the provider.
 */
import type { BillingProductInfo } from '../../types';
import { accountQuery, fieldLabel, fieldsOf, readField } from './gameAccount';

test('the account arrives with every value apart', () => {
  const fields = fieldsOf({
    fields: [
      { name: 'userid', type: 'number' },
      { name: 'zoneid', type: 'number' },
    ],
  } as BillingProductInfo);
  expect(accountQuery(fields, { userid: 'a&b= 1', zoneid: '45' })).toBe('userid=a%26b%3D%201&zoneid=45');
  // An empty list of fields falls back to a single player id, and a value that was not entered is
  // sent as empty text.
  expect(accountQuery(fieldsOf({ fields: [] as object[] } as BillingProductInfo), {})).toBe('userid=');
});

// Without an entry of its own a name gets " ID" for its "id", and "region", which has none, stays
// as it is.
test.each([
  ['userid', 'Player ID'],
  ['zoneid', 'Zone ID'],
  ['serverid', 'server ID'],
  ['region', 'region'],
])('%s is labelled "%s"', (name, label) => {
  expect(fieldLabel(name)).toBe(label);
});

test.each([
  ['userid', 'string', 'AB-1234 5678', 'AB12345678'],
  ['userid', 'number', '1234-5678 90 (2345)', '1234567890'],
  ['zoneid', 'number', '1234567890 (2345)', '2345'],
  ['region', 'string', 'SEA-1 Dark Knight', 'SEA-1 Dark Knight'],
] as const)('%s, a %s, "%s" is read as "%s"', (name, type, typed, value) => {
  expect(readField({ name, type }, typed)).toBe(value);
});
