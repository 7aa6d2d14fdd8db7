import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: '头衔"反叛者"',
  stages: [
    { subtitle: '赫里斯托·波特夫，1848年' },
    {},
    {},
    { title: '科普里夫什蒂察——开端' },
    {},
    {},
    { subtitle: '1876年6月1日' },
    {},
  ],
};
