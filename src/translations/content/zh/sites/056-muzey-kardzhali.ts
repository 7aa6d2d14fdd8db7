import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '克尔贾利博物馆的楼原本要做伊斯兰经学院，看着像东方故事里的宫殿。一楼是佩尔佩里孔和塔图尔的出土文物，二楼是东罗多彼山脉的水晶、玛瑙和化石，三楼是民族服装、婚礼首饰和铜锅。院子里有石墓碑和荫凉。一座山里能住着多么不同的人，没几家博物馆讲得这么清楚。',
    workingHours: '09:00–17:00（周二至周日）',
    admission: '4 列弗（2 欧元）',
  },
  content: {
    heroSubtitle: '到底没当成学校的宫殿',
    fullDescription:
      '克尔贾利博物馆有拱廊有塔楼，好像随时会走出一位宰相。它是为经学院盖的，铃却从没响过。住在里面的不是学生，是水晶、面具、金首饰和附近岩石城里的陶器。从下往上看，和山长的方向一样。',
  },
};
