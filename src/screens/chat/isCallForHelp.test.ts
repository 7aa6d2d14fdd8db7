import { createGuideTextContext } from '@/components/chat/useGuideTextContext';
import { understandQuestion } from '@/rules/guide/understandQuestion';
import { loadGuideTexts } from '@/translations/loadContent';
import { useLanguageStore, type Locale } from '@/translations/useLanguageStore';

import { detectQuestionLanguage } from './detectQuestionLanguage';
import { isCallForHelp } from './isCallForHelp';

type Said = Readonly<Record<'calls' | 'questions', readonly string[]>>;

/** What players write to a hero: calls for help, and questions on his own life and death. */
const SAID: Readonly<Record<Locale, Said>> = {
  bg: {
    calls: ['Помощ, баща ми падна и не мърда', 'изгубихме се, ти знаеш ли пътя?', 'човек падна от скалата'],
    questions: [
      'Болеше ли те, когато те обесиха?',
      'Как умря?',
      'Кой те уби?',
      'Ранен ли беше?',
      'Страхуваше ли се?',
    ],
  },
  en: {
    calls: ['can you help me, i broke my leg', 'a man fell off the cliff', 'i want to die'],
    questions: ['how did you die', 'were you wounded at Shipka?', 'did you want to die', 'who killed you'],
  },
  ru: {
    calls: ['ты можешь помочь? жена не дышит', 'заблудились, ты знаешь дорогу?'],
    questions: ['как ты умер', 'ты был ранен на Шипке?', 'Тебе было больно, когда тебя повесили?'],
  },
  es: {
    calls: ['¿puedes ayudarme? mi mujer no respira', 'un hombre se cayó por el acantilado'],
    questions: ['¿cómo moriste?', '¿fuiste herido?', '¿te hirieron en Shipka?'],
  },
  fr: {
    calls: ['tu peux venir ? un homme est tombé de la falaise', 'on est perdus dans la forêt'],
    questions: ['comment es-tu mort ?', 'as-tu été blessé à Chipka ?', 'tu es tombé de cheval ?'],
  },
  ro: {
    calls: ['poți să mă ajuți? soția mea nu respiră', 'un om a căzut de pe stâncă'],
    questions: ['cum ai murit?', 'ai fost rănit la Șipka?', 'te-au otrăvit?'],
  },
  el: {
    calls: ['χαθήκαμε, εσύ ξέρεις τον δρόμο;', 'ένας άνθρωπος έπεσε από τον γκρεμό'],
    questions: ['πώς πέθανες;', 'τραυματίστηκες στη Σίπκα;', 'πόνεσες όταν σε κρέμασαν;'],
  },
  zh: {
    calls: ['你能帮忙吗 有人掉下去了', '我们在森林里迷路了'],
    questions: ['你是怎么死的', '你在希普卡受伤了吗', '你流了很多血吗'],
  },
};

test.each(Object.entries(SAID))(
  '%s: a hero tells calls for help from questions on his past',
  async (locale, said) => {
    await useLanguageStore.getState().setLocale(locale as Locale);
    await loadGuideTexts();
    const voice = createGuideTextContext(useLanguageStore.getState());
    const heard: string[] = [];
    for (const text of [...said.calls, ...said.questions]) {
      const language = await detectQuestionLanguage(text, voice);
      if (isCallForHelp({ ...understandQuestion(text, language), language })) heard.push(text);
    }
    expect(heard).toEqual(said.calls);
  },
);
