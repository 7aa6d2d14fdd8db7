import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '佩什特拉城上方的圣佩特卡山丘上，佩里斯特拉又立了起来。这座 4–6 世纪的要塞，名字的意思是“母鸽”。它守过从色雷斯到罗多彼的路，也守过四周的粮食：这里挖出了放着大陶瓮的仓库。一部分城墙和塔楼已经修复，沿木栈道几乎能走完一整圈。夜里山丘亮着灯，城就在它下面睡着。',
    workingHours: '全年开放',
    admission: '最新票价见 peshtera.bg',
    tips: '从城里走上来约 15 分钟。傍晚来看风景，之前先去几公里外的白雪公主洞穴。',
  },
  content: {
    heroSubtitle: '屋顶上方的石头鸽子',
    fullDescription:
      '佩里斯特拉在整座佩什特拉城都看得见，大概它也在看着全城。要塞修复了一半，刚好够你爬上城墙，把另一半想出来。里面有放陶瓮的仓库、教堂和蓄水池。哪个孩子都能马上明白要塞守的是什么：先是人，然后是面包。',
  },
};
