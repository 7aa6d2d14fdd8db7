/** The stamps around the logo in the celebration of all sites. */
export const VICTORY_STAMPS: readonly string[] = [
  'assets/images/nto/НТО 141 Исторически музей – Карлово/печат.webp',
  'assets/images/nto/НТО 98 Христо Ботев национален музей/печат.webp',
  'assets/images/nto/НТО 95 Къща музей „Иван Вазов" – Сопот/печат.webp',
  'assets/images/nto/НТО 144 Исторически музей – Панагюрище/печат.webp',
  'assets/images/nto/НТО 143 АИР Копривщица – музеен резерват/печат.webp',
  'assets/images/nto/НТО 94 Исторически музей – Перущица/печат.webp',
  'assets/images/nto/НТО 146 Мемориал Априлци и Антонивановци/антонивановци печат.webp',
  'assets/images/nto/НТО 127 Храм-паметник „Рождество Христово" – Шипка/печат.webp',
  'assets/images/nto/НТО 25 Крепост Царевец Велико Търново/печат.webp',
  'assets/images/nto/НТО 133 Сградата на Учредителното събрание/печат.webp',
  'assets/images/nto/НТО 122 Археологически резерват Мадара/печат.webp',
  'assets/images/nto/НТО 145 Връх Тодорка/печат.webp',
  'assets/images/nto/НТО 64 ролски манастир/печат.webp',
  'assets/images/nto/НТО 123 Археологически резерват Плиска/печат.webp',
  'assets/images/nto/НТО 125 Археологически резерват Велики Преслав/печат.webp',
];
