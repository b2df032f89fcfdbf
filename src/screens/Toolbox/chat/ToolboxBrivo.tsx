import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/common/Button';
import { FeatherButton } from '@/components/common/FeatherButton';
import { useKeyboardHeight } from '@/components/common/keyboard/useKeyboardHeight';
import { List } from '@/components/common/List';
import { MessageField } from '@/components/common/MessageField';
import { Outcome } from '@/components/common/Outcome';
import { TOUCH_TARGET } from '@/components/common/Pressable';
import { AppLayout } from '@/components/layout/AppLayout';
import { column } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { isComputer } from '@/platform/isComputer';
import type { ChatMessage } from '@/records/chat';
import { fanalytics } from '@/services/analytics';
import { colors } from '@/theme/theme';
import { useMount } from '@/utils/useMount';
import { Bubble, Thinking } from './Bubble';
import { ChatHeader } from './ChatHeader';
import { useChat } from './useChat';
import { useStickToEnd } from './useStickToEnd';

const view = 'contact_view';

/** Messages drawn at first, and added by a press: all of a long talk would take seconds. */
const PART = 40;

/** The company's assistant answers questions. */
export default function ToolboxBrivo() {
  const { t } = useTexts();
  const chat = useChat();
  const [shown, setShown] = useState(PART);
  const newest = useStickToEnd<ChatMessage>();
  const field = useRef<TextInputInstance>(null);
  const { bottom } = useSafeAreaInsets();
  const isTyping = useKeyboardHeight() > 0;

  useMount(() => {
    fanalytics.logScreenView(view);
    const timer = setTimeout(() => field.current?.focus(), 300);
    return () => clearTimeout(timer);
  });

  const { question, fault } = chat;
  const asked: ChatMessage[] = question ? [{ from: 'me', response: question }] : [];
  const messages = [...chat.messages, ...asked];
  const first = Math.max(0, messages.length - shown);

  function send() {
    chat.send();
    newest.follow();
    if (isComputer) field.current?.focus();
  }

  function begin() {
    chat.begin();
    field.current?.focus();
  }

  return (
    <AppLayout
      isEdgeToEdge
      header={
        <ChatHeader onBack={() => back()}>
          <FeatherButton
            label={t('common_new_talk')}
            iconName="edit"
            iconSize={25}
            size={TOUCH_TARGET}
            color={colors.black}
            onPress={begin}
          />
        </ChatHeader>
      }
    >
      <List
        {...newest.props}
        data={messages.slice(first)}
        // The list can only scroll to its end once all earlier rows are drawn.
        initialNumToRender={shown}
        keyExtractor={(_message, index) => String(first + index)}
        renderItem={({ item }) => <Bubble message={item} isNew={item === messages.at(-1)} />}
        extraData={messages.length}
        ListHeaderComponent={
          first === 0 ? undefined : (
            <Button
              kind="secondary"
              label={t('common_more')}
              padding={10}
              onPress={() => setShown(shown + PART)}
            />
          )
        }
        ListFooterComponent={
          <>
            {chat.isWaiting && <Thinking />}
            {fault && (
              <View style={styles.fault}>
                <Outcome text={t(fault)} isGood={false} />
                <Button
                  label={t('common_retry')}
                  padding={10}
                  onPress={chat.retry}
                  style={styles.retry}
                />
              </View>
            )}
          </>
        }
        contentContainerStyle={styles.messages}
      />
      <View style={[styles.foot, { paddingBottom: isTyping ? 10 : Math.max(10, bottom) }]}>
        <MessageField
          ref={field}
          value={chat.prompt}
          onChangeText={chat.write}
          placeholder={t('chatbot_placeholder')}
          sendLabel={t('toolbox_contact_button')}
          cannotSend={chat.isWaiting}
          onSend={send}
        />
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  messages: { ...column, paddingBottom: 10, paddingHorizontal: 10 },
  fault: { alignSelf: 'flex-end', gap: 10, marginVertical: 10, maxWidth: '80%' },
  retry: { alignSelf: 'flex-end' },
  foot: { ...column, paddingHorizontal: 10 },
});
