import { type RawMember, userGenerator } from '@/records/member';

test.each([
  ['without a request', { request_delete: null, request_delete_expired: null }, false],
  ['without a request, in other words', { request_delete: '', request_delete_expired: '' }, false],
  ['with a request', { request_delete: '2024-05-31', request_delete_expired: null }, true],
  ['that does not tell', {}, true],
])('a member %s: already deleting?', (_case, fields, expected) => {
  expect(userGenerator(fields as RawMember).is_already_deleting).toBe(expected);
});

test('a member without a first name is called by the last name alone', () => {
  expect(userGenerator({ lastname: 'Doe' } as RawMember).fullname).toBe('Doe');
});
