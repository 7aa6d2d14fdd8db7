import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '在大贝洛沃上方，一道望得见罗多彼山脉的山梁上，立着一座 6 世纪教堂的砖拱。它原是座三殿的大巴西利卡，建于查士丁尼皇帝的年代，那时山谷里满是村庄和要塞。屋顶早就没了，拱还托着天空。知道它的人不多，所以它的安静保存得几乎和墙一样好。',
    workingHours: '全年开放',
    admission: '免费',
  },
  content: {
    heroSubtitle: '只托着天空的拱',
    fullDescription:
      '贝洛沃上方有座教堂，没有屋顶，没有门，也没有人群。剩下的是高高的砖拱，云、甲虫和偶尔一个好奇的路人从下面过。贝洛沃大教堂约有十五个世纪了，从不想法子讨谁喜欢。偏偏就是这样才动人。坐到草地上，你会听见火车从山下开过。',
  },
};
