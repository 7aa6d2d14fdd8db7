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
  card: {
    unknown: 'Asta nu o știu.',
    offline: '📡 Fără rețea nu pot să mă uit. Întreabă-mă din nou când apare.',
    nextBest: 'Un răspuns exact nu am, dar iată ce știu:',
    fitting: '🧭 Iată ce ți se potrivește prin apropiere:',
    minutes: '{count} min',
    hours: '{count} h',
    changes:
      '_Programul și prețurile se mai schimbă, iar lunea multe muzee sunt închise. Verifică înainte să pornești._',
    position: '📍 Ești la **{latitude}, {longitude}**.\nCel mai aproape: {name}, {distance}.',
    limit:
      '⏳ Multe întrebări pentru o singură oră! Cât îmi trag sufletul, răspund doar cu ce știu pe de rost.',
    visit: '⏱️ Fă-ți timp cam {time}',
    drive: '🚗 Cu mașina: cam {time}',
    walk: '🚶 Pe jos: cam {time}, la munte mai mult',
    stranger:
      '„{name}” nu e pe lista mea. Caută locul pe harta telefonului: acolo găsești programul și drumul.',
  },
  venues: {
    map: 'Uită-te pe harta telefonului: ea știe ce e deschis acum.',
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
  wishes: {
    danger: {
      words:
        'ajutor ajutati ajuta_ma$ salvati urgenta ne_am_ratacit m_am_ratacit s_a_ratacit ratacit ne_am_pierdut$ m_am_pierdut s_a_pierdut_cop am_pierdut_drum am_pierdut_potec pierduti_pe_ nu_gasesc_drum nu_gasim_drum nu_stiu_unde_sunt nu_stim_unde_suntem a_disparut disparut_cop muscat musca_ intepat sarpe_ vipera urs_ ursul capusa rupt_picior rupt_mana rupt_piciorul mi_am_rupt si_a_rupt fractur luxat scrantit glezna cazut_ am_cazut a_cazut ranit rana_ sangere sange inconstient lesinat nu_respira nu_pot_respira nu_pot_merge sufoc ineaca inec alergi otravi infarct avc_ ma_doare il_doare o_doare doare_ durere_in_ febra vomita varsa_ bolnav imi_e_rau mi_e_rau i_e_rau ii_e_rau ameteli doctor medic_ medicul salvare ambulant spital politi pompier incendiu foc_in_ arde_ accident salvamont blocat blocati avalansa inundati ataca_ m_a_atacat ne_a_atacat urmareste ameninta insolati hipotermi inghet deshidrat arsura ars_la_ se_intuneca ametit ameteste nu_ma_simt_bine nu_se_simte_bine ma_simt_rau se_simte_rau nu_poate_merge nu_se_poate_ridica nu_poate_respira nu_pot_cobori nu_putem_cobori tremura palid mistret caini_vagab cainii_ne_ ma_urmar suicid sinucid vreau_sa_mor m_am_taiat s_a_taiat m_am_lovit s_a_lovit alunecat un_lup_ urgent$ fum_ genunchi burta_ stomac ma_hartuieste hartui nu_vad_potec nu_vad_drum ceata_deasa in_ceata nu_misca nu_se_misca nu_raspunde nu_reactioneaza nu_se_trezeste viespe albina umflat insarcinata contractii convulsii epilep diabet astm epuizat ia_foc arde_padurea s_a_lovit_la si_a_spart respira_greu nu_vorbeste capuse palpitat transpira carcei crampe convulsi luat_foc',
      answer:
        '🆘 La nevoie sună la **112**. E gratuit și un singur număr te leagă cu medicii, poliția, pompierii și salvamontul.\n\nSpune ce s-a întâmplat, câți sunteți și unde sunteți. Rămâi pe fir până ți se spune să închizi.',
    },
    storm: {
      words: 'furtuna fulger tunete_ tuna_ trasnet',
      answer:
        '⛈️ Pe furtună, coboară de pe vârf și de pe creastă. Stai departe de copaci izolați, de apă și de metal și nu te adăposti sub o stâncă ieșită în afară. La nevoie, sună la **112**.',
    },
    safe: {
      words: 'pericul sigur_ siguranta ursi_ serpi_ alunecos animale_salbatice',
      answer:
        'De aici nu pot să-mi dau seama dacă azi e sigur. Întreabă la fața locului, rămâi pe potecă și în spatele balustradei și nu intra unde e închis. La nevoie sună la **112**.',
    },
    lost: {
      words:
        'furat furt_ hot_ hoti_ buzunar jefuit pierdut_ pierdut_p_ pierdut_t_ pierdut_b_ portofel pasaport buletin act_ acte_ actele carte_de_identitate ambasad consulat uitat_ geanta_ nu_gasesc nu_gasim pacalit inselat teapa_ nu_mi_gasesc',
      answer:
        'Pentru lucruri furate sau acte pierdute, mergi la cea mai apropiată secție de poliție sau sună la **112**. Fără pașaport, caută și ambasada țării tale. Dacă ai uitat ceva la un obiectiv, întreabă la casa lui de bilete.',
    },
    inside: {
      words:
        'frig_in_pest frig_inauntru frig_in_ temperatura_in_ temperatura_dinaunt grade_in_ grade_sunt_in racoare_ geaca 12_grade jacheta',
      answer:
        'La mănăstiri și biserici, acoperă-ți umerii și genunchii. Pentru cetăți și peșteri, ia încălțăminte solidă, iar la peșteri și o jachetă: înăuntru e răcoare chiar și în august.',
    },
    season: {
      words:
        'cel_mai_bun_moment cea_mai_buna_perioada cand_e_mai_bine cand_e_cel_mai_bine ce_sezon mai_putina_lume multa_lume',
      answer:
        '🌄 Cel mai liniștit e dimineața devreme și în zilele lucrătoare. Pentru muntele înalt, lunile bune sunt de la sfârșitul lui iunie până în septembrie; pornește devreme, fiindcă furtunile vin după-amiaza.',
    },
    weather: {
      words:
        'vremea_ cum_e_vremea vreme_ prognoz o_sa_ploua va_ploua o_sa_ninga va_ninge zapada_ cate_grade temperatur va_fi_cald va_fi_frig e_frig vant_',
      answer:
        'Prognoză nu am și nu vreau să ghicesc. Verific-o dimineața și pornește devreme: la munte furtunile vin mai ales după-amiaza.',
    },
    toilet: {
      words: 'toalet wc_ baie_ buda_ pipi_ scutec infasat',
      answer:
        '🚻 Toaletele nu le am pe listă. Întreabă la casa de bilete sau la cel mai apropiat local; pe drum, le găsești la benzinării.',
    },
    pharmacy: {
      words:
        'farmaci medicament pastil_ pastile aspirin paracetamol ibuprofen nurofen plasture bandaj calmant crema_de_soare dentist',
      answer:
        '💊 Farmaciile nu le am pe listă. Caută „farmacie” pe harta telefonului: îți arată și care e deschisă acum. Dacă e urgent, sună la **112**.',
    },
    fuel: {
      words:
        'benzin motorina alimentez alimentam peco_ statie_de_incarcare incarc_masina masina_electrica pana_de_cauciuc cauciuc vulcaniz service_auto mecanic_ masina_s_a_stricat nu_porneste tractare',
      answer:
        '⛽ Benzinăriile și service-urile nu le am pe listă. Caută-le pe harta telefonului și fă plinul înainte de munte. Dacă mașina s-a oprit într-un loc periculos, sună la **112**.',
    },
    parking: {
      words: 'parca_ parcam parcare parchez parcheaza las_masina lasam_masina rulota autorulota',
      answer:
        '🅿️ Parcările nu le am pe listă. Uită-te pe harta telefonului sau întreabă la casa de bilete. În centrul orașelor mari, parcarea se plătește.',
    },
    suits: {
      words:
        'scaun_cu_rotile carucior carut handicap dizabilit accesibil se_descurca e_greu_ e_usor_ e_dificil abrupt multe_trepte multe_scari batrani_ varstnici bunica_ bunicul_ cu_bebe cu_un_bebe de_6_ani de_5_ani de_4_ani de_7_ani de_3_ani ani_poate carje lift_pentru persoane_in_varsta pentru_un_copil e_potrivit este_potrivit greu_pentru obositor',
      answer:
        '♿ Pentru rampă, lift și cărucior întreabă la casa de bilete înainte să urci. Iată ce știu despre loc:',
    },
    rules: {
      words:
        'poze_ poza_ fotograf filmez selfi blit_ drona_ caine cainele caini animale_ animal_ fumat fumez bagaj_ bagaje garderoba catel_ catelul',
      answer: 'Asta nu o știu, și se hotărăște la fața locului: întreabă la casa de bilete înainte să intri.',
    },
    exchange: {
      words:
        'schimb_valutar casa_de_schimb schimb_bani schimba_bani schimbam_bani schimb_lei schimb_leva schimba_lei schimba_leva schimb_euro schimba_euro schimbam_lei',
      answer:
        '💶 Banii străini se schimbă la bancă sau la casa de schimb: uită-te la curs și la comision înainte să-i dai. Cu leve nu se mai plătește, dar Banca Națională a Bulgariei le schimbă în euro fără comision și fără termen.',
    },
    cash: {
      words: 'bancomat atm_ banca_ banci_ scot_bani scoate_bani',
      answer:
        '🏧 Bancomatele nu le am pe listă. Uită-te pe harta telefonului. În orașe găsești peste tot, dar în sate și la cabane de multe ori nu.',
    },
    lift: {
      words: 'telescaun telecabin telegondol teleferic gondola',
      answer:
        '🚡 Programul telescaunului nu îl urmăresc. Înainte să urci, întreabă la stația de jos când coboară ultimul: pe vânt puternic se oprește mai devreme.',
    },
    vignette: {
      words: 'vinieta vinieta_ vigneta rovinieta taxa_de_drum autostrada',
      answer:
        '🛣️ În afara orașelor, mașinile au nevoie de vinietă electronică. Cumpăr-o înainte să pornești: online, de la sistemul național de taxare, sau de la o benzinărie. Verifică numărul mașinii înainte să plătești.',
    },
    transport: {
      words:
        'autobuz autocar microbuz tren_ trenul trenuri gara_ autogara taxi tramvai metrou avion zbor_ aeroport feribot bac_ trafic_ ambuteiaj inchiri autostop transport_public maxi_taxi naveta rent_a_car',
      answer:
        '🚌 Orare, tarife și trafic nu urmăresc. Verifică la gară sau pe site-ul transportatorului, iar pentru taxi întreabă la cel mai apropiat hotel.',
    },
    events: {
      words:
        'concert eveniment festival petrecere club_ cluburi viata_de_noapte cinema spectacol ce_se_intampla_diseara',
      answer:
        '🎭 Concerte și sărbători nu urmăresc. Întreabă la centrul de informare turistică: acolo știu ce e diseară.',
    },
    beach: {
      words: 'plaja plaje inot inota baie_in_ ne_scaldam scalda piscina strand aquapark ape_termale',
      answer:
        '🏖️ Plajele și piscinele nu le am pe listă. Uită-te pe harta telefonului și intră în apă unde e salvamar.',
    },
    power: {
      words: 'wifi wi_fi_ priza incarc_telefon incarca_telefon incarcator baterie bateria',
      answer:
        '🔌 Unde e Wi-Fi sau o priză nu știu: întreabă la cel mai apropiat local. Vizitele se înregistrează și fără rețea.',
    },
    trouble: {
      words: 'aplicatia_nu_ nu_se_incarca nu_incarca_ se_blocheaza_apl crapa_ bug_',
      answer:
        '🔧 Închide aplicația și deschide-o din nou. Dacă nu ajută, verifică conexiunea și actualizările. Vizitele înregistrate rămân.',
    },
    settings: {
      words:
        'limba_ limbii limba$ setari setarile notificari opresc_sunet oprit_sunet in_engleza$ pe_engleza',
      answer: '⚙️ Limba, notificările și vocea se schimbă în Setări.',
    },
    checkIn: {
      words:
        'bifez bifeaza bifat vizita_in_calcul luat_vizita vizita_nu_ nu_mi_a_luat nu_mi_ia_viz nu_se_inregistr inregistrez_vizita inregistrez_o_viz marchez_vizita check_in_ checkin',
      answer:
        '📍 Vizita se socotește la mai puțin de 200 de metri de obiectiv. Deschide-i pagina și apasă butonul de vizită. Dacă nu merge, vezi că GPS-ul e pornit, ieși în loc deschis și încearcă din nou.',
    },
    medal: {
      words: 'medali',
      answer:
        '🏅 Medaliile țin de trasee: bronz pentru cam o treime din obiective, argint pentru două treimi, aur pentru toate.',
    },
    gift: {
      words: 'trimit_punct trimite_punct daruiesc_punct dau_punct dau_din_punct transfer_punct puncte_unui',
      answer: '🎁 Punctele se dăruiesc din Magazin, cu Trimite puncte.',
    },
    unlock: {
      words: 'debloc erou_nou eroi_noi',
      answer: '⚔️ Un erou se deblochează când vizitezi locurile legate de el. Sunt pe pagina lui.',
    },
    collection: {
      words: 'stampil artefact colecti cartonas',
      answer:
        '📖 Ștampilele, cartonașele și artefactele vin odată cu vizitele. Ștampilele tale sunt în pașaportul călătorului, în profil.',
    },
    account: {
      words: 'contul_ cont_ parola deconect delog sterg_cont profilul_ profil_ schimb_numele',
      answer:
        '👤 Numele și poza se schimbă în profil. Ieșirea și ștergerea contului sunt jos de tot, în Setări.',
    },
    offline: {
      words:
        'internet offline fara_semnal fara_retea fara_net semnal_ retea_ date_mobile fara_internet descarc_harta',
      answer:
        'Vizitele se înregistrează și fără rețea: telefonul le păstrează și le trimite imediat ce are semnal. Hărțile și drumurile cer conexiune, așa că uită-te la ele înainte să pornești spre munte.',
    },
    euro: {
      words:
        'valuta moneda_ numerar cash_ platesc_cu_ platim_cu_ plati_cu_ platesc_in_ plata_cu_ cu_cardul accepta_ bacsis leva_ leve_ se_plateste_in_ lei_',
      answer:
        'Din 1 ianuarie 2026, în Bulgaria se plătește în euro. În muzeele mici, la mănăstiri și la cabane, ia la tine și bani în numerar.',
    },
    dress: {
      words: 'imbrac haine incalta pantof ghete pantaloni_scurti fusta batic umeri adidasi',
      answer:
        'La mănăstiri și biserici, acoperă-ți umerii și genunchii. Pentru cetăți și peșteri, ia încălțăminte solidă, iar la peșteri și o jachetă: înăuntru e răcoare chiar și în august.',
    },
    badge: { words: 'insign' },
    mission: { words: 'misiun provocare' },
    progress: { words: 'progres statistic am_vizitat am_fost_ am_vazut in_total' },
    level: {
      words: 'nivel puncte_am_ punctele_mele am_puncte mi_au_ramas mi_a_ramas mai_am_de_ cate_mai clasament',
    },
    points: {
      words: 'puncte_ punctele xp_',
      answer:
        'XP sunt punctele tale. Le aduc vizitele, misiunile, întrebările și insignele. Cu ele crești de la Turist la Legendă. Cel mai mult câștigi când bifezi toate obiectivele unui oraș.',
    },
    water: {
      words:
        'apa_potabila apa_de_la_robinet apa_de_robinet bea_apa beau_apa umplu_sticla cismea izvor_cu_apa se_poate_bea apa_de_baut',
      answer:
        '💧 Apa de la robinet din orașe e de obicei bună de băut. La o cișmea uită-te la tăbliță. Pentru munte ia apă din oraș.',
    },
    eat: {
      words:
        'peste_ mancam mananc manca_ mancare foame flamand infomet restaurant pranz cina_ cinam mic_dejun cafea cafenea cafeaua bar_ baruri bere_ pizz bea_ bem_ beau_ sete_ inghetat gustare gustam taverna birt vegetarian vegan vin_ vinuri crama degust gust_ mancat',
    },
    sleep: {
      words:
        'hotel hostel cazare cazam dorm_ dormi dormim pensiune innopt peste_noapte camping cort_ cortul camera_pentru camere_ apartament pat_pentru cazati',
    },
    nearest: {
      words: 'cel_mai_apropiat cea_mai_apropiata cele_mai_apropiate cel_mai_aproape cea_mai_aproape',
    },
    fullDay: { words: 'toata_ziua o_zi_intreaga zi_intreaga ziua_intreaga' },
    route: {
      words:
        'traseu$ traseu_pentru un_traseu traseu_de_ itinerar plan_pentru un_plan 2_ore 3_ore 4_ore doua_ore trei_ore patru_ore cateva_ore jumatate_de_zi_ o_zi_ 2h_ 3h_',
    },
    price: {
      words:
        'cat_costa cat_e_intr cat_e_bil cat_este_intr cat_este_bil cat_face cat_dau costa_ pret bilet intrare_ intrarea taxa_ tarif reducere student elevi pensionar se_plateste_int trebuie_sa_plat platesc_int si_pentru_copii dar_pentru_copii si_copiii e_gratis e_gratuit este_gratuit intrarea_e_lib scump ghid_ ghidaj audioghid platesc platim',
    },
    shop: {
      words: 'suvenir cumpar magazin_ magazine_ supermarket piata_ cadou magnet cartela_sim',
      answer:
        '🛍️ Magazinele nu le am pe listă. Multe muzee vând suveniruri la casa de bilete; pentru altceva, uită-te pe harta telefonului.',
    },
    built: {
      words:
        'construit constru cladit_ ridicat_ zidit fondat intemeiat ctitor creat_ arhitect ce_an_ ce_secol ce_veac din_cand vechi_ veche_ vechime ridica_ inalta_ ridicat zidir proiect',
    },
    fate: {
      words:
        'ce_s_a_intamplat s_a_intamplat intamplat_aici murit_aici au_murit batali lupta_ luptele razboi cazut_cet cazut_ cazuta_ caderea cucerit cuceri asedi distrus daramat abandonat parasit ars_ ruine_ ruinele incendiu asediu',
    },
    hours: {
      words:
        'deschis deschide inchis inchide program_ programul orar_ pana_la_ce_ora la_ce_ora de_la_ce_ora pana_cand ce_ora ultima_intrare luni_ marti_ miercuri joi_ vineri sambata duminic sarbatori weekend',
    },
    phone: { words: 'telefon numar_de_tel numarul_ sun_la_ contactez' },
    long: { words: 'cat_dureaza cat_timp dureaza cate_ore cat_ia_ cat_sta' },
    life: { words: 'scris_ murit moarte nascut spanzurat ingropat inmormant casatorit ucis' },
    way: {
      words:
        'departe cat_mai_e_ cat_e_pana cat_este_pana cum_ajung cum_se_ajunge cum_merg cum_mergem cum_pot_ajunge distant kilometr km_ drumul_spre drum_spre drumul_catre unde_e_ unde_este unde_se_afla unde_se_gaseste indicati navig pana_la_ pe_jos_pana pe_jos_la_ cu_masina_pana cat_fac_pana cat_timp_pana cat_timp_fac cati_km cum_ma_intorc cum_ne_intoarcem drum_pana',
    },
    go: { words: 'la_drum$ hai$ du_ma_ condu_ma_ mergi$ du_te$' },
    legend: {
      words:
        'legend poveste_ povesti_ povestea$ basm fantom bantui infrico secret taina mister mit_ mituri mitolog folclor o_poveste',
    },
    more: { words: 'inca_ inca$ mai_mult$ mai_multe_' },
    others: { words: 'alta_ alt_ altceva alte_ alti_ urmato ce_mai_e_ ce_mai_pot ce_mai_put' },
    kids: {
      words:
        'copii copil_ copilul copiii copiilor copilas bebelus bebe_ familie nepot nepoti loc_de_joaca pusti',
    },
    rain: { words: 'ploua ploaie la_adapost adapost la_interior prea_cald prea_frig canicul ploua_' },
    free: { words: 'gratis gratuit fara_bani fara_plata' },
    where: { words: 'unde_sunt_ unde_sunt$ unde_suntem unde_ma_aflu ce_oras_e_' },
    able: {
      words:
        'ce_poti ce_stii_sa_ ce_faci_tu_ cum_functioneaza cum_merge_aplic cum_se_joaca cum_folosesc la_ce_e_buna ce_e_aplicatia ce_te_pot ma_poti_ajuta ma_ajuti',
    },
    thanks: {
      words: 'mersi multumesc multumim super$ ok$ perfect$ bine$ grozav$ am_inteles$',
      answer: 'Cu plăcere. Drum bun!',
    },
    sorry: {
      words:
        'prost_ proasta inutil idiot tampit nu_ma_ajuti nu_ajuti nu_intelegi nu_e_adevarat gresit raspuns_gresit taci_',
      answer: 'Iartă-mă, nu te-am înțeles bine. Încearcă altfel.',
    },
    who: {
      words:
        'cine_esti esti_om_ esti_un_ esti_real robot cum_te_cheama numele_tau inteligenta_art cati_ani_ai_',
      answer: 'Sunt **Bătrânul călător**, ghidul acestei aplicații. Nu sunt om, dar știu drumul.',
    },
    bye: { words: 'la_revedere pa$ pa_pa_ noapte_buna pe_curand', answer: 'Drum bun și pe curând!' },
    hello: {
      words: 'buna$ buna_ziua buna_seara buna_dimineata salut servus ce_faci$ ce_mai_faci hei_',
      answer: 'Salut, călătorule! Cât e drum, e bine. Încotro?',
    },
    near: {
      words:
        'aproape_ aproape$ apropier prin_zona pe_aici imprejur in_jur langa_ prin_preajma pe_jos vecinat',
    },
    worth: {
      words:
        'merita_sa merita_viz merita_ merita$ e_frumos e_interesant are_rost ce_e_inauntru ce_este_inauntru ce_vedem_inauntru',
    },
    see: {
      words:
        'ce_vizit ce_vedem ce_vad_ ce_sa_vad ce_putem ce_pot_ ce_e_de_ ce_facem ce_sa_fac ce_este_de_ ce_e_pe_ de_vazut de_vizitat de_facut recomand recomanzi propui sugera sugesti idee_ idei_ unde_merg_ unde_mergem unde_sa_merg vizitam vizita_ arata_mi_ obiective_ atracti interesant_de_ ceva_interesant ne_plictis plimb cel_mai_frumos cea_mai_frumoasa',
    },
    facts: {
      words:
        'inalt_ inalta_ inaltime adanc pictat trait_ locuit reprezint trepte cate_persoane lungime calugar',
    },
    about: {
      words:
        'povesteste spune_mi_ zi_mi_ informati despre_ istori ce_este_ ce_e_ celebr interesant important explica vorbeste',
    },
    small: {
      words:
        'regiun judet cine_ ce_ care_ cand_ unde_ de_ce_ de_ cum_ cat_ cata_ cati_ cate_ si_ sau_ dar_ daca_ nu_ da_ e_ este_ sunt_ suntem era_ fost_ fi_ a_ am_ ai_ au_ are_ avem_ aveti_ o_ un_ una_ unei niste_ vreo_ vreun_ la_ in_ din_ pe_ cu_ fara_ pentru_ prin_ spre_ catre_ pana_ intre_ al_ ale_ lui_ ei_ lor_ sa_ se_ s_ mi_ ma_ te_ ne_ va_ le_ il_ ii_ i_ eu_ noi_ tu_ voi_ el_ ea_ meu_ mea_ mei_ mele_ nostr acest aceasta acesta asta_ acel_ aici_ aicea acolo_ azi_ astazi maine_ acum_ diseara seara_ dimineata dupa_ apoi_ pot_ poate_ putem_ poti_ putea vreau_ vrem_ as_ vrea_ caut_ cautam trebuie_ nevoie stiu_ stii_ rog_ te_rog ceva_ undeva cineva foarte_ mult_ multe_ mai_ putin_ bun_ buna_ bune_ bine_ frumos ieftin loc_ locul locuri obiectiv oras_ orasul sat_ zona_ zi_ ziua_ ora_ ore_ an_ ani_ exact_ tocmai cheama_ numeste noi_ si_noi mergem_ merge_ facem_ intra_ intram adult adulti urca_ urcat_ urc_ usor_ greu_ adevarat bulgaria inclus inapoi',
    },
  },
  sorts: {
    unesco: 'unesco patrimoniu',
    cave: 'pester grota',
    monastery: 'manastir',
    church: 'biseric catedral capel paraclis bazilic',
    fortress: 'cetat fortareat castel',
    museum: 'muze',
    house: 'casa_ case_ casele_',
    monument: 'monument_ monumente memorial_ statui',
    tomb: 'mormant mormint',
    waterfall: 'cascad',
    lake: 'lac_ lacul_ lacuri',
    peak: 'varf_ varful_ varfuri munte_ muntele_',
    gorge: 'chei_ cheile defileu canion',
    roman: 'roman_ romana romane antic',
    thracian: 'trac_ trace_ traci_ tracic',
    rocks: 'stanci stanca_ piramide',
  },
  pointers: {
    there: 'acolo_',
    first: 'primul_ prima_',
    second: 'al_doilea a_doua_',
    third: 'al_treilea a_treia_',
    last: 'ultimul_ ultima_',
  },
  people:
    'copil fiul_ fiica baiat fetita fata_mea sotia_ sotul_ prieten mama_ tata_ fratele sora_ bunic nepot bebe grupul_',
  past: {
    asks: 'de_ce_a_ de_ce_s_a de_ce_au_ cand_a_ cand_s_a_ cand_au_ cine_a_ cine_au_ ce_an_ ce_secol cati_oameni in_timpul a_fost_vreod au_fost',
    us: 'mi_ ma_ m_ ne_ imi_ eu_ noi_ sunt_ suntem_',
    harm: 'cazut_ a_cazut ranit sange incendiu arde_ ars_ otravi ataca_ inundati disparut a_disparut',
  },
  hours: {
    one: 'o_ora_ 1_ora 1h_',
    two: 'doua_ore 2_ore 2h_',
    three: 'trei_ore 3_ore 3h_ cateva_ore',
    four: 'patru_ore 4_ore 4h_ jumatate_de_zi_',
  },
  many: 'muzee_ muzeele case_ casele_ biserici_ bisericile manastiri_ manastirile pesteri_ pesterile cetati_ cetatile toate_',
  nicknames: {
    52: 'Caliacra',
    64: 'Sfântul Ioan de Rila',
    66: 'lacurile Rila; Șapte Lacuri',
    161: 'Vitoșa',
    172: 'Nevski; catedrala cu cupole aurii',
    200: 'farfuria zburătoare; ozeneul',
  },
  deeds: {
    asparuh: 'întemeiat Bulgaria; creat Bulgaria; întemeietorul statului',
    krum: 'primele legi; cupă din craniu',
    simeon: 'veacul de aur al cărților',
    samuil: 'soldații orbiți',
    'asen-petar': 'Al Doilea Țarat Bulgar',
    kaloyan: 'bătălia de la Adrianopol; învins cruciații',
    'ivan-asen': 'bătălia de la Klokotnița',
    kliment: 'inventat alfabetul chirilic; alfabetul bulgar',
    paisiy: 'Istoria slavo-bulgară',
    neofit: 'prima gramatică bulgară',
    rakovski: 'Călătorul din pădure; Prima Legiune Bulgară',
    levski: 'Apostolul libertății; comitetele secrete',
    botev: 'Hadji Dimitar',
    vazov: 'Sub jug; Epopeea celor uitați',
    kableshkov: 'Scrisoarea însângerată',
    benkovski: 'Ceata zburătoare',
    rayna: 'cusut steagul; steagul răscoalei',
    konstantinov: 'Bai Ganio',
    'zahari-stoyanov': 'Însemnări despre răscoalele bulgare',
  },
  heroWishes: {
    life: 'viata biografi cine_esti povesteste nascut copilari parinti famili mama_ tata_ sotie casatorit copii_',
    achievements: 'realiz ai_facut fapte_ fapta interesant important mandru',
    quote: 'citat ai_spus cuvinte fraza intelepciune sfat',
    time: 'cand_ secol an_ anul epoca perioada cati_ani',
    battle: 'batali razboi lupta luptat dusman victori sabie arma_ armata frica teama',
  },
};
