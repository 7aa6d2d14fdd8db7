import type { IconName } from '@/data/icons';

export type OnboardingBullet = { icon: IconName; text: string };

export type OnboardingStep = { image: string; title: string; subtitle: string; bullets: OnboardingBullet[] };

export const ONBOARDING_STEPS: OnboardingStep[] = [
  {
    image: 'assets/images/ikons/ikona 100 NTO.webp',
    title: 'Посети обект',
    subtitle:
      'Открий 219 български — национални, природни и туристически обекта из цяла България. Отиди на място и направи GPS чекин.',
    bullets: [
      { icon: 'gps-fixed', text: 'GPS чекин — докажи, че си бил там' },
      { icon: 'verified', text: 'Уникален печат за всеки обект' },
      { icon: 'star', text: 'Спечели точки опит и качи ниво' },
    ],
  },
  {
    image: 'assets/images/ikons/geroj.webp',
    title: 'Отключи герои и истории',
    subtitle: 'Посещенията отключват исторически герои, карти, артефакти и легенди.',
    bullets: [
      { icon: 'person', text: '24 исторически личности с биографии' },
      { icon: 'record-voice-over', text: 'Аудио нарация и видеа' },
      { icon: 'music-note', text: 'Музика и поезия от епохата' },
    ],
  },
  {
    image: 'assets/images/ikons/misii.webp',
    title: 'Завърши мисии',
    subtitle: 'Следвай 12 тематични маршрута като „Априлското въстание" или „Пътят на Левски".',
    bullets: [
      { icon: 'route', text: 'Бронзов, сребърен и златен медал' },
      { icon: 'military-tech', text: 'Уникални награди при завършване' },
      { icon: 'view-in-ar', text: 'Виж исторически сцени и артефакти през камерата си' },
    ],
  },
  {
    image: 'assets/images/ikons/mitove.webp',
    title: 'Митове и колекции',
    subtitle: 'Събирай колекционерски карти, 3D артефакти, значки и открий българските митове и легенди.',
    bullets: [
      { icon: 'style', text: 'Карти на героите от всяка епоха' },
      { icon: 'workspace-premium', text: 'Значки за постижения' },
      { icon: 'auto-fix-high', text: 'Чудовища, магически предмети и мистични места' },
    ],
  },
  {
    image: 'assets/images/ikons/znachki.webp',
    title: 'Бъди първи!',
    subtitle:
      'Съревновавай се с други пътешественици, качвай ниво и покажи на всички колко знаеш за България.',
    bullets: [
      { icon: 'emoji-events', text: 'Месечна класация с награди' },
      { icon: 'smart-toy', text: 'AI Гид — питай за всяко място' },
      { icon: 'share', text: 'Споделяй постиженията си' },
    ],
  },
];
