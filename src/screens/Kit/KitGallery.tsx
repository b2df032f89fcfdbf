import { useEffect, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { ButtonTag } from '@/components/common/ButtonTag';
import { DialogHost } from '@/components/common/DialogHost';
import { Title } from '@/components/common/Title';
import { loadBuiltInTexts } from '@/localization/builtInTexts';
import { type Localization, LocalizationContext, localize } from '@/localization/useTexts';
import { rootReducer } from '@/state/rootReducer';
import { colors } from '@/theme/theme';
import { useAppFonts } from '@/theme/useAppFonts';
import { AnswersPage } from './AnswersPage';
import { AtomsPage } from './AtomsPage';
import { ButtonsPage } from './ButtonsPage';
import { ChoicesPage } from './ChoicesPage';
import { FramePage } from './FramePage';
import { HomePage } from './HomePage';
import { InputsPage } from './InputsPage';
import { LearningPage } from './LearningPage';
import { MembersPage } from './MembersPage';
import { MoleculesPage } from './MoleculesPage';
import { MotionPage } from './MotionPage';
import { PicturesPage } from './PicturesPage';
import { QuestionsPage } from './QuestionsPage';
import { RowsPage } from './RowsPage';
import { ScanPage } from './ScanPage';
import { ScorePage } from './ScorePage';
import { SharedPage } from './SharedPage';
import { type Company, companies, type TextSet, texts } from './samples';
import { TextsPage } from './TextsPage';
import { VocabularyPage } from './VocabularyPage';

const pages = {
  buttons: ButtonsPage,
  texts: TextsPage,
  vocabulary: VocabularyPage,
  pictures: PicturesPage,
  atoms: AtomsPage,
  inputs: InputsPage,
  choices: ChoicesPage,
  molecules: MoleculesPage,
  frame: FramePage,
  motion: MotionPage,
  answers: AnswersPage,
  score: ScorePage,
  learning: LearningPage,
  questions: QuestionsPage,
  members: MembersPage,
  shared: SharedPage,
  rows: RowsPage,
  scan: ScanPage,
  home: HomePage,
};

function storeOf(company: Company) {
  const settings = companies[company];
  const state = rootReducer(undefined, { type: 'initial' });
  const data = { ...state.auth.data, launch: { ...state.auth.data.launch, settings } };
  // A constant state: the kit changes nothing and sends nothing.
  return legacy_createStore(() => ({ ...state, auth: { ...state.auth, data } }));
}

/**
 * Every component of the kit in its states, with companies' colours, long texts and other scripts.
 * `EXPO_PUBLIC_KIT=1` starts the app with it.
 */
export function KitGallery() {
  const [page, setPage] = useState<keyof typeof pages>('buttons');
  const [company, setCompany] = useState<Company>('none');
  const [textSet, setTextSet] = useState<TextSet>('short');
  const [localization, setLocalization] = useState<Localization>();
  const { language } = texts[textSet];
  const Page = pages[page];
  // The list of this page scrolls itself.
  const Frame = page === 'rows' ? View : ScrollView;
  useEffect(() => {
    loadBuiltInTexts(language).then((own) => setLocalization(localize(own)));
    // Browsers need the language to break lines.
    if (Platform.OS === 'web') document.documentElement.lang = language;
  }, [language]);
  const hasFonts = useAppFonts();
  if (!hasFonts || !localization) return null;
  return (
    <Provider store={storeOf(company)}>
      <LocalizationContext value={localization}>
        <Frame role="main" style={styles.screen}>
          <Title level={1} label="Kit" style={styles.title} />
          <Choice options={pages} chosen={page} choose={setPage} />
          <Choice options={companies} chosen={company} choose={setCompany} />
          <Choice options={texts} chosen={textSet} choose={setTextSet} />
          <SafeAreaProvider key={language}>
            <Page {...texts[textSet]} />
          </SafeAreaProvider>
        </Frame>
        <DialogHost />
      </LocalizationContext>
    </Provider>
  );
}

type ChoiceProps<Name extends string> = {
  options: Record<Name, unknown>;
  chosen: Name;
  choose: (name: Name) => void;
};

function Choice<Name extends string>({ options, chosen, choose }: ChoiceProps<Name>) {
  return (
    <View style={styles.choice}>
      {(Object.keys(options) as Name[]).map((name) => (
        <ButtonTag
          key={name}
          label={name}
          onPress={() => choose(name)}
          activeColor={{ backgroundColor: colors.profil, color: colors.white }}
          inactiveColor={{ backgroundColor: colors.inactive, color: colors.profil }}
          useExternalStatus
          externalStatus={name === chosen}
          fontSize={13}
          style={styles.option}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white, flex: 1 },
  title: { marginTop: 10 },
  choice: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, padding: 6 },
  option: { minWidth: 0 },
});
