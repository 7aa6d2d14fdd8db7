import type { GuideTexts } from '../language';

export const texts: GuideTexts = {
  name: 'Le vieux voyageur',
  words: {
    nearby: 'à côté',
    route: 'itinéraire',
    legend: 'légende',
    mission: 'mission',
    progress: 'progression',
    secret: 'secret',
    more: 'encore',
    go: 'en route',
  },
  greetings: {
    morning: [
      '🌅 Bonjour, toi qui voyages…\n\nLe soleil se lève sur la Bulgarie.\nEt avec lui, de nouvelles histoires qui attendent d’être découvertes.',
      '☀️ Bonjour !\n\nQuelque part dans ce pays, en ce moment même, de vieux murs gardent des secrets.\nOn va les chercher ?',
      '🌄 Nouveau matin, nouvelle route…\n\nLa Bulgarie ne dort pas : elle attend les gens qui voyagent, comme toi.',
    ],
    afternoon: [
      '🌍 Bonjour, toi qui voyages…\n\nLa Bulgarie n’est pas qu’un lieu.\nC’est une histoire qui attend d’être découverte.',
      '⛰️ Bonjour !\n\nC’est l’heure idéale pour se promener à travers les siècles.\nIci, chaque sentier cache une légende.',
      '🏛️ Bonjour !\n\nLe temps file, mais les pierres se souviennent.\nVeux-tu entendre ce qu’elles racontent ?',
    ],
    evening: [
      '🌅 Bonsoir, toi qui passes…\n\nLe soir tombe, mais l’histoire ne dort pas.\nAu contraire : les meilleures histoires se racontent le soir.',
      '🌙 Bonsoir !\n\nQuand le soleil se couche, les forteresses reprennent vie.\nEt les légendes… deviennent plus vraies.',
      '✨ Une promenade du soir parmi les vieilles pierres a quelque chose de magique.\n\nLes ombres dansent sur les murs et le vent murmure d’anciens noms.',
    ],
    night: [
      '🌙 Bonsoir, toi qui voyages la nuit…\n\nLa lune éclaire les vieux sentiers.\nLa nuit garde des secrets que le jour ne montre pas.',
      '🔮 Quel silence…\n\nPar de telles nuits, les samodivas dansent dans les prés.\nEt les esprits des héros veillent sur cette terre.',
      '🌌 La nuit appartient aux légendes…\n\nQuelque part dans le noir se dressent des forteresses qui ont vu des milliers de nuits comme celle-ci.',
    ],
  },
  closings: {
    excited: ['⚔️ En avant !', '🔥 Voyons ce qui nous attend !'],
    calm: ['🌄 Chaque pas est une découverte.', '📜 L’histoire nous attend.'],
    mystical: ['🔮 Certains lieux gardent leurs secrets…', '🌙 Entends-tu murmurer les siècles ?'],
    proud: ['🏅 Je suis fier de toi !', '⭐ Tu deviens une vraie légende !'],
  },
  greeting: {
    self: 'Je suis **le vieux voyageur** —\net je vais marcher avec toi à travers légendes, sommets et lieux oubliés.',
    choices:
      '**Aujourd’hui, à toi de choisir :**\n⚔️ Suivre les traces de l’histoire\n🌲 T’évader dans la nature\n🧭 Débloquer un nouveau parcours\n🏆 Avancer dans ta propre légende',
    commands:
      '🧭 **Dis-moi comment tu veux voyager :**\n👉 **« à côté »** — les sites les plus proches\n👉 **« itinéraire »** — un plan parfait pour la journée\n👉 **« légende »** — je te raconte une histoire\n👉 **« mission »** — je te lance un défi',
    arriving: '📍 **Tu y es : {name} !**\nOn débloque l’histoire de ce lieu ?',
    approaching: '👀 Je vois que tu es tout près : **{name}**…\nCe lieu cache quelque chose d’intéressant.',
    city: '📍 Je vois où tu es : **{city}**…\nCe lieu a quelque chose à te montrer.',
    dailyDone: '🏆 **Le défi du jour est terminé !** Récupère ton bonus !',
    dailyOneLeft: '🎯 **Encore 1 site** avant le bonus du jour ! Tu y es presque !',
    visited: '📍 {count}/{total} sites visités',
    secret:
      '🧿 …mais je vais te dire une chose :\n\n_Il y a tout près un lieu devant lequel la plupart des gens passent sans s’arrêter.\nEt c’est justement là que commencent les vraies histoires._\n\nDis **« secret »** si tu veux le trouver.',
    legend:
      '🧿 _Il y a tout près quelque chose que presque personne ne connaît.\nJe te raconte ?_\n\nDis **« légende »** pour l’entendre.',
  },
  mission: {
    claimed: '✅ La mission du jour est terminée ! Une nouvelle t’attend demain.',
    done: '🏆 **MISSION ACCOMPLIE !**\nRécupère ton bonus de **+50 XP** !',
    title: '🎯 **MISSION DU JOUR :**',
    inCity: 'Visite {count} site près d’ici (**{city}**)|Visite {count} sites près d’ici (**{city}**)',
    today: 'Visite {count} site aujourd’hui|Visite {count} sites aujourd’hui',
    prize: '🏆 Récompense : **+50 XP**',
  },
  progress: {
    level: '⭐ **Niveau {level} : {title}**',
    topLevel: '🏆 Niveau maximal !',
    visited: '📍 **Sites visités :** {visited}/{total} ({percent} %)',
    today: '🎯 **Aujourd’hui :** {count}/{target} visites',
    bonusClaimed: '✅ Bonus du jour récupéré !',
    bonusReady: '💰 Ton bonus du jour t’attend !',
    nextLevel: '🚀 Plus que **{xp} XP** avant le niveau **{level}** !',
    milestone:
      '🏅 Plus que **{count}** site avant d’en avoir **{milestone}** !|🏅 Plus que **{count}** sites avant d’en avoir **{milestone}** !',
  },
  daily: {
    claimed: '✅ **Défi du jour terminé !**\nTu as récupéré les 50 XP. Un nouveau défi t’attend demain !',
    done: '🏆 **Le défi est terminé !**\nTouche « Récupérer le bonus » pour recevoir **+50 XP** !',
    title: '🎯 **Défi du jour**',
    target: 'Visite **{count}** sites aujourd’hui.',
    left: 'Il reste : **{count}** site|Il reste : **{count}** sites',
    prize: 'Récompense : **+50 XP** 💰',
  },
  story: {
    legend: '✨ LÉGENDE',
    folkTale: '📖 CONTE POPULAIRE',
    belief: '🔮 CROYANCE POPULAIRE',
    creature: '🐉 CRÉATURE MYTHIQUE',
    more: '👉 Dis **« encore »** pour une autre légende',
    lost: 'Chaque lieu de Bulgarie cache une histoire. Continue à voyager et tu les trouveras.',
    go: '👉 Dis **« en route »** et je te montre le chemin',
  },
  chips: {
    approach: '📍 {name} ({metres} m)',
    myth: '✨ Raconte-moi une légende',
    daily: '🎯 Aujourd’hui : {visits}/{target}',
    claim: '🏆 Récupérer le bonus !',
    progress: '📊 Ma progression',
    story: '📜 Raconte-moi une histoire',
    planner: '🧭 Planifier une excursion',
  },
  asks: {
    about: 'Parle-moi de ce lieu : {name}',
    nearby: 'Qu’y a-t-il près d’ici ?',
    route: 'Itinéraire du jour',
  },
  suggestion: {
    headline: '📍 Je vois que tu es tout près : **{city}**…',
    moods: {
      Пловдив: 'La ville des collines : 8 000 ans d’histoire sous tes pieds.',
      Варна: 'La capitale de la mer, où l’histoire rencontre les vagues.',
      Бургас: 'La côte de la mer Noire garde les traces des millénaires.',
      'Велико Търново': 'L’ancienne capitale, dont les murs se souviennent encore des tsars.',
    },
    anywhere: 'Ce lieu a quelque chose à te montrer.',
    intro: '**Voici ce qui t’attend aujourd’hui :**',
    commands:
      '🧭 **Dis-moi comment tu veux voyager :**\n👉 **« itinéraire »** — je te prépare un plan parfait\n👉 **« légende »** — je te raconte une histoire\n👉 **« mission »** — je te lance un défi',
  },
  card: {
    unknown: 'Ça, je ne le sais pas.',
    offline: '📡 Sans réseau, je ne peux pas regarder. Redemande-moi dès qu’il y en a.',
    nextBest: 'Je n’ai pas de réponse exacte, mais voici ce que je sais :',
    fitting: '🧭 Voici ce qui peut te convenir près d’ici :',
    minutes: '{count} min',
    hours: '{count} h',
    changes:
      '_Les horaires et les prix changent parfois, et beaucoup de musées ferment le lundi. Vérifie avant de partir._',
    position: '📍 Tu es à **{latitude}, {longitude}**.\nLe plus proche : {name}, {distance}.',
    limit:
      '⏳ Que de questions en une heure ! Le temps de reprendre mon souffle, je réponds seulement avec ce que je sais par cœur.',
    visit: '⏱️ Compte environ {time}',
    drive: '🚗 En voiture : environ {time}',
    walk: '🚶 À pied : environ {time}, plus en montagne',
    stranger:
      '« {name} » n’est pas sur ma liste. Cherche ce lieu sur la carte du téléphone : elle donne les horaires et le chemin.',
  },
  venues: {
    map: 'Regarde la carte du téléphone : elle sait ce qui est ouvert maintenant.',
    eat: '🍽️ Voici où manger près d’ici :',
    sleep: '🛏️ Voici où passer la nuit près d’ici :',
    none: 'Nous n’avons pas encore de partenaires près de toi, mais cela va venir !',
  },
  help: '🧭 Je peux t’aider avec :\n\n👉 **« à côté »** — les sites les plus proches\n👉 **« itinéraire »** — un plan pour la journée\n👉 **« légende »** — je te raconte une histoire\n👉 **« progression »** — le chemin que tu as fait',
  hero: {
    unknown: 'Je n’ai malheureusement pas d’informations sur ce héros.',
    achievements: '⚔️ Voici ce que tu dois savoir sur moi :',
    quote: '📝 Retiens mes paroles :',
    battles: '⚔️ Les batailles et les victoires :',
    hello: 'Bonjour, toi qui voyages ! Je suis {name}.',
    ask: '💡 Tu peux m’interroger sur :\n• Ma vie et mes actes\n• Les grands faits de l’histoire\n• Mes citations et mes conseils',
  },
  wishes: {
    danger: {
      words:
        'au_secours a_l_aide aidez_moi aide$ besoin_d_aide urgence sommes_perdus on_est_perdu suis_perdu me_suis_perdu s_est_perdu nous_sommes_perdu on_s_est_perdu perdu_le_chemin perdu_le_sentier perdus_dans perdu_dans perdus$ perdu$ ne_trouve_plus_le_ch_ ne_trouve_plus_le_sen retrouve_plus_le_ch_ a_disparu disparu_ mordu piqu serpent vipere un_ours_ tique_ casse_la_jambe casse_le_bras casse_la_chev casse_le_pied casse_le_poign jambe_cassee bras_casse cheville foulure foule_ fracture tombe_ tombee_ est_tombe suis_tombe je_me_suis_fait_mal blesse saigne sang_ inconscient evanoui respire_plus respire_pas peux_plus_march peux_pas_march peux_plus_respir etouff noie_ noyade allerg empoison infarctus crise_cardiaque avc_ mal_a_la_ mal_au_ mal_a_ma_ j_ai_mal il_a_mal elle_a_mal fievre vomi malade malaise medecin docteur ambulance samu_ hopital police_ gendarm pompier incendie au_feu il_y_a_le_feu en_feu accident sauvetage secouriste secours coince avalanche inondation agress attaque_moi on_m_a_attaq me_suit menace insolation coup_de_chaleur hypotherm deshydrat brule_ brulure nuit_tombe vertige tete_tourne tete_qui_tourne me_sens_mal sens_pas_bien va_pas_bien tremble_ pale_ sanglier on_me_suit quelqu_un_me_suit peut_plus_march peut_pas_march peut_plus_se_lever peut_pas_se_lever peut_plus_respir arrive_pas_a_respirer suicid envie_de_mourir s_est_coupe me_suis_coupe bloques_ bloque_ glisse_ un_loup_ urgent$ fumee_ ma_jambe ma_cheville mon_bras mon_genou mon_ventre mon_pied m_embete harcel ne_vois_plus_le vois_plus_le_sentier vois_plus_le_chemin brouillard_epais dans_le_brouillard ne_bouge_plus bouge_plus ne_repond_plus reagit_pas ne_se_reveille guepe abeille frelon enfle gonfle enceinte contractions convulsion epilep diabet asthme epuise se_noie respire_mal respirer tombe_dans cassee_la s_est_casse me_suis_casse ne_parle_plus tiques_ palpitation transpire crampe en_feu_ prend_feu pris_feu',
      answer:
        '🆘 En cas d’urgence, appelle le **112**. C’est gratuit, et un seul numéro joint médecins, police, pompiers et secours en montagne.\n\nDis ce qui s’est passé, combien vous êtes et où vous êtes. Reste en ligne jusqu’à ce qu’on te dise de raccrocher.',
    },
    storm: {
      words: 'orage_ orages_ foudre tonnerre',
      answer:
        '⛈️ En cas d’orage, quitte le sommet et la crête. Reste loin des arbres isolés, de l’eau et du métal, et ne t’abrite pas sous un surplomb. En cas de danger, appelle le **112**.',
    },
    safe: {
      words: 'danger sur_de_ securite des_ours serpents_ risque_ glissant animaux_sauvages y_a_t_il_des_ours',
      answer:
        'Je ne peux pas juger d’ici si c’est sûr aujourd’hui. Demande sur place, reste sur le sentier et derrière la rambarde, et n’entre pas là où c’est fermé. En cas de problème, appelle le **112**.',
    },
    lost: {
      words:
        'vole_ volee_ voler_ m_a_vole ete_vole s_est_fait_voler voleur pickpocket perdu_ perdue_ portefeuille passeport carte_d_identite papiers_ sac_a_main ambassade consulat oublie_ laisse_mon objets_trouves trouve_plus trouve_pas retrouve_plus retrouve_pas arnaque',
      answer:
        'En cas de vol ou de papiers perdus, va au poste de police le plus proche ou appelle le **112**. Sans passeport, adresse-toi aussi à ton ambassade. Si tu as oublié quelque chose sur un site, demande à sa caisse.',
    },
    inside: {
      words:
        'froid_dedans froid_a_l_interieur froid_a_l_int froid_dans_la temperature_dans temperature_a_l_int frais_ veste_ 12_degres degres_dans',
      answer:
        'Pour un monastère ou une église, couvre-toi les épaules et les genoux. Pour les forteresses et les grottes, mets de bonnes chaussures, et prends une veste pour les grottes : il y fait frais même en août.',
    },
    season: {
      words:
        'meilleur_moment meilleure_periode meilleure_saison quand_vaut_il quand_y_aller quelle_saison moins_de_monde beaucoup_de_monde',
      answer:
        '🌄 Le plus calme, c’est tôt le matin et en semaine. Pour la haute montagne, les bons mois vont de fin juin à septembre ; pars tôt, car les orages arrivent l’après-midi.',
    },
    weather: {
      words:
        'meteo quel_temps temps_qu_il_f_ temps_fera_t_ temps_demain previsions va_pleuvoir va_t_il_pleuvoir pleuvra va_neiger neige_ combien_de_degres temperature_ fera_froid fera_chaud fera_beau vent_',
      answer:
        'Je n’ai pas de prévisions, et je préfère ne pas deviner. Consulte-les le matin et pars tôt : en montagne, les orages arrivent surtout l’après-midi.',
    },
    toilet: {
      words: 'toilette wc_ w_c_ pipi_ petit_coin sanitaire couche_ couches_ table_a_langer',
      answer:
        '🚻 Je n’ai pas les toilettes sur ma liste. Demande à la caisse ou au café le plus proche ; sur la route, il y en a dans les stations-service.',
    },
    pharmacy: {
      words:
        'pharmacie medicament cachet_ comprime aspirine doliprane ibuprofene paracetamol pansement bandage creme_solaire dentiste',
      answer:
        '💊 Je n’ai pas les pharmacies sur ma liste. Cherche « pharmacie » sur la carte du téléphone : elle montre aussi laquelle est ouverte. Si c’est urgent, appelle le **112**.',
    },
    fuel: {
      words:
        'essence gazole diesel_ faire_le_plein station_service borne_de_recharge recharger_la_voiture voiture_electrique pneu_ creve_ crevaison garagiste garage_ voiture_en_panne en_panne depann remorqu demarre_pas',
      answer:
        '⛽ Je n’ai pas les stations-service ni les garages sur ma liste. Trouve-les sur la carte du téléphone et fais le plein avant la montagne. Si la voiture est arrêtée à un endroit dangereux, appelle le **112**.',
    },
    parking: {
      words: 'parking garer stationn laisser_la_voiture parcmetre camping_car',
      answer:
        '🅿️ Je n’ai pas les parkings sur ma liste. Regarde la carte du téléphone ou demande à la caisse. Au centre des grandes villes, le stationnement est payant.',
    },
    suits: {
      words:
        'fauteuil_roulant poussette handicap accessib pmr_ difficile_ dur_ facile_ raide_ beaucoup_de_marches beaucoup_d_escaliers personnes_agees avec_un_bebe avec_bebe ma_grand_mere mon_grand_pere de_6_ans de_5_ans de_4_ans de_7_ans de_3_ans enfant_de_ bequilles ascenseur mobilite_reduite est_ce_adapte c_est_adapte est_adapte ca_convient faisable fatigant physique_',
      answer:
        '♿ Pour les rampes, l’ascenseur et les poussettes, demande à la caisse avant de monter. Voici ce que je sais du lieu :',
    },
    rules: {
      words:
        'photo selfie flash_ drone chien animaux_ animal_ fumer bagage valise consigne vestiaire a_t_on_le_droit est_ce_autorise',
      answer: 'Ça, je ne le sais pas, et ça se décide sur place : demande à la caisse avant d’entrer.',
    },
    exchange: {
      words:
        'bureau_de_change changer_de_l_argent changer_des_ changer_mes_lev changer_de_la_monnaie echanger_',
      answer:
        '💶 L’argent étranger se change dans une banque ou un bureau de change : regarde le taux et les frais avant de le donner. On ne paie plus en leva, mais la Banque nationale de Bulgarie les échange contre des euros, sans frais ni date limite.',
    },
    cash: {
      words: 'distributeur banque_ banques_ retirer_de_ retirer_des dab_ distrib',
      answer:
        '🏧 Je n’ai pas les distributeurs sur ma liste. Regarde la carte du téléphone. Toutes les villes en ont, mais souvent ni les villages ni les refuges.',
    },
    lift: {
      words: 'telesiege telepherique telecabine teleferique remontee_mec funiculaire oeufs_',
      answer:
        '🚡 Je ne suis pas les horaires du télésiège. Avant de monter, demande à la station du bas à quelle heure descend le dernier : par vent fort, il s’arrête plus tôt.',
    },
    vignette: {
      words: 'vignette peage autoroute',
      answer:
        '🛣️ Hors des villes, les voitures ont besoin d’une vignette électronique. Achète-la avant de rouler : en ligne, auprès du système national de péage, ou dans une station-service. Vérifie la plaque avant de payer.',
    },
    transport: {
      words:
        'bus_ autobus autocar car_pour train_ trains_ gare_ taxi tram metro_ avion vol_pour aeroport ferry embouteillage bouchon circulation_ louer_une_voiture location_de_voiture auto_stop transports_en_ navette car_ cars_ covoiturage',
      answer:
        '🚌 Je ne suis ni les horaires, ni les tarifs, ni la circulation. Vérifie à la gare ou sur le site du transporteur, et pour un taxi demande à l’hôtel le plus proche.',
    },
    events: {
      words:
        'concert evenement festival fete_ fetes_ boite_de_nuit vie_nocturne cinema spectacle que_se_passe_t_il_ce_soir',
      answer:
        '🎭 Je ne suis ni les concerts ni les fêtes. Demande à l’office de tourisme : là-bas, on sait ce qu’il y a ce soir.',
    },
    beach: {
      words: 'plage nager se_baigner baignade me_baigner piscine parc_aquatique source_chaude thermes_ouv',
      answer:
        '🏖️ Je n’ai pas les plages ni les piscines sur ma liste. Regarde la carte du téléphone et baigne-toi là où il y a un surveillant.',
    },
    power: {
      words: 'wifi wi_fi_ prise_ recharger_mon charger_mon chargeur batterie',
      answer:
        '🔌 Je ne sais pas où il y a du wifi ou une prise : demande au café le plus proche. Les visites s’enregistrent aussi sans réseau.',
    },
    trouble: {
      words:
        'appli_ne_ application_ne_ appli_marche_pas appli_plante plante_ ne_charge_pas charge_pas bug_ bugue',
      answer:
        '🔧 Ferme l’application et rouvre-la. Si ça n’aide pas, vérifie la connexion et les mises à jour. Les visites enregistrées restent.',
    },
    settings: {
      words:
        'langue reglage parametre notification couper_le_son couper_la_voix l_appli_en_ l_application_en_ mettre_en_francais mettre_en_anglais en_anglais$',
      answer: '⚙️ La langue, les notifications et la voix se changent dans les Réglages.',
    },
    checkIn: {
      words:
        'valider_la_ valider_ma_ valider_une valider_un_ visite_compt visite_n_a_ visite_ne_ compte_pas pas_compte pas_ete_compt enregistrer_ma_ enregistrer_la_ enregistrer_une check_in_ checkin',
      answer:
        '📍 Une visite compte à moins de 200 mètres du site. Ouvre sa page et touche le bouton de visite. Si ça ne marche pas, vérifie que le GPS est activé, sors à découvert et réessaie.',
    },
    medal: {
      words: 'medaille',
      answer:
        '🏅 Les médailles vont avec les parcours : bronze pour un tiers des sites environ, argent pour deux tiers, or pour tous.',
    },
    gift: {
      words:
        'envoyer_des_points envoyer_mes_points offrir_des_points offrir_mes_points donner_des_points donner_mes_points transferer_des points_a_un_ami',
      answer: '🎁 Les points s’offrent dans la Boutique, avec Envoyer des points.',
    },
    unlock: {
      words: 'debloqu obtenir_un_heros nouveau_heros nouveaux_heros',
      answer: '⚔️ Un héros se débloque quand tu visites les lieux qui lui sont liés. Ils sont sur sa page.',
    },
    collection: {
      words: 'tampon artefact collection mes_cartes obtenir_des_cartes plus_de_cartes',
      answer:
        '📖 Les tampons, les cartes et les artefacts viennent avec les visites. Tes tampons sont dans le passeport du voyageur, dans ton profil.',
    },
    account: {
      words:
        'mon_compte le_compte supprimer_mon mot_de_passe deconnect me_connecter mon_profil changer_mon_nom changer_de_nom',
      answer:
        '👤 Ton nom et ta photo se changent dans le profil. La déconnexion et la suppression du compte sont tout en bas des Réglages.',
    },
    offline: {
      words:
        'internet hors_ligne sans_reseau sans_connexion pas_de_reseau reseau_ offline donnees_mobiles sans_internet telecharger_la_carte mode_avion',
      answer:
        'Les visites s’enregistrent aussi sans réseau : le téléphone les garde et les envoie dès qu’il est connecté. Les cartes et les routes demandent une connexion : regarde-les avant de partir en montagne.',
    },
    euro: {
      words:
        'monnaie especes liquide_ payer_en_ payer_par payer_avec par_carte carte_bancaire acceptent accepte_la_ pourboire leva_ devise en_euros$',
      answer:
        'La Bulgarie est à l’euro depuis le 1er janvier 2026. Dans les petits musées, les monastères et les refuges, prends aussi un peu de liquide.',
    },
    dress: {
      words:
        'habill vetement tenue_ s_habiller chaussure short_ shorts_ jupe foulard epaules porter_pour pull_ baskets_',
      answer:
        'Pour un monastère ou une église, couvre-toi les épaules et les genoux. Pour les forteresses et les grottes, mets de bonnes chaussures, et prends une veste pour les grottes : il y fait frais même en août.',
    },
    badge: { words: 'badge' },
    mission: { words: 'mission defi_ defis_' },
    progress: {
      words:
        'progression statistique ai_visite ai_deja_vi_ j_en_suis ai_vu_ suis_alle ai_fait_combien en_tout_ en_tout$ au_total',
    },
    level: {
      words:
        'niveau mes_points points_ai_ points_j_ai_ il_me_reste me_reste combien_reste reste_t_il_a_vi_ classement',
    },
    points: {
      words: 'points xp_',
      answer:
        'Les XP sont tes points. Ils viennent des visites, des missions, des questions et des badges. Avec eux, tu passes de Touriste à Légende. Le plus payant : visiter tous les sites d’une ville.',
    },
    water: {
      words:
        'eau_du_robinet eau_potable boire_l_eau remplir_ma_gourde remplir_la_gourde fontaine_ boire_de_l_eau',
      answer:
        '💧 L’eau du robinet est d’ordinaire potable en ville. À une fontaine, regarde le panneau. Pour la montagne, emporte de l’eau de la ville.',
    },
    eat: {
      words:
        'poisson manger mange_ mangeons faim_ affame restaurant resto dejeuner diner_ dinons souper petit_dej cafe_ cafes_ bar_ bars_ biere pizz boire_ soif_ glace_ gouter_ casse_croute auberge_pour vegetarien vegan taverne grignot vin_ vins_ deguster vignoble cave_a_vin',
    },
    sleep: {
      words:
        'hotel dormir dort_ dormons hebergement loger_ logement passer_la_nuit auberge_de_ chambre_ camping camper_ tente_ gite_ appartement_a_ nuit_a_ nuitee nuit_sur_place',
    },
    nearest: { words: 'plus_proche plus_pres' },
    fullDay: { words: 'toute_la_journee journee_entiere journee_complete' },
    route: {
      words:
        'itineraire circuit_ parcours_ plan_pour un_plan programme_pour 2_heures 3_heures 4_heures deux_heures trois_heures quatre_heures quelques_heures une_demi_journee demi_journee une_journee 2h_ 3h_ 4h_',
    },
    price: {
      words:
        'combien_coute combien_ca_ combien_c_est c_est_combien ca_coute coute_ coutent prix_ tarif billet entree_ entrees payant_ payante_ payer_l_ faut_il_payer doit_on_payer on_paye on_paie reduction etudiant senior_ retraite et_pour_les_enfants et_les_enfants et_pour_un_enfant c_est_gratuit est_ce_gratuit gratuit_pour cher_ visite_guidee audioguide paient_',
    },
    shop: {
      words:
        'souvenir acheter achete_ boutique_de_ magasin supermarche marche_ marches_ cadeau carte_sim epicerie',
      answer:
        '🛍️ Je n’ai pas les magasins sur ma liste. Beaucoup de musées vendent des souvenirs à la caisse ; pour le reste, regarde la carte du téléphone.',
    },
    built: {
      words:
        'construi bati_ batie_ batir edifi erige fonde_ fondee_ fondateur fondation cree_ creee architecte quel_siecle quelle_annee quelle_epoque date_de date_t_ ancien_ ancienne vieux_ vieille_ quel_age_a_ concu_',
    },
    fate: {
      words:
        'que_s_est_il_passe s_est_passe ce_qui_s_est_passe passe_ici morts_ici bataille guerre tombe_en_ est_elle_tombe est_tombee chute_de prise_de conquis conquete siege_de assieg detruit detruite abandonn brule_ brulee ruine_ ruines siege_ assaut pillee incendie',
    },
    hours: {
      words:
        'peut_visiter peut_on_visiter visiter_aujourd ouvert ouvre ouvrir ouverture ferme_ ferment fermé fermeture fermer horaire a_quelle_heure quelle_heure jusqu_a_quand derniere_entree lundi mardi mercredi jeudi vendredi samedi dimanche week_end jours_feries',
    },
    phone: { words: 'telephone numero_de_ appeler_le_ contacter' },
    long: { words: 'combien_de_temps duree dure_ prend_du_temps combien_d_heures' },
    life: { words: 'ecrit_ mort_ mourut decede ne_en_ nee_en_ naissance pendu_ enterre_ marie_ tue_' },
    way: {
      words:
        'loin_ comment_aller comment_y_aller comment_on_va_ comment_venir comment_se_rendre comment_rejoindre distance kilometr km_ route_pour chemin_pour ou_est_ ou_se_trouve ou_se_situe ou_c_est itineraire_vers a_combien_de_ a_pied_jusqu a_pied_pour temps_a_pied temps_en_voiture en_voiture_jusqu temps_jusqu temps_pour_aller temps_pour_all km_jusqu combien_de_km jusqu_a_ pour_rejoindre comment_rentrer comment_retourner',
    },
    go: { words: 'en_route$ allons_y$ emmene_moi guide_moi y_aller$' },
    legend: {
      words:
        'legende conte_ contes_ fantome peur_ mystere secret mythe mytholog histoire$ histoires raconte_moi_une une_histoire folklore hante',
    },
    more: { words: 'encore_ encore$ plus$ en_savoir_plus dis_m_en_plus' },
    others: { words: 'autre_ autres_ suivant' },
    kids: { words: 'enfant gamin fils_ fille_ bebe famille petits_ aire_de_jeux petit_fils ados_' },
    rain: {
      words:
        'pleut pluie a_l_abri s_abriter a_l_interieur en_interieur trop_chaud trop_froid il_pleut pluie_',
    },
    free: { words: 'gratuit sans_payer' },
    where: {
      words: 'ou_suis_je_ ou_sommes_nous ou_est_ce_que_je_suis on_est_ou_ je_suis_ou_ quelle_ville_est',
    },
    able: {
      words:
        'que_peux_tu_ que_sais_tu_ tu_peux_faire_quoi tu_fais_quoi tu_sais_faire comment_ca_marche comment_marche_l_ comment_on_joue comment_utiliser a_quoi_sert c_est_quoi_cette_appli que_puis_je_te_ peux_tu_m_aider tu_peux_m_aider',
    },
    thanks: {
      words: 'merci super$ genial$ parfait$ d_accord$ ok$ tres_bien$ top$',
      answer: 'De rien. Bonne route !',
    },
    sorry: {
      words:
        'stupide nul_ nulle_ idiot inutile debile tu_ne_m_aides tu_m_aides_pas comprends_rien tu_comprends_pas mauvaise_reponse c_est_faux n_importe_quoi tais_toi',
      answer: 'Pardon, je t’ai mal compris. Essaie avec d’autres mots.',
    },
    who: {
      words:
        'qui_es_tu_ tu_es_qui t_es_qui es_tu_un_ tu_es_un_ es_tu_reel robot comment_tu_t_appelles ton_nom intelligence_art quel_age_as_tu_',
      answer:
        'Je suis le **Vieux voyageur**, le guide de cette application. Pas une personne, mais je connais la route.',
    },
    bye: {
      words: 'au_revoir a_bientot bonne_nuit salut_et_ a_plus$ ciao',
      answer: 'Bonne route et à bientôt !',
    },
    hello: {
      words: 'bonjour salut bonsoir coucou ca_va$ comment_vas_tu_ comment_ca_va_ hello',
      answer: 'Bonjour, toi qui voyages ! Tant qu’il y a une route, tout va bien. Où allons-nous ?',
    },
    near: {
      words:
        'a_cote pres_d_ pres_de_ pres_$ a_proximite proche_ proches_ autour_ dans_le_coin par_ici aux_alentours pas_loin a_pied voisinage environs',
    },
    worth: {
      words:
        'vaut_le_ vaut_la_ vaut_il ca_vaut est_ce_que_c_est_bien c_est_bien_ est_ce_interessant c_est_interessant c_est_beau qu_y_a_t_il_a_l_interieur a_voir_a_l_interieur vaut_coup',
    },
    see: {
      words:
        'que_faire que_voir que_visiter quoi_faire quoi_voir quoi_visiter on_fait_quoi a_voir a_faire a_visiter qu_y_a_t_il_ recommand conseill proposes suggere suggestion idee_ idees_ ou_aller visiter_ voir_ montre_moi incontournable lieux_interess quelque_chose_d_inter se_promener balade ennui plus_beau plus_belle meilleur',
    },
    facts: {
      words:
        'haut_ haute_ hauteur mesure_ profond peint_ vecu_ vivait habit represente peint marches combien_de_personnes longueur taille_ moine',
    },
    about: {
      words:
        'raconte parle_moi parle_ dis_moi information info_ infos_ sur_ histoire c_est_quoi qu_est_ce_ celebre connu_ interessant important explique',
    },
    small: {
      words:
        'qui_ que_ qu_ quoi_ quel_ quelle_ quels_ quelles_ quand_ ou_ pourquoi_ comment_ combien_ et_ mais_ si_ non_ oui_ ne_ pas_ plus_ le_ la_ les_ l_ un_ une_ des_ de_ du_ d_ au_ aux_ a_ en_ dans_ avec_ pour_ par_ chez_ sans_ entre_ vers_ est_ sont_ suis_ sommes etait_ etre_ c_ ce_ cet_ cette_ ces_ ca_ cela_ s_ se_ y_ il_ elle_ ils_ elles_ on_ je_ j_ me_ m_ moi_ nous_ vous_ tu_ te_ t_ toi_ mon_ ma_ mes_ ton_ son_ sa_ ses_ notre_ leur_ n_ a_t_ ai_ as_ avons ont_ avez_ peut_ peux_ peut_on_ puis_ pouvons veux_ veut_ voudrais voudrait cherche cherchons besoin faut_ dois_ doit_ aimer aime_ sait_ sais_ plait aujourd hui_ demain maintenant soir_ matin_ midi_ apres_ ensuite ici_ la_bas quelque_ quelques_ chose_ tres_ beaucoup_ peu_ bien_ bon_ bonne_ beau_ belle_ joli petit_ petite_ tout_ toute_ tous_ aussi_ site_ sites_ lieu_ lieux_ endroit ville_ village region coin_ jour_ jours_ heure_ heures_ an_ ans_ annee exactement appelle_ entrer_ aller_ allons_ faire_ gentil adulte adultes monter descendre facile difficile vrai vraiment ya_ bulgarie autre faut falloir visiter_ inclus compris_',
    },
  },
  sorts: {
    unesco: 'unesco patrimoine',
    cave: 'grotte caverne',
    monastery: 'monastere couvent abbaye',
    church: 'eglise cathedrale chapelle basilique',
    fortress: 'forteresse chateau citadelle fort_',
    museum: 'musee',
    house: 'maison_ maisons_',
    monument: 'monument memorial_ statue',
    tomb: 'tombe_ tombeau',
    waterfall: 'cascade chute_d_',
    lake: 'lac_ lacs_',
    peak: 'sommet pic_ pics_ mont_',
    gorge: 'gorge canyon',
    roman: 'romain antique',
    thracian: 'thrace',
    rocks: 'rochers rocher pyramides',
  },
  pointers: {
    there: 'la_bas y_',
    first: 'premier premiere',
    second: 'deuxieme second_ seconde_',
    third: 'troisieme',
    last: 'dernier_ derniere_',
  },
  people:
    'fils_ fille_ enfant mari_ femme_ ami_ amie_ amis_ copain copine mere_ pere_ frere soeur grand_mere grand_pere bebe_ groupe_',
  past: {
    asks: 'pourquoi_est pourquoi_a pourquoi_la_ pourquoi_le_ pourquoi_elle quand_est quand_a_ quand_la_ quand_le_ qui_a_ qui_etait quelle_annee quel_siecle combien_de_personnes pendant_la y_a_t_il_eu y_a_eu',
    us: 'je_ j_ me_ m_ mon_ ma_ mes_ nous_ on_ notre_',
    harm: 'tombe_ tombee_ est_tombe brule_ incendie sang_ blesse empoison attaque agress disparu_ foule_ inondation',
  },
  hours: {
    one: 'une_heure 1_heure 1h_ 1_h_',
    two: 'deux_heures 2_heures 2h_ 2_h_',
    three: 'trois_heures 3_heures 3h_ quelques_heures',
    four: 'quatre_heures 4_heures 4h_ demi_journee',
  },
  many: 'musees maisons_ eglises monasteres grottes chateaux forteresses tous_les toutes_les',
  nicknames: {
    52: 'Kaliakra',
    64: 'saint Jean de Rila',
    66: 'lacs de Rila; Sept Lacs',
    161: 'Vitocha',
    172: 'Nevski; la cathédrale aux dômes dorés',
    200: 'la soucoupe volante; l’ovni',
  },
  deeds: {
    asparuh: 'fondé la Bulgarie; créé la Bulgarie; fondateur de l’État',
    krum: 'les premières lois; une coupe faite d’un crâne',
    simeon: 'l’âge d’or des lettres',
    samuil: 'les soldats aveuglés',
    'asen-petar': 'le Second Royaume bulgare',
    kaloyan: 'la bataille d’Andrinople; battu les croisés',
    'ivan-asen': 'la bataille de Klokotnitsa',
    kliment: 'inventé l’alphabet cyrillique; l’alphabet bulgare',
    paisiy: 'Histoire slavo-bulgare',
    neofit: 'la première grammaire bulgare',
    rakovski: 'Le Voyageur de la forêt; la Première Légion bulgare',
    levski: 'l’Apôtre de la liberté; les comités secrets',
    botev: 'Hadji Dimitar',
    vazov: 'Sous le joug; L’Épopée des oubliés',
    kableshkov: 'La lettre sanglante',
    benkovski: 'La bande volante',
    rayna: 'cousu le drapeau; le drapeau de l’insurrection',
    konstantinov: 'Baï Ganio',
    'zahari-stoyanov': 'Notes sur les insurrections bulgares',
  },
  heroWishes: {
    life: 'vie_ biographie qui_es_tu raconte ne_a ne_en nee_ naissance enfance parents_ famille mere_ pere_ femme_ marie_ enfants_',
    achievements: 'exploit accompli as_tu_fait tu_as_fait fait_ faits interessant important fier',
    quote: 'citation as_tu_dit tu_as_dit paroles phrase sagesse conseil',
    time: 'quand_ siecle annee epoque periode quel_age',
    battle: 'bataille guerre combat battu ennemi victoire epee arme_ armee peur',
  },
};
