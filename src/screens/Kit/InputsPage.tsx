import { useState } from 'react';
import { CheckBox } from '@/components/common/CheckBox';
import { CheckRow } from '@/components/common/CheckRow';
import { Form } from '@/components/common/Form';
import { IconInputText } from '@/components/common/IconInputText';
import { Input } from '@/components/common/Input';
import { InputText } from '@/components/common/InputText';
import { MessageField } from '@/components/common/MessageField';
import { InputPhone } from '@/components/MemberForm/InputPhone';
import { colors } from '@/theme/theme';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

export function InputsPage({ label, sentence, name }: Samples) {
  const [login, setLogin] = useState('');
  const [password, setPassword] = useState('');
  const [sent, setSent] = useState(false);
  const [message, setMessage] = useState('');
  const [agreed, setAgreed] = useState(false);
  return (
    <>
      <Specimen name="Form: the return key goes on, then sends" dark>
        <Form onSubmit={() => setSent(true)}>
          <Input kind="login" value={login} onChangeText={setLogin} placeholder={label} />
          <Input
            kind="password"
            value={password}
            onChangeText={setPassword}
            placeholder={label}
            isValid={sent ? false : null}
            feedback={sentence}
            onReset={() => setSent(false)}
          />
        </Form>
      </Specimen>
      <Specimen name="Input: with a label, accepted, refused, with an icon" dark>
        <Input label={label} placeholder={sentence} />
        <Input label={label} defaultValue={name} isValid feedback={sentence} />
        <Input label={label} defaultValue={name} isValid={false} feedback={sentence} />
        <Input kind="search" placeholder={label} icon="search" />
      </Specimen>
      <Specimen name="InputText; Input on white: several lines">
        <InputText
          label={{ content: label, color: colors.profil }}
          defaultValue={name}
          color={colors.profil}
          backgroundColor={colors.tags}
        />
        <Input
          label={label}
          isTextarea
          defaultValue={sentence}
          color={colors.profil}
          backgroundColor={colors.tags}
        />
      </Specimen>
      <Specimen name="IconInputText, InputPhone" dark>
        <IconInputText icon="edit" placeholder={label} />
        <InputPhone countryCode="FR" />
      </Specimen>
      <Specimen name="MessageField: grows, and the return key sends; blocked">
        <MessageField
          value={message}
          onChangeText={setMessage}
          placeholder={label}
          sendLabel={label}
          onSend={() => setMessage('')}
        />
        <MessageField
          value={sentence}
          placeholder={label}
          sendLabel={label}
          onSend={() => {}}
          cannotSend
        />
      </Specimen>
      <Specimen name="CheckBox" dark>
        <CheckBox
          label={sentence}
          isChecked={agreed}
          onPress={() => setAgreed(!agreed)}
          size={20}
          backgroundColor={colors.input}
          color={colors.white}
        />
      </Specimen>
      <Specimen name="CheckRow: the words are pressed too">
        <CheckRow label={sentence} isChecked={agreed} onPress={() => setAgreed(!agreed)} />
        <CheckRow
          label={sentence}
          isChecked={agreed}
          onPress={() => setAgreed(!agreed)}
          isReversed
          disabled
        />
      </Specimen>
    </>
  );
}
