import { configureStore } from '@reduxjs/toolkit';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { ButtonTag } from '@/components/common/ButtonTag';
import { settingsGenerator } from '@/records/settings/storeSettings';
import { colors } from '@/theme/theme';
import { useAppFonts } from '@/theme/useAppFonts';
import { ButtonsPage } from './ButtonsPage';
import { InputsPage } from './InputsPage';
import { type Company, companies, type TextSet, texts } from './samples';

const pages = { buttons: ButtonsPage, inputs: InputsPage };

function storeOf(company: Company) {
  const settings = settingsGenerator(companies[company]);
  return configureStore({ reducer: () => ({ auth: { data: { launch: { settings } } } }) });
}

/**
 * Every component of the kit in its states, to learn it and to look at it: with a company's
 * colours, with long texts, in other scripts. `EXPO_PUBLIC_KIT=1` starts the app with it.
 */
export function KitGallery() {
  const [page, setPage] = useState<keyof typeof pages>('buttons');
  const [company, setCompany] = useState<Company>('none');
  const [textSet, setTextSet] = useState<TextSet>('short');
  const Page = pages[page];
  if (!useAppFonts()) return null;
  return (
    <Provider store={storeOf(company)}>
      <ScrollView style={styles.screen}>
        <Choice options={pages} chosen={page} choose={setPage} />
        <Choice options={companies} chosen={company} choose={setCompany} />
        <Choice options={texts} chosen={textSet} choose={setTextSet} />
        <Page {...texts[textSet]} />
      </ScrollView>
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
  choice: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, padding: 6 },
  option: { minWidth: 0 },
});
