import type { FieldValue } from '@/core/store/serviceCheckoutSlice';
import type { Answers, DynamicFormField } from '../../types';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const PHONE = /^[+]?[(]?[0-9]{1,4}[)]?[-\s.]?[(]?[0-9]{1,4}[)]?[-\s.]?[0-9]{1,9}$/;

/** What is wrong with an answer, or null. */
export function validateField(field: DynamicFormField, answer: FieldValue | undefined): string | null {
  const problem = findProblem(field, answer);
  return problem && (field.validation?.customMessage || problem);
}

function findProblem({ type, label, validation }: DynamicFormField, answer: FieldValue | undefined) {
  // The form may have been open since yesterday.
  if (type.startsWith('date') && isPastDay(answer)) return `${label} must not be in the past`;
  if (!validation) return null;
  const { required, pattern } = validation;
  const nothingChosen = Array.isArray(answer) && answer.length === 0;
  if (nothingChosen || isEmpty(answer)) return required ? `${label} is required` : null;
  if (typeof answer !== 'string') return null;

  const [min, max] = [validation.min ?? -Infinity, validation.max ?? Infinity];
  if (type === 'number' && Number(answer) < min) return `${label} must be at least ${min}`;
  if (type === 'number' && Number(answer) > max) return `${label} must be at most ${max}`;

  const [shortest, longest] = [validation.minLength ?? 0, validation.maxLength ?? Infinity];
  if (answer.length < shortest) return `${label} must be at least ${shortest} characters`;
  if (answer.length > longest) return `${label} must be at most ${longest} characters`;

  if (pattern && !matches(pattern, answer)) return `${label} format is invalid`;
  if (type === 'email' && !EMAIL.test(answer)) return 'Please enter a valid email address';
  if (type === 'phone' && !PHONE.test(answer.replace(/\s/g, ''))) return 'Please enter a valid phone number';
  return null;
}

const isPastDay = (answer: FieldValue | undefined) =>
  typeof answer === 'string' && new Date(answer).getTime() < new Date().setHours(0, 0, 0, 0);

/** A pattern that is no regular expression would lock the form for good, so everything matches it. */
function matches(pattern: string, answer: string): boolean {
  try {
    return new RegExp(pattern).test(answer);
  } catch {
    return true;
  }
}

/** The first field whose answer is wrong. */
export function findWrongField(fields: DynamicFormField[], answers: Answers): DynamicFormField | undefined {
  return fields.find((field) => validateField(field, answers[field.name]) !== null);
}

/** Enables the form's button. Whether the answers are right is only checked when it is pressed. */
export function hasRequiredAnswers(fields: DynamicFormField[], answers: Answers): boolean {
  return fields.every(({ name, validation }) => !validation?.required || !isEmpty(answers[name]));
}

const isEmpty = (answer: FieldValue | undefined) => answer === undefined || answer === null || answer === '';
