import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '克鲁舒纳瀑布的水是青绿色的，因为它流过钙华——一种软石头，是水自己几百年堆出来的。最大的一级落差约二十米，下面排着几十个浅水池，像巨人的台阶。木桥和小路从四面绕着瀑布走。上面的岩壁里从前住过隐修士，他们的小室还看得见。',
    workingHours: '全年开放（夏季 08:00–18:00）',
    admission: '公园入口收费',
    tips: '禁止下水，钙华很脆。五六月水最大；小路滑，穿防滑的鞋。',
  },
  content: {
    heroSubtitle: '湿脚巨人的台阶',
    fullDescription:
      '克鲁舒纳的水不挖石头，它砌石头。钙华每年长一毫米，青绿的水池越来越圆。木栈道带你从一级瀑布走到下一级。扶好栏杆，别踩台阶。它们还在施工。',
  },
};
