import { type RawMember, userGenerator } from '@/records/member';

test.each([
  ['no, without a request', { request_delete: null, request_delete_expired: null }, false],
  ['no, if the dates are empty texts', { request_delete: '', request_delete_expired: '' }, false],
  ['yes, after a request', { request_delete: '2024-05-31', request_delete_expired: null }, true],
  ['yes, if the dates are missing', {}, true],
])('has the member asked to be deleted? %s', (_case, fields, expected) => {
  expect(userGenerator(fields as RawMember).is_already_deleting).toBe(expected);
});

test('a member without a first name is shown by the last name', () => {
  expect(userGenerator({ lastname: 'Doe' } as RawMember).fullname).toBe('Doe');
});
