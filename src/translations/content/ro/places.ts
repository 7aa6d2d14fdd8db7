import type { PlaceTexts } from '../language';

export const texts: PlaceTexts = {
  details: {
    'b1b2c3d4-0001-4000-8000-000000000001': {
      name_bg: 'Casa memorială Vasil Levski',
      description_bg:
        'Aceasta e casa în care s-a născut Vasil Levski, căruia oamenii îi spun Apostolul libertății. Aici, la Karlovo, vine pe lume pe 18 iulie 1837.',
      title: ['Apostolul', 'Libertății'],
      meet: 'Întâlnește-l pe Levski în AR!',
      ask: 'Întreabă-l pe Vasil Levski despre acest loc',
      stories: [
        {
          title: 'Nașterea Apostolului',
          content:
            'În vara anului 1837, în casa lui Ivan și a Ghinei Kuncev din Karlovo se naște Vasil. Tatăl vopsește găitane, iar mama ține casa și îi învață pe copii munca și vorba cinstită.\n\nTatăl moare devreme și familia sărăcește. Băiatul merge la unchiul său, învață să fie preot și devine călugăr cu numele Ignatie. Cântă atât de frumos, încât oamenii vin la biserică numai ca să-l audă.\n\nRasa nu-i ajunge însă unui om care vrea să-și vadă poporul liber. În 1862 diaconul pleacă la Belgrad, se înscrie în legiunea lui Rakovski și se întoarce cu un nume nou: Levski.',
          era: 'Renașterea (1837-1873)',
        },
        {
          content:
            'Levski înțelege că libertatea nu va veni din afară dacă oamenii dinăuntru nu sunt pregătiți. De aceea străbate orașe și sate sub nume false, întemeiază comitete secrete și le unește într-o singură organizație cu centrul la Loveci.\n\n„Dacă înving, înving pentru un popor întreg; dacă pierd, mă pierd doar pe mine.”',
          era: 'Renașterea (1869-1872)',
        },
      ],
      fun_facts_bg: [
        'Numele Levski vine de la „lăv”, leu în bulgară, și i l-au dat tovarășii lui din legiunea de la Belgrad.',
        'Levski poartă cu el un carnețel în care notează și cea mai mică cheltuială, iar carnețelul se păstrează și azi.',
        'În capela de lângă casă se păstrează o șuviță din părul Apostolului.',
      ],
      food: [{ name: 'Crama Părul Bătrân' }, { name: 'Restaurant Bulgaria' }],
      sights: ['Casa memorială Botev', 'Cascada Suciurum'],
      stamps: [{ name: 'Levski' }, { name: 'Botev' }, { name: 'Vazov' }],
    },
  },
  heroes: {
    levski: { quote: '„Dacă înving — înving pentru un popor întreg.\nDacă pierd — mă pierd doar pe mine.”' },
    botev: { quote: '„Cel ce cade-n luptă pentru libertate,\nacela nu moare…”' },
    vazov: { quote: '„Scumpă patrie, ce frumoasă ești!\nCe minunat ți-albăstrește cerul fără margini!”' },
  },
  ladder: [
    {
      description_bg: 'Primul pas spre cunoașterea Apostolului.',
      requirements_bg: [
        'Citește povestea scurtă',
        'Privește 3 fotografii',
        'Urmărește un scurt video (1 min)',
      ],
    },
    {
      name_bg: 'Exploratorul orașului Karlovo',
      description_bg: 'Începi să mergi pe urmele lui Levski.',
      requirements_bg: ['Privește obiectele AR', 'Răspunde la 2 întrebări', 'Privește harta orașului'],
    },
    {
      name_bg: 'Discipolul Apostolului',
      description_bg: 'Cunoști deja misiunea Apostolului.',
      requirements_bg: [
        'Rezolvă un quiz de istorie',
        'Găsește 3 lucruri ascunse',
        'Deblochează-l pe Levski în AR',
      ],
    },
    {
      description_bg: 'Spiritul libertății trăiește în tine.',
      requirements_bg: ['Parcurge drumul lui Levski pe hartă', 'Vizitează încă 2 obiective'],
    },
    {
      description_bg: 'Felicitări! Ai deblocat moștenirea Apostolului.',
      requirements_bg: ['Adună toate cunoștințele', 'Treci testul final', 'Pornește scena AR cu Levski'],
    },
  ],
  earning: [
    { text: 'Înregistrează vizita la fața locului' },
    { text: 'Citește o poveste' },
    { text: 'Privește fotografii' },
    { text: 'Urmărește un video' },
    { text: 'Răspunde la o întrebare' },
    { text: 'Scenă AR' },
    { text: 'Vizitează un obiectiv înrudit' },
  ],
};
