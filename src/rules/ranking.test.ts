import { daysLeftInMonth } from './ranking';

test.each([
  ['2027-01-01', 30],
  ['2027-01-31', 0],
  ['2028-02-28', 1],
  ['2027-12-24', 7],
])('on %s the month has %i days left', (day, left) => {
  expect(daysLeftInMonth(new Date(`${day}T12:00`))).toBe(left);
});
