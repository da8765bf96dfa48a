import { useState } from 'react';

/** State that starts over when `record` changes. */
export function useStateOf<Value>(record: object | undefined, initial: Value) {
  const [held, setHeld] = useState({ record, value: initial });
  const setValue = (value: Value) => setHeld({ record, value });
  return [held.record === record ? held.value : initial, setValue] as const;
}
