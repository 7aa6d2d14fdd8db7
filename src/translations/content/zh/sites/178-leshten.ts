import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '列什滕是罗多彼的小村子，石板屋顶，望得见皮林山，人们为这片风景老远赶来。房子一座一座救了回来，如今接待客人。圣帕拉斯凯瓦教堂建于 19 世纪前半叶；稍远处是圆滚滚的泥屋，像是哪个孩子用一大堆黏土捏的。',
    workingHours: '全年开放',
    admission: '免费',
    tips: '车停在村口，街又窄又陡。沿同一条路走约 8 公里是科瓦切维察，值得拐过去。',
  },
  content: {
    heroSubtitle: '灯一盏一盏亮起来的村子',
    fullDescription:
      '在列什滕没什么可赶的：主街不停步五分钟走完，可你会停步。石板屋顶，木头大门，葡萄架，猫。上个世纪，人们下山进城，窗户一扇扇暗了。后来有人在第一座修好的房子里点了灯，另一个人在隔壁也点了，村子就决定留下来。',
  },
};
