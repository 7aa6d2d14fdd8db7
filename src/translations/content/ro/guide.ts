import type { GuideTexts } from '../language';

export const texts: GuideTexts = {
  name: 'Bătrânul călător',
  words: {
    nearby: 'aproape',
    route: 'traseu',
    legend: 'legendă',
    mission: 'misiune',
    progress: 'progres',
    secret: 'taină',
    more: 'încă una',
    go: 'la drum',
  },
  greetings: {
    morning: [
      '🌅 Bună dimineața, călătorule…\n\nRăsare soarele peste Bulgaria.\nȘi odată cu el, povești noi care așteaptă să fie descoperite.',
      '☀️ Bună dimineața!\n\nUndeva în țara asta, chiar acum, niște ziduri vechi păzesc taine.\nMergem să le găsim?',
      '🌄 O nouă dimineață, un nou drum…\n\nBulgaria nu doarme: așteaptă călători ca tine.',
    ],
    afternoon: [
      '🌍 Bună ziua, călătorule…\n\nBulgaria nu e doar un loc.\nE o poveste care așteaptă să fie descoperită.',
      '⛰️ Bună ziua!\n\nE ora perfectă pentru o plimbare prin secole.\nAici fiecare potecă ascunde câte o legendă.',
      '🏛️ Bună ziua!\n\nTimpul trece, dar pietrele țin minte.\nVrei să auzi ce povestesc?',
    ],
    evening: [
      '🌅 Bună seara, călătorule…\n\nSe lasă seara, dar istoria nu doarme.\nDimpotrivă: cele mai bune povești se spun seara.',
      '🌙 Bună seara!\n\nCând apune soarele, cetățile prind viață.\nIar legendele… devin mai adevărate.',
      '✨ Plimbările de seară printre pietre vechi au magia lor.\n\nUmbrele dansează pe ziduri, iar vântul șoptește nume de demult.',
    ],
    night: [
      '🌙 Bună seara, călătorule de noapte…\n\nLuna luminează potecile vechi.\nNoaptea păzește taine pe care ziua nu le arată.',
      '🔮 E liniște…\n\nÎn astfel de nopți, samodivele dansează în poieni.\nIar spiritele eroilor veghează asupra pământului.',
      '🌌 Noaptea e a legendelor…\n\nUndeva în întuneric stau cetăți care au văzut mii de nopți ca asta.',
    ],
  },
  closings: {
    excited: ['⚔️ Înainte, călătorule!', '🔥 Să vedem ce ne așteaptă!'],
    calm: ['🌄 Fiecare pas e o descoperire.', '📜 Istoria ne așteaptă.'],
    mystical: ['🔮 Unele locuri păstrează taine…', '🌙 Auzi șoapta secolelor?'],
    proud: ['🏅 Sunt mândru de tine, călătorule!', '⭐ Devii o adevărată legendă!'],
  },
  greeting: {
    self: 'Eu sunt **bătrânul călător** —\nși voi merge cu tine printre legende, vârfuri și locuri uitate.',
    choices:
      '**Azi tu alegi:**\n⚔️ Pornești pe urmele istoriei\n🌲 Evadezi în natură\n🧭 Deblochezi un traseu nou\n🏆 Avansezi în propria legendă',
    commands:
      '🧭 **Spune-mi cum vrei să călătorești:**\n👉 **„aproape”** — cele mai apropiate obiective\n👉 **„traseu”** — un plan perfect pentru azi\n👉 **„legendă”** — îți spun o poveste\n👉 **„misiune”** — îți dau o provocare',
    arriving: '📍 **Ai ajuns: {name}!**\nDeblocăm povestea acestui loc?',
    approaching: '👀 Văd că ești foarte aproape: **{name}**…\nLocul acesta ascunde ceva interesant.',
    city: '📍 Văd unde ești: **{city}**…\nLocul acesta are ce să-ți arate.',
    dailyDone: '🏆 **Provocarea zilei e gata!** Ia-ți bonusul!',
    dailyOneLeft: '🎯 **Încă 1 obiectiv** până la bonusul zilei! Mai e puțin!',
    visited: '📍 {count}/{total} obiective vizitate',
    secret:
      '🧿 …dar îți spun un lucru:\n\n_Prin apropiere e un loc pe lângă care cei mai mulți trec fără să-l vadă.\nȘi tocmai acolo încep poveștile adevărate._\n\nSpune **„taină”** dacă vrei să-l găsești.',
    legend:
      '🧿 _Prin apropiere e ceva despre care puțini știu.\nSă-ți povestesc?_\n\nSpune **„legendă”** ca să auzi.',
  },
  mission: {
    claimed: '✅ Misiunea zilei e gata! Mâine te așteaptă una nouă.',
    done: '🏆 **MISIUNE ÎNDEPLINITĂ!**\nIa-ți bonusul de **+50 XP**!',
    title: '🎯 **MISIUNEA DE AZI:**',
    inCity:
      'Vizitează {count} obiectiv prin apropiere (**{city}**)|Vizitează {count} obiective prin apropiere (**{city}**)',
    today: 'Vizitează azi {count} obiectiv|Vizitează azi {count} obiective',
    prize: '🏆 Recompensă: **+50 XP**',
  },
  progress: {
    level: '⭐ **Nivelul {level}: {title}**',
    topLevel: '🏆 Nivel maxim!',
    visited: '📍 **Obiective vizitate:** {visited}/{total} ({percent}%)',
    today: '🎯 **Azi:** {count}/{target} vizite',
    bonusClaimed: '✅ Ai luat bonusul zilei!',
    bonusReady: '💰 Bonusul zilei te așteaptă!',
    nextLevel: '🚀 Încă **{xp} XP** până la nivelul **{level}**!',
    milestone:
      '🏅 Încă **{count}** obiectiv până la **{milestone}**!|🏅 Încă **{count}** obiective până la **{milestone}**!',
  },
  daily: {
    claimed: '✅ **Provocarea zilei e gata!**\nAi luat bonusul de 50 XP. Mâine te așteaptă o nouă provocare!',
    done: '🏆 **Provocarea e gata!**\nAtinge „Ia bonusul” ca să primești **+50 XP**!',
    title: '🎯 **Provocarea zilei**',
    target: 'Vizitează azi **{count}** obiective.',
    left: 'A mai rămas: **{count}** obiectiv|Au mai rămas: **{count}** obiective',
    prize: 'Recompensă: **+50 XP** 💰',
  },
  story: {
    legend: '✨ LEGENDĂ',
    folkTale: '📖 BASM POPULAR',
    belief: '🔮 CREDINȚĂ POPULARĂ',
    creature: '🐉 FĂPTURĂ MITICĂ',
    more: '👉 Spune **„încă una”** pentru altă legendă',
    lost: 'Fiecare loc din Bulgaria ascunde o poveste. Călătorește mai departe și le vei găsi.',
    go: '👉 Spune **„la drum”** și îți arăt calea',
  },
  chips: {
    approach: '📍 {name} ({metres} m)',
    myth: '✨ Spune-mi o legendă',
    daily: '🎯 Azi: {visits}/{target}',
    claim: '🏆 Ia bonusul!',
    progress: '📊 Progresul meu',
    story: '📜 Spune-mi o poveste',
    planner: '🧭 Planifică o excursie',
  },
  asks: {
    about: 'Povestește-mi despre {name}',
    nearby: 'Ce e prin apropiere?',
    route: 'Traseu pentru azi',
  },
  suggestion: {
    headline: '📍 Văd că ești aproape: **{city}**…',
    moods: {
      Пловдив: 'Orașul colinelor: 8.000 de ani de istorie sub pașii tăi.',
      Варна: 'Capitala mării, unde istoria întâlnește valurile.',
      Бургас: 'Țărmul Mării Negre păstrează urme de milenii.',
      'Велико Търново': 'Vechea capitală, ale cărei ziduri își amintesc încă de țari.',
    },
    anywhere: 'Locul acesta are ce să-ți arate.',
    intro: '**Iată ce te așteaptă azi:**',
    commands:
      '🧭 **Spune-mi cum vrei să călătorești:**\n👉 **„traseu”** — îți fac un plan perfect\n👉 **„legendă”** — îți spun o poveste\n👉 **„misiune”** — îți dau o provocare',
  },
  venues: {
    eat: '🍽️ Iată unde poți mânca prin apropiere:',
    sleep: '🛏️ Iată unde poți înnopta prin apropiere:',
    none: 'Deocamdată nu avem parteneri aproape de tine, dar vor apărea în curând!',
  },
  help: '🧭 Te pot ajuta cu:\n\n👉 **„aproape”** — cele mai apropiate obiective\n👉 **„traseu”** — un plan pentru azi\n👉 **„legendă”** — îți spun o poveste\n👉 **„progres”** — cât ai străbătut',
  hero: {
    unknown: 'Îmi pare rău, nu am informații despre acest erou.',
    achievements: '⚔️ Iată ce trebuie să știi despre mine:',
    quote: '📝 Ține minte vorbele mele:',
    battles: '⚔️ Despre bătălii și victorii:',
    hello: 'Salut, călătorule! Eu sunt {name}.',
    ask: '💡 Mă poți întreba despre:\n• Viața și faptele mele\n• Momente importante din istorie\n• Citatele și învățăturile mele',
  },
  topics: [
    {
      answer:
        'Deschide pagina obiectivului când ești la mai puțin de 200 de metri de el și atinge butonul de vizită. Primești puncte și, după loc, o ștampilă, o carte sau un erou.',
    },
    {
      answer:
        'Punctele vin din vizite, misiuni, întrebări și insigne. Cu ele crești de la Turist la Legendă. Cel mai mult câștigi când termini toate obiectivele unui oraș.',
    },
    {
      answer:
        'Vizitele se înregistrează și fără rețea: telefonul le păstrează și le trimite de îndată ce se conectează. Hărțile și drumurile au nevoie de semnal, așa că uită-te la ele înainte să pleci la munte.',
    },
    {
      answer:
        'La nevoie, sună la 112. E gratuit și e un singur număr pentru medici, poliție, pompieri și salvamont. Spune unde ești: harta telefonului îți arată coordonatele.',
    },
    {
      answer:
        'De la 1 ianuarie 2026, în Bulgaria se plătește în euro. Pentru muzee mici, mănăstiri și cabane de munte ia și ceva numerar.',
    },
    {
      answer:
        'Nu am prognoza și nu vreau să ghicesc. Uită-te la ea dimineața și pornește devreme: la munte furtunile vin mai ales după-amiaza.',
    },
    {
      answer:
        'În mănăstiri și biserici acoperă-ți umerii și genunchii. Pentru cetăți și peșteri ia încălțăminte solidă, iar în peșteri și o haină: înăuntru e răcoare chiar și în august.',
    },
  ],
};
