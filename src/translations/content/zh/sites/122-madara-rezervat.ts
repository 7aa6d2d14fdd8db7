import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '马达拉骑士浮雕周围有整整一个世界，赶路的人都错过了。岩壁下是大洞穴，色雷斯人在那里敬拜水泽仙女；四周看得出罗马庄园、异教神庙、教堂和隐士的小室。沿陡陡的石阶爬上高原，上面有要塞的墙，一眼望到普利斯卡。洞里音响极好，有时开音乐会。',
    admission: '凭马达拉骑士门票',
  },
  content: {
    heroSubtitle: '人人都来祈祷的岩壁',
    fullDescription:
      '大多数人拍完马达拉骑士就走。你留下。走几分钟就是大洞穴，色雷斯人在那里找过仙女，罗马人在附近有过庄园，保加利亚人向天神献过祭。后来修士来了，凿出一间间小室。',
  },
};
