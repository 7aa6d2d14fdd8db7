import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Aleko Konstantinov s-a născut în 1863, la Sviștov, într-o casă bogată de deasupra Dunării. Singur își spunea Norocosul, deși curând a rămas fără părinți, fără bani și adesea fără slujbă.\n\nA fost un avocat care nu știa să ceară mult și un judecător dat afară de două ori pentru că era cinstit. În schimb, îi plăcea să călătorească. A văzut expozițiile de la Paris, de la Praga și de la Chicago, iar din America a adus cel mai vesel jurnal de călătorie bulgăresc. Într-un tren, printre desagi cu ulei de trandafiri, s-a ivit și Bai Ganio. Râdem de el din toată inima, apoi ne uităm puțin în oglindă.\n\nAleko a inventat și cea mai frumoasă duminică din lume.\n\nÎn august 1895 i-a chemat prin ziar pe toți cei care vor să urce pe Cerni Vrăh. Aștepta câțiva ciudați, și au venit trei sute de oameni. Așa a început drumeția în Bulgaria.\n\nÎn mai 1897, pe drumul de lângă Peștera, l-a ajuns un glonț menit altcuiva. La Sviștov îi păstrează inima. Iar de fiecare dată când îți legi șireturile și o iei la deal, Norocosul merge cu puțin înaintea ta.',
};
