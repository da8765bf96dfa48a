import { useState } from 'react';
import { TextInput } from 'react-native';
import { act, create } from 'react-test-renderer';
import { NumberInput } from '@/features/bills/components/purchase/NumberInput';

const validator = { min_length: 10, max_length: 12, min_amount: 5, max_amount: 50 };

function Field() {
  const [number, setNumber] = useState('0123456785');
  return <NumberInput label="Number" number={number} onChange={setNumber} code="6" validator={validator} />;
}

test.each([0, 4, 10])('a number typed at place %i of the proposed one replaces it', async (place) => {
  let page!: ReturnType<typeof create>;
  await act(async () => {
    page = create(<Field />);
  });
  const field = () => page.root.findByType(TextInput).props;
  let cursor = place;
  for (const key of '198765432') {
    const { onChangeText, onSelectionChange, ...before } = field();
    const text = before.value.slice(0, cursor) + key + before.value.slice(cursor);
    // Phones report the text and then the cursor's place, and React draws only after both.
    await act(async () => {
      onChangeText(text);
      onSelectionChange?.();
    });
    const { value, selection } = field();
    // Without a selection, phones keep the cursor's distance from the end.
    cursor = selection?.start ?? Math.max(0, value.length - (text.length - cursor - 1));
  }
  expect(field().value).toBe('0198765432');
  await act(async () => page.unmount());
});
