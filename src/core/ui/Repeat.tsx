import { Fragment, type ReactNode } from 'react';

/** The same thing several times, such as the placeholder of a row. */
export function Repeat({ times, children }: { times: number; children: ReactNode }) {
  return Array.from({ length: times }, (_, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
    <Fragment key={index}>{children}</Fragment>
  ));
}
