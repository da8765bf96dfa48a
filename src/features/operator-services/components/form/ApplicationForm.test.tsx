import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { queryClient } from '@/core/api/queryClient';
import { store } from '@/core/store/store';
import { TextField } from '../fields/TextField';
import { ApplicationForm } from './ApplicationForm';

jest.mock('./useSubmission', () => ({ useSubmission: () => ({}) }));
jest.mock('../fields/TextField', () => {
  const actual = jest.requireActual('../fields/TextField');
  return { TextField: jest.fn(actual.TextField) };
});

test('typing redraws only the field that is typed in', () => {
  const fields = Array.from({ length: 60 }, (_, index) => ({
    name: `field${index}`,
    label: `Field ${index}`,
    type: 'text' as const,
    // So that the first letter also enables the button.
    validation: { required: index === 7 },
  }));
  render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <ApplicationForm
          draft={1}
          form={{ serviceId: 1, serviceName: 'Fibre', fields, termsConditionText: '' }}
        />
      </QueryClientProvider>
    </Provider>,
  );
  jest.mocked(TextField).mockClear();
  fireEvent.change(screen.getByLabelText('Field 7'), { target: { value: 'a' } });
  expect(screen.getByLabelText<HTMLInputElement>('Field 7').value).toBe('a');
  expect(jest.mocked(TextField).mock.calls.map(([{ field }]) => field.name)).toEqual(['field7']);
});
