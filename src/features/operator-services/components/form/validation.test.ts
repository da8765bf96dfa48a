import type { FieldValue } from '@/core/store/serviceCheckoutSlice';
import type { DynamicFormField, FieldType, FieldValidation } from '../../types';
import { hasRequiredAnswers, validateField } from './validation';

const field = (type: FieldType, validation?: FieldValidation): DynamicFormField => ({
  name: type,
  label: 'It',
  type,
  validation,
});

test.each<[FieldType, FieldValidation | undefined, FieldValue | undefined, string | null]>([
  ['text', { required: true, minLength: 3 }, undefined, 'It is required'],
  ['text', { required: true, minLength: 3 }, '', 'It is required'],
  ['text', { required: true, minLength: 3 }, '  ', 'It must be at least 3 characters'],
  ['text', { minLength: 3, maxLength: null }, '', null],
  ['text', { maxLength: 3 }, 'four', 'It must be at most 3 characters'],
  ['text', { pattern: '^[A-Z]+$' }, 'ab', 'It format is invalid'],
  ['text', { pattern: '(' }, 'ab', null],
  ['text', { required: true, customMessage: 'Please say it.' }, null, 'Please say it.'],
  ['text', { pattern: '^a$', customMessage: 'Please say it.' }, 'b', 'Please say it.'],
  ['checkbox', { required: true }, [], 'It is required'],
  ['checkbox', { required: true, minLength: 3 }, ['a'], null],
  ['image', { required: true }, { uri: 'file:///a.jpg' }, null],
  ['number', { min: 10 }, '9.5', 'It must be at least 10'],
  ['number', { min: 0 }, '-1', 'It must be at least 0'],
  ['number', { min: 1, max: 10 }, '10', null],
  ['number', { max: 10 }, '11', 'It must be at most 10'],
  ['text', { max: 10 }, '11', null],
  ['email', undefined, 'aina', null],
  ['email', {}, 'aina@example.com ', 'Please enter a valid email address'],
  ['email', {}, 'aina@example.com', null],
  ['phone', {}, '+60 12-345 678', null],
  ['phone', {}, '123456789012345678', 'Please enter a valid phone number'],
])('in a %s field with the rules %j, %j gives: %s', (type, validation, answer, problem) => {
  expect(validateField(field(type, validation), answer)).toBe(problem);
});

test.each([
  ['2027-03-04T04:00:00.000Z', 'It must not be in the past'],
  ['2027-03-05T04:00:00.000Z', null],
])('on the evening of 5 March, the day %s gives: %s', (day, problem) => {
  jest.useFakeTimers({ now: new Date(2027, 2, 5, 20) });
  expect(validateField(field('date'), day)).toBe(problem);
  jest.useRealTimers();
});

test.each<[FieldValue | undefined, boolean]>([
  [undefined, false],
  [null, false],
  ['', false],
  ['a', true],
  [[], true],
])('with the answer %j to its required field, a form can be sent: %s', (answer, isReady) => {
  const fields = [field('text', { required: true }), field('email', { required: false })];
  expect(hasRequiredAnswers(fields, { text: answer })).toBe(isReady);
});
