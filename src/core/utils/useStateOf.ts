import { useState } from 'react';

/**
 * State that starts over when one of `subjects` changes. `start` gets the value so far. To start over a whole
 * component, give it a `key`.
 */
export function useStateOf<Value>(subjects: readonly unknown[], start: (former?: Value) => Value) {
  const [state, setState] = useState(() => ({ subjects, value: start() }));
  let { value } = state;
  if (subjects.some((subject, index) => subject !== state.subjects[index])) {
    value = start(value);
    setState({ subjects, value });
  }
  return [value, (next: Value) => setState({ subjects, value: next })] as const;
}
