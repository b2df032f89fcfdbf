/*
 * Shows chat sessions and the exchanges of one session in a single list, switched by the `opened`
 * state. The loaded items are sessions, each an array of exchanges. Pressing a row stores its
 * session in `opened`, which changes the data, the list key, the heading and where back leads. The
 * exchanges come with the sessions, so opening one needs no further request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { AppLayout } from '@/components/layout/AppLayout';
import { ListFooter } from '@/components/layout/ListFooter';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useInterceptBack } from '@/navigation/useInterceptBack';
import type { Exchange } from '@/records/chat';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import { usePages } from '@/state/usePages';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { useMount } from '@/utils/useMount';
import { ChatHeader } from './ChatHeader';

type Part = 'date' | 'question' | 'answer';

/** Past conversations: the first question of each, or all of the one that was pressed. */
export default function ToolboxBrivoHistory() {
  const { t } = useTexts();
  const [opened, setOpened] = useState<readonly Exchange[] | null>(null);
  // The answer groups exchanges under a key for each session, and `Object.values` drops those
  // keys. Sessions without exchanges are left out, because a session is identified and shown by
  // its first exchange: `{ a: [1, 2], b: [], c: [3] }` gives two items with the keys 1 and 3.
  const pages = usePages(
    actions.members.getChatbotList,
    ({ response }) => Object.values(response).filter((session) => list(session).length > 0),
    { keyOf: ([first]) => first?.idprompt },
  );
  useMount(() => void pages.load());
  const close = () => setOpened(null);
  // Back is intercepted only while a session is open, so it leads to the sessions first, and the
  // screen can still be left from there.
  useInterceptBack(close, opened !== null);

  const line = (part: Part, text: string) => (
    <Text style={styles.line}>{`${t(`chatbot_history_${part}`)} ${text}`}</Text>
  );
  return (
    <AppLayout
      header={<ChatHeader onBack={() => (opened ? close() : back())} />}
      listKey={opened ? 'session' : 'sessions'}
      list={{
        data: opened ? opened.map((exchange) => [exchange]) : pages.items,
        // Rows are arrays in both views, a whole session or a single exchange wrapped in an array,
        // so one key function and one renderer serve both.
        keyExtractor: ([first]) => String(first?.idprompt),
        renderItem({ item: session }) {
          // The filter above leaves no empty session, but the type of `session[0]` may still
          // include undefined. The defaults also keep a missing field from being printed as
          // "undefined".
          const { create_date = '', request = '', response = '' } = session[0] ?? {};
          const question = (
            <>
              {line('date', create_date)}
              {line('question', request)}
            </>
          );
          return opened ? (
            <View style={styles.row}>
              {question}
              {line('answer', response)}
            </View>
          ) : (
            <Pressable namedByContent onPress={() => setOpened(session)} style={styles.row}>
              {question}
            </Pressable>
          );
        },
        ListFooterComponent: (
          <ListFooter
            pages={pages}
            empty={{ picture: pictures.toolbox.chatbot, text: t('common_no_result') }}
          />
        ),
        contentContainerStyle: styles.page,
      }}
    >
      <Text role="heading" style={styles.heading}>
        {t(opened ? 'chatbot_history_details_title' : 'chatbot_history_title')}
      </Text>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20 },
  heading: { fontFamily: fonts.gilroy.bold, fontSize: 18, marginVertical: 10 },
  row: { borderBottomColor: colors.silver, borderBottomWidth: 1, gap: 4, padding: 10 },
  line: { lineHeight: 22 },
});
