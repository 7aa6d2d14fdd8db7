import type { NamesOf } from '../names';

export const messages: NamesOf<'messages'> = {
  shop: {
    tooPoor: 'Nu ai destule puncte.',
    noCard: 'Cartonașul nu a fost găsit.',
    notForSale: 'Cartonașul acesta nu poate fi cumpărat.',
    cardOwned: 'Ai deja cartonașul acesta.',
    allOwned: 'Ai deja toate cartonașele de această raritate.',
    onlyOnTheSpot: 'Obiectivul acesta trebuie vizitat la fața locului.',
    stampOwned: 'Ai deja ștampila aceasta digitală.',
    visited: 'Ai vizitat deja obiectivul la fața locului.',
    noStampsLeft: 'Ai atins limita de 2 ștampile digitale pe luna aceasta.',
    noBooster: 'Boosterul nu a fost găsit',
    boosterActive: 'Ai deja un booster activ',
    tooPoorForBooster: 'Nu ai destule puncte',
    noReward: 'Recompensa nu a fost găsită.',
    rewardOwned: 'Ai deja recompensa aceasta.',
  },
  transfer: {
    signIn: 'Trebuie să intri în cont.',
    least: 'Poți trimite cel puțin 50 de puncte.',
    most: 'Poți trimite cel mult 5000 de puncte.',
    toOneself: 'Nu îți poți trimite puncte ție.',
    nobody: 'Jucătorul nu a fost găsit.',
    limit: 'Ai ajuns la limita de 10 trimiteri pe zi.',
    failed: 'Punctele nu au putut fi trimise.',
  },
  gains: {
    bonus: 'Bonus',
    group: 'Grup',
    dailyChallenge: 'Provocarea zilei',
    visit: 'Obiectiv vizitat',
  },
  onboarding: [
    {
      title: 'Vizitează un obiectiv',
      subtitle:
        'Descoperă 219 obiective naționale, naturale și turistice din toată Bulgaria. Mergi acolo și înregistrează vizita prin GPS.',
      bullets: [
        { text: 'Înregistrare prin GPS: dovada că ai fost acolo' },
        { text: 'O ștampilă unică pentru fiecare obiectiv' },
        { text: 'Câștigă puncte de experiență și urcă de nivel' },
      ],
    },
    {
      title: 'Deblochează eroi și povești',
      subtitle: 'Vizitele deblochează eroi ai istoriei, cartonașe, artefacte și legende.',
      bullets: [
        { text: '24 de personalități istorice cu biografii' },
        { text: 'Povestiri audio și filme' },
        { text: 'Muzică și poezie din epocă' },
      ],
    },
    {
      title: 'Încheie misiuni',
      subtitle: 'Urmează 12 trasee tematice, precum „Răscoala din Aprilie” sau „Drumul lui Levski”.',
      bullets: [
        { text: 'Medalii de bronz, argint și aur' },
        { text: 'Recompense unice la final' },
        { text: 'Vezi scene istorice și artefacte prin camera ta' },
      ],
    },
    {
      title: 'Mituri și colecții',
      subtitle:
        'Adună cartonașe de colecție, artefacte 3D și insigne și descoperă miturile și legendele bulgărești.',
      bullets: [
        { text: 'Cartonașe cu eroi din fiecare epocă' },
        { text: 'Insigne pentru reușite' },
        { text: 'Monștri, obiecte magice și locuri mistice' },
      ],
    },
    {
      title: 'Fii pe primul loc!',
      subtitle: 'Întrece-te cu alți călători, urcă de nivel și arată-le tuturor cât știi despre Bulgaria.',
      bullets: [
        { text: 'Clasament lunar cu premii' },
        { text: 'Ghid AI: întreabă despre orice loc' },
        { text: 'Distribuie-ți reușitele' },
      ],
    },
  ],
};
