/** For steps that must run one after another, such as reading a record and writing it changed. */
export function makeQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(step: () => Promise<Result>): Promise<Result> => {
    const run = last.then(step, step);
    last = run;
    return run;
  };
}
