import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vladimir Dimitrov pictează fetele din satele Kiustendilului ca pe niște sfinte, iar merele din spatele lor, ca pe niște aureole. Contemporanii îi zic simplu Maestrul. Trăiește sărac, își împarte banii și lasă sute de pânze în care roșul luminează și pe cer înnorat. Galeria păstrează cea mai mare colecție de tablouri ale lui, iar alături, lucrări ale altor artiști din ținut.',
    workingHours: '10:00–18:00 (mar–dum)',
    admission: '5 leve (2,50 €)',
    tips: 'Dă-te trei pași înapoi de pânzele mari, apoi apropie-te. Casa lui din satul Șișkovți e și ea muzeu, la vreo douăzeci de minute cu mașina.',
  },
  content: {
    heroSubtitle: 'Fete, mere și mult roșu',
    fullDescription:
      'Maestrul nu pictează țărănci, pictează regine care din întâmplare și-au pus șorț. După capetele lor luminează mere și flori, ca o aureolă de aur. Galeria din Kiustendil are cele mai multe pânze ale lui Vladimir Dimitrov, iar când intri în sală parcă ți-a aprins cineva o lampă de culoarea verii. Rămâi până găsești tabloul care îți va lipsi afară.',
    history: [
      {
        title: 'Băiatul cu cărbunele',
        text: 'Vladimir se naște în satul Froloș, într-o familie săracă. Muncește ce găsește, iar timpul liber și-l cheltuiește pe desenat. La Kiustendil i se vede harul și e ajutat să plece la învățătură la Sofia.',
      },
      {
        title: 'O poreclă mai tare decât numele',
        text: 'Învață la Școala de Desen, iar colegii îi spun Maestrul. Porecla se vrea o glumă, dar nimeni nu râde mult timp. Portretele lui vorbesc deja mai limpede decât el.',
      },
      {
        title: 'Un salariu din America',
        text: 'La Roma, Maestrul îl cunoaște pe tânărul american John Crane, care ani la rând îl plătește în fiecare lună și primește vreo două sute de pânze. Pictorul ar putea trăi ca un prinț. În loc de asta, trimite banii unor elevi săraci și se întoarce la țară.',
      },
      {
        title: 'Pictate în grădină',
        year: 'Anii 1930',
        text: 'La Șișkovți îi pozează fete, mame și secerători. Le pune chipurile atât de aproape, că nu mai rămâne loc pentru case și drumuri. Numai flori, fructe și ochi care te privesc drept.',
      },
      {
        title: 'Lumină blândă pentru roșu',
        text: 'Galeria care îi poartă numele primește clădirea ei cea mare în centrul Kiustendilului. Înăuntru, lumina e blândă, ca să nu se decoloreze roșul. Primăvara, aceeași culoare e și afară, în livezi.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vladimir Dimitrov – Maestrul',
        role: 'Pictor (1882–1960)',
        connection:
          'Trăiește și pictează în ținutul Kiustendilului, iar cea mai mare colecție de tablouri ale lui e în galerie.',
      },
      {
        name: 'Kiril Țonev',
        role: 'Pictor (1896–1961)',
        connection:
          'S-a născut la Kiustendil și are și el lucrări în galerie. Pictează așa, că și obiectele par duse pe gânduri.',
      },
    ],
    nearbySites: [
      { name: 'Sala cu fetele', distance: '0 m', description: 'Roșu, galben și multe priviri drepte' },
      { name: 'Sala pictorilor din ținut', description: 'Alte mâini, aceleași grădini' },
    ],
    nearbyAttractions: [
      { distance: '450 m', description: 'O scrisoare care salvează mii de oameni' },
      { distance: '950 m', description: 'Un oraș roman sub cupola unei moschei' },
      { name: 'Hisarlăk', distance: '2 km', description: 'Un parc în pădure, cu o cetate deasupra orașului' },
    ],
    restaurants: [
      { name: 'Restaurantul „Roșu pe roșu”', description: 'Ardei umpluți și supă de roșii' },
      { name: 'Birtul „Măr după ureche”', description: 'Mâncăruri din grădinile Kiustendilului' },
      { name: 'Cofetăria „Șorțul galben”', description: 'Prăjitură cu mere și scorțișoară' },
      { name: 'Hotel „Șevalet la fereastră”', distance: '350 m', description: 'Camere cu lumină de zi' },
    ],
    mission: {
      title: 'Misiune: aureolă din mere',
      description: 'Învață să privești ca Maestrul.',
      tasks: [
        { text: 'Găsește cel mai mare portret din sală și privește-l de departe și de aproape' },
        { text: 'Fotografiază clădirea galeriei pe dinafară' },
        { text: 'Găsește afară un copac sau o floare și stai așa încât să-ți fie aureolă' },
        {
          text: 'Răspunde: ce fruct e peste tot?',
          quizQuestion: 'Ce fructe sunt cel mai des în jurul fetelor din tablourile Maestrului?',
          quizAnswer: 'Mere',
          quizHint: 'Cu un astfel de fruct o adoarme vrăjitoarea pe Albă ca Zăpada.',
        },
      ],
      reward: { badge: 'Elevul Maestrului', title: 'Vânător de culori' },
    },
    funFact:
      'Vladimir Dimitrov – Maestrul trăiește ani la rând modest în satul Șișkovți și dăruiește tot ce are. Multe dintre chipurile din tablourile lui sunt ale unor fete adevărate de acolo.',
    quiz: { answers: ['Pepeni', 'Smochine', 'Portocale'] },
  },
  gallery: [
    { caption: 'Portretul unei fete în galeria Maestrului' },
    { caption: 'Pensulele și culorile cu care oamenii se fac icoane' },
    { caption: 'O casă de la țară ca la Șișkovți, printre flori și pomi' },
  ],
};
