import { fitTime, isOpen } from './timeLimits';

const at = (hour: number, minute: number, second = 0) => new Date(2027, 0, 1, hour, minute, second);

test.each([
  ['a time on a step stays', at(14, 30), { minuteStep: 30 }, at(14, 30)],
  ['one between two steps moves to the later', at(23, 31, 20), { minuteStep: 30 }, new Date(2027, 0, 2)],
  [
    'one before the earliest becomes it',
    at(9, 0),
    { minimumDate: at(11, 0, 45), minuteStep: 30 },
    at(11, 0, 45),
  ],
  ['one after the latest becomes it', at(18, 0), { maximumDate: at(17, 15) }, at(17, 15)],
])('%s', (_case, wished, limits, picked) => {
  expect(fitTime(wished, limits)).toEqual(picked);
});

test('an hour or minute is open while a part of it lies within the limits', () => {
  const limits = { minimumDate: at(11, 30, 45), maximumDate: at(17, 0) };
  const hours = [10, 11, 17, 18].filter((hour) => isOpen(at(hour, 0), 'hour', limits));
  const minutes = [29, 30, 31].filter((minute) => isOpen(at(11, minute), 'minute', limits));
  expect([hours, minutes]).toEqual([
    [11, 17],
    [30, 31],
  ]);
});
