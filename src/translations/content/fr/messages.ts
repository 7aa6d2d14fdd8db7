/*
 * Supplies the French wording for shop refusals, point transfers, labels for gained points and the
 * introductory slides, as one constant object with no logic. The strings are grouped by feature,
 * so a caller reaches one by path, for example messages.transfer.limit. The slides are the
 * exception: they form an array whose entries carry no key, so a slide is identified only by its
 * position. The type import exists for checking alone and is erased when compiled, which leaves
 * plain data at run time. Where the text addresses the player it uses the informal "tu", and new
 * strings need the same tone.
 */
import type { NamesOf } from '../names';

/**
 * The annotation makes the compiler check the nested keys against the shared type, so renaming a
 * key here alone breaks that agreement. Figures are written into the sentences without
 * placeholders: 50 and 5 000 points per transfer, 10 transfers a day, 2 digital stamps a month,
 * 219 sites, 12 routes, 24 historical figures. Changing such a limit in the logic leaves this
 * wording as it was, so both must be edited together. Apostrophes are the curly ’ because a
 * straight one would end the single-quoted string. Each slide has a title, a subtitle and three
 * bullets, every bullet an object with a text field.
 */
export const messages: NamesOf<'messages'> = {
  shop: {
    tooPoor: 'Tu n’as pas assez de points.',
    noCard: 'La carte est introuvable.',
    notForSale: 'Cette carte n’est pas à vendre.',
    cardOwned: 'Tu as déjà cette carte.',
    allOwned: 'Tu as déjà toutes les cartes de cette rareté.',
    onlyOnTheSpot: 'Ce site doit être visité sur place.',
    stampOwned: 'Tu as déjà ce tampon numérique.',
    visited: 'Tu as déjà visité ce site sur place.',
    noStampsLeft: 'Tu as atteint la limite de 2 tampons numériques pour ce mois.',
    noBooster: 'Le booster est introuvable',
    boosterActive: 'Tu as déjà un booster actif',
    tooPoorForBooster: 'Tu n’as pas assez de points',
    noReward: 'La récompense est introuvable.',
    rewardOwned: 'Tu as déjà cette récompense.',
  },
  transfer: {
    signIn: 'Connecte-toi d’abord.',
    least: 'Tu peux envoyer 50 points au minimum.',
    most: 'Tu peux envoyer 5 000 points au maximum.',
    toOneself: 'Tu ne peux pas t’envoyer de points.',
    nobody: 'Ce joueur est introuvable.',
    limit: 'Tu as atteint la limite de 10 envois par jour.',
    failed: 'L’envoi a échoué.',
  },
  gains: {
    bonus: 'Bonus',
    group: 'Groupe',
    dailyChallenge: 'Défi du jour',
    visit: 'Site visité',
  },
  onboarding: [
    {
      title: 'Visite un site',
      subtitle:
        'Découvre 219 sites nationaux, naturels et touristiques dans toute la Bulgarie. Va sur place et valide ta visite par GPS.',
      bullets: [
        { text: 'Validation par GPS : la preuve que tu y étais' },
        { text: 'Un tampon unique pour chaque site' },
        { text: 'Gagne des points d’expérience et monte de niveau' },
      ],
    },
    {
      title: 'Débloque des héros et des histoires',
      subtitle: 'Les visites débloquent des héros de l’histoire, des cartes, des artefacts et des légendes.',
      bullets: [
        { text: '24 personnages historiques et leur biographie' },
        { text: 'Récits audio et vidéos' },
        { text: 'Musique et poésie de l’époque' },
      ],
    },
    {
      title: 'Accomplis des missions',
      subtitle: 'Suis 12 parcours à thème, comme « L’Insurrection d’Avril » ou « Le Chemin de Levski ».',
      bullets: [
        { text: 'Médailles de bronze, d’argent et d’or' },
        { text: 'Des récompenses uniques à l’arrivée' },
        { text: 'Vois des scènes historiques et des artefacts à travers l’appareil photo' },
      ],
    },
    {
      title: 'Mythes et collections',
      subtitle:
        'Collectionne des cartes, des artefacts en 3D et des badges, et découvre les mythes et légendes bulgares.',
      bullets: [
        { text: 'Des cartes de héros de toutes les époques' },
        { text: 'Des badges pour tes exploits' },
        { text: 'Monstres, objets magiques et lieux mystiques' },
      ],
    },
    {
      title: 'Sois en tête !',
      subtitle:
        'Mesure-toi à d’autres voyageurs, monte de niveau et montre à tous ce que tu sais de la Bulgarie.',
      bullets: [
        { text: 'Un classement mensuel avec des prix' },
        { text: 'Guide IA : pose-lui tes questions sur chaque lieu' },
        { text: 'Partage tes exploits' },
      ],
    },
  ],
};
