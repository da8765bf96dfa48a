import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { type Page, pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { CustomText } from './CustomText';
import { PagedList } from './PagedList';

const page = (records: string[]): Page<string> => ({
  status: 'OK',
  data: { records, limit: 2, total: 3 },
});
const [ab, c] = [page(['a', 'b']), page(['c'])];
const nothing: Page<string> = { status: 'OK', data: null };
const lost = new Error('Network Error');

const replies: (Page<string> | Error)[] = [];
const asked: number[] = [];

function Letters() {
  const query = usePagedQuery(pagedQueryOptions({ queryKey: ['letters'], request }));
  return (
    <PagedList
      query={query}
      keyExtractor={String}
      header={<CustomText>Letters: </CustomText>}
      renderItem={({ item }) => <CustomText>{item}</CustomText>}
      empty={<CustomText>none</CustomText>}
      errorText="Failed."
      retryText="Retry"
    />
  );
}

async function request(number: number): Promise<Page<string>> {
  asked.push(number);
  const reply = replies.shift();
  if (!reply || reply instanceof Error) throw reply;
  return reply;
}

type Case = {
  replies: (Page<string> | Error)[];
  /** What is shown first, and after each press. */
  shows: string[];
  press?: string[];
  asksFor: number[];
};

test.each<[string, Case]>([
  ['loads page by page', { replies: [ab, c], shows: ['abc'], asksFor: [1, 2] }],
  ['ends with a page without data', { replies: [ab, nothing], shows: ['ab'], asksFor: [1, 2] }],
  ['says that there is nothing', { replies: [nothing], shows: ['none'], asksFor: [1] }],
  [
    'asks for a lost first page again',
    {
      replies: [lost, ab, c],
      shows: ['Failed.Retry', 'abc'],
      press: ['Retry'],
      asksFor: [1, 1, 2],
    },
  ],
  [
    'keeps its rows when a later page is lost',
    {
      replies: [ab, lost, c],
      shows: ['abFailed.Retry', 'abc'],
      press: ['Retry'],
      asksFor: [1, 2, 2],
    },
  ],
  [
    'keeps its rows when a refresh is lost',
    {
      replies: [ab, c, ab, lost, ab, nothing],
      shows: ['abc', 'Failed.Retryabc', 'ab'],
      press: ['Refresh', 'Retry'],
      asksFor: [1, 2, 1, 2, 1, 2],
    },
  ],
])('a list %s', async (_, { replies: coming, shows, press = [], asksFor }) => {
  replies.push(...coming);
  asked.length = 0;
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: 0 } } });
  const { container } = render(<Letters />, {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  for (const [index, rows] of shows.entries()) {
    if (index > 0) fireEvent.click(screen.getByRole('button', { name: press[index - 1] }));
    await waitFor(() => expect(container.textContent).toBe(`Letters: ${rows}`));
  }
  expect(asked).toEqual(asksFor);
});
