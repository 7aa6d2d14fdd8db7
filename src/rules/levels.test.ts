import { getLevelForXP, getXPToNextLevel } from './levels';

test.each([
  [-5, 1, { current: -5, needed: 300 }],
  [0, 1, { current: 0, needed: 300, percent: 0 }],
  [299, 1, { current: 299, needed: 300, percent: 100 }],
  [300, 2, { current: 0, needed: 700, percent: 0 }],
  [1500, 3, { current: 500, needed: 2000, percent: 25 }],
  [49999, 8, { percent: 100 }],
  [60000, 9, { current: 60000, needed: 60000, percent: 100 }],
])('%i XP is level %i', (xp, level, progress) => {
  expect(getLevelForXP(xp).level).toBe(level);
  expect(getXPToNextLevel(xp)).toMatchObject(progress);
});

test('NaN counts as level 1', () => expect(getLevelForXP(NaN).level).toBe(1));
