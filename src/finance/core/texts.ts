/** The texts that screens name by key. */
const englishTexts: Record<string, string> = {
  'common.ok': 'OK!',
  'common.cancel': 'Cancel',
  'common.back': 'Back',
  'plentora.curatedForYou.text': 'Financial products for people like you',
  'curatedForYou.desc': 'Financial products for people like you',
  'plentora.profile.heading': 'Your personal profile',
  'plentora.profile.button': 'complete your profile',
  'plentora.profile.buttonComplete': 'View your profile',
  'plentora.service.heading': 'Service recommendations',
  'plentora.service.text': 'to upgrade your existing services',
  'plentora.spendingAnalysis.text': 'to make you aware of your spendings',
  'plentora.spendingAnalysis.button': 'Create budget & manage expenses',
  'plentora.budgetAnalysis.text': 'to take smarter financial decisions',
  'welcomeScreen.poweredBy': 'POWERED BY PLENTORA',
  'welcomeScreen.readyForLaunch': 'Ready for launch.',
  'welcomeScreen.continue': 'CONTINUE',
  'demoScreen.howTo': 'HOW TO',
  'demoScreen.title': 'What’s In This Stack?',
  'demoScreen.tagLine': 'Congratulations, you have a program to build on.',
  'demoScreen.debugging': 'Open in the desktop debugger',
  'demoScreen.debuggingHint.ios':
    'Start the desktop debugger before the program, on the same machine.',
  'demoScreen.debuggingHint.android':
    'Forward the debugger’s port to the phone before you start it.',
  'demoScreen.demoList': 'Demo List',
  'demoListScreen.title': 'Demo List',
};

const tables: Record<string, Record<string, string>> = {
  en: englishTexts,
  ja: { 'common.ok': 'OK 🇯🇵', 'common.cancel': 'Cancel 🇯🇵', 'common.back': 'Back 🇯🇵' },
};

const locale = Intl.DateTimeFormat().resolvedOptions().locale || 'en';

/** Facts of the bank beside each other, as in "08:30PM • Food". One that it leaves out leaves no mark. */
export function sideBySide(facts: readonly (string | undefined)[], mark = ' • '): string {
  return facts.filter(Boolean).join(mark);
}

export type TextOptions = Record<string, string | number>;

/** The text of a key in the phone's language, else in English, with "{{name}}" filled from the options. */
export function translate(key: string, options: TextOptions = {}): string {
  const [language = 'en'] = locale.split('-');
  const text = tables[locale]?.[key] ?? tables[language]?.[key] ?? englishTexts[key] ?? '';
  return text.replace(/\{\{(\w+)\}\}/g, (_, name) => String(options[name] ?? ''));
}
