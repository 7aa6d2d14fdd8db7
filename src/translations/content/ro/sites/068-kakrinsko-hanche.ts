import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La hanul cel mic de lângă Kăkrina, la sfârșitul lui decembrie 1872, jandarmii otomani îl prind pe Vasil Levski. Înnoptează aici pe drumul dinspre Loveci, iar în zori casa e înconjurată. Hanul e ridicat din nou pe vechile temelii, cu tavane joase și vatră, iar lângă el e un monument. Dacă a fost vreun trădător și cine a fost, istoricii se ceartă și azi.',
    admission: '3–4 leve / ghid 10 leve',
    tips: 'Oprește-te în prag și privește spre gard: pe acolo a încercat să scape. Kăkrina e la vreo 20 de minute cu mașina de Loveci; leag-o de Muzeul Levski.',
  },
  content: {
    heroSubtitle: 'Iarna în care s-a închis poarta',
    fullDescription:
      'O clădire mică, cu tavan jos, stă la marginea drumului, lângă satul Kăkrina. Într-o dimineață de iarnă din 1872, jandarmii o înconjoară și pentru Vasil Levski libertatea se termină la câțiva pași de ușă. Cine i-a vândut drumul se discută și azi, așa că intră fără să te grăbești să arăți un vinovat. Privește vatra, pragul jos și câmpul de afară. Vei simți cât de puțin i-a lipsit.',
  },
};
