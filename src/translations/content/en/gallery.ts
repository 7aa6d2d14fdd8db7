import type { NamesOf } from '../names';

export const gallery: NamesOf<'gallery'> = {
  artifacts: {
    'trakijski-jrec': { nameBg: 'Thracian Warrior' },
    'mech-kubrat': { nameBg: "Kubrat's Sword" },
    'krumova-chasha': { nameBg: "Krum's Cup" },
    'tsar-samuil-korona': { nameBg: "Samuil's Crown" },
    'prasten-kaloyan': { nameBg: "Kaloyan's Ring" },
    'skiptar-simeon': { nameBg: "Simeon's Scepter" },
    'preslav-zlatna-tsarkva': { nameBg: 'The Golden Church of Preslav' },
    'krast-boris-i': { nameBg: 'Cross of Boris I' },
    'istoriq-slawqnobylgarska': { nameBg: "Paisius's History" },
    'rafailov-krast': { nameBg: "Raphael's Cross" },
    'radetzky-korab': { nameBg: 'The Ship Radetzky' },
  },
  scenes: {
    'oborishte-scene': { hintBg: '📍 Visit the historic site of Oborishte near Panagyurishte' },
    'botev-kozloduy': {
      nameBg: 'The Landing at Kozloduy',
      hintBg: '📍 Visit the Steamer Radetzky Museum in Kozloduy',
    },
    'zalavyaneto-levski': { nameBg: 'The Capture of Levski', hintBg: '📍 Visit the Kakrina Inn near Lovech' },
    'batak-scene': { hintBg: '📍 Visit the historic Sveta Nedelya Church in Batak' },
  },
  creatures: {
    vampir: { nameBg: 'Vampire' },
  },
  uniqueRewards: {
    'oganqt-na-shipka': {
      nameBg: 'The Fire of Shipka',
      hintBg:
        '🏆 Visit the sites of the Russo-Turkish War (Pleven + Shipka) and complete the April Uprising mission',
    },
    'tarnovska-korona': {
      nameBg: 'The Crown of Tarnovo',
      hintBg: '🏆 Visit Tsarevets, Pliska and Preslav and complete the Bulgarian Tsars mission',
    },
    'salzata-na-rila': {
      nameBg: 'The Tear of Rila',
      hintBg:
        '🏆 Visit Rila Monastery, the Stob Pyramids and the Rila Lakes and complete the Holy Sites mission',
    },
    'zlatoto-na-trakite': {
      nameBg: 'The Gold of the Thracians',
      hintBg:
        '🏆 Visit both sites in Madara and the museum in Kardzhali and complete the mission The Mystical World of the Thracians',
    },
    'pazitel-na-balgariq': {
      nameBg: 'Guardian of Bulgaria',
      hintBg: '🏆 Visit 200 places and unlock all 4 unique rewards',
    },
  },
  routeRewards: {
    monasteries: { nameBg: 'The Holy Places' },
    'ilinden-preobrazhenie': { nameBg: 'The Ilinden Uprising' },
    'liberation-war': { nameBg: 'The Shipka Monument' },
  },
  camera: {
    'rafailov-krast': "Raphael's Cross",
    'coin-tsar-ivan-asen': 'Coin of Ivan Asen II',
    'rev-orajia': 'Revolutionary Arms',
    'bust-sevt-iii': 'Bust of Seuthes III',
    'paisiy-istoriya': 'Slavic-Bulgarian History',
    'pechat-BRCK': 'Seal of the Revolutionary Committee',
    'znameto-na-shipka': 'Russo-Turkish War',
  },
};
