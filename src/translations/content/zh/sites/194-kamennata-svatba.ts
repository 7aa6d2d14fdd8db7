import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '粉红和白色的石像立在齐姆泽伦附近的山坡上，像一支唱到一半停下来的送亲队伍。这是沉积在古海底下的火山凝灰岩，由风雨雕成。传说要短些：一个小伙子，一位美丽的新娘，风掀起她的盖头，公公嫉妒起儿子来。上天发怒，把所有人都变成了石头。新娘身边有个水洼，据说是她的眼泪。',
    workingHours: '全年开放',
    admission: '免费',
    tips: '在克尔贾利以东约 5 公里，小路很短。日落前石头几乎变红，这时照片自己就会拍好。',
  },
  content: {
    heroSubtitle: '婚礼在这里停在舞步中间',
    fullDescription:
      '戴面纱的新娘、公公、证婚人和一长串客人，等在齐姆泽伦附近的山坡上，没有一个坐下。石头婚礼在暑热里是粉红的，傍晚几乎是红的。找找新娘，她面前积着一个水洼。据说是眼泪，地质学家说是石坑。不管是哪样，都没那么快干。',
    history: [
      {
        title: '海和火山灰',
        year: '约 4000 万年前',
        text: '火山把灰撒进水里，灰像面团一样塌实下去。后来海走了，也没收拾一下。',
      },
      {
        title: '盖头',
        year: '传说',
        text: '风掀起盖头，公公一时嫉妒起自己的儿子。上天把所有人都变成了石头，只留下新郎。他求上天，让他也变成石头，站在她身边。',
      },
      {
        title: '风是雕塑家',
        year: '到现在还是',
        text: '每年冬天，冰都从裙子上掰下几颗沙粒。喜宴在变，只是变得慢，也没人走。',
      },
    ],
    relatedPeople: [{ name: '新娘', role: '石头女主角', connection: '摄影师喜欢她，她却望着旁边。' }],
    nearbySites: [
      { name: '新娘的水洼', distance: '0 米', description: '先用眼睛试，再用手指' },
      { name: '石像上头的平台', distance: '200 米', description: '从上面看，客人们更不知道怎么办了' },
    ],
    nearbyAttractions: [
      { distance: '2.5 公里', description: '在田底下找到的修道院' },
      { distance: '3 公里', description: '水晶和金耳环' },
      { distance: '11 公里', description: '有风景的岩石城' },
    ],
    restaurants: [
      { name: '“蛋糕变硬了”小饭馆', distance: '4 公里', description: '喜宴汤' },
      { name: '“证婚人还没付账”餐厅', description: '过节吃的羊肉' },
      { name: '“一块糖，一块凝灰岩”咖啡馆', description: '别弄混了' },
      { name: '“新郎再等等”旅馆', description: '阳台对着山丘的房间' },
    ],
    mission: {
      title: '任务：迟到的喜客',
      description: '轻点进来。到现在还没人说“我愿意”。',
      tasks: [
        { text: '找到新娘，不许问人' },
        { text: '拍下石头变成的送亲队伍' },
        { text: '找个空位站好，一动不动，等人给你拍照' },
        {
          text: '说说是什么掀起了盖头',
          quizQuestion: '传说里，是什么掀起了新娘的盖头？',
          quizAnswer: '大风',
          quizHint: '它也吹得动树叶。',
        },
      ],
      reward: { badge: '石头证婚人', title: '没带礼物的客人' },
    },
    funFact:
      '这岩石是火山灰，在古海底下变硬的。它满是小孔，一块拿在手里轻得叫人吃惊；里面有铁，所以透着粉红。',
    quiz: { answers: ['暴雨', '', '好奇的客人', '生气的神父'] },
  },
  gallery: [
    { caption: '黎明时，齐姆泽伦附近的石头婚礼' },
    { caption: '傍晚，婚礼的客人脸红了' },
    { caption: '新娘的打扮——人们想象，她就穿成这样' },
  ],
};
