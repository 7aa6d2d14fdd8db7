import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '瓦尔纳人每天路过一些六层楼高的墙，那是奥德索斯的公共浴场留下的。它建于 2 世纪末，在整个罗马帝国也数得上最大的几座公共浴场。更衣室、热水池和冷水池还认得出来，地板下是炉子和走热气的管道。人们在这里洗澡、争论、谈买卖、说闲话。',
    workingHours: '10:00–17:00（周二至周日）',
    admission: '5 列弗（2.50 欧元）',
  },
  content: {
    heroSubtitle: '习惯了泡沫和闲话的老墙',
    fullDescription:
      '进门，放下衣服，穿过凉厅，再穿过热厅，最后跳进冷水。十八个世纪前，奥德索斯人就这样洗澡，谁也不急着回家，因为家里没有浴室。楼里还立着巨大的墙，可最聪明的部分在低处：热气就从那些炉子出发。',
  },
};
