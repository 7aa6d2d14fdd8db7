import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  stages: [
    { title: '奥博里什特——秘密集会' },
    { title: '科普里夫什蒂察——开端', subtitle: '1876年4月20日' },
    { subtitle: '第四革命区' },
    { subtitle: '起义的旗帜' },
    {},
    {},
    {},
    {},
    {},
    { title: '圣内代利亚教堂' },
    {},
    {},
    {},
    {},
    {},
  ],
};
