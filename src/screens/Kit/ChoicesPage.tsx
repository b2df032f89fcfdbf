import { useState } from 'react';
import { Button } from '@/components/common/Button';
import { ImprovedSelectInput } from '@/components/common/ImprovedSelectInput';
import { SearchableDropDown } from '@/components/common/SearchableDropDown';
import { Select } from '@/components/common/Select';
import { Sheet } from '@/components/common/Sheet';
import { Slider } from '@/components/common/Slider';
import { showDialog } from '@/components/common/showDialog';
import { Text } from '@/components/common/Text';
import { ChallengeStep2Formation } from '@/screens/TeamChallenge/steps/ChallengeStep2Formation';
import { emptyForm, withScope } from '@/screens/TeamChallenge/wizard/form';
import { colors } from '@/theme/theme';
import { Specimen } from './Specimen';
import type { Samples } from './samples';

export function ChoicesPage({ label, sentence, title, name }: Samples) {
  const [shop, setShop] = useState<number>();
  const [shops, setShops] = useState<number[]>([]);
  const [days, setDays] = useState(5);
  const [isOpen, setIsOpen] = useState(false);
  const [answer, setAnswer] = useState<boolean>();
  const items = Array.from({ length: 40 }, (_, at) => ({ label: `${name} ${at + 1}`, value: at }));
  return (
    <>
      <Specimen name="Select: one, several with a search, an empty list" dark>
        <Select
          items={items}
          value={shop}
          onSelectItem={({ value }) => setShop(value)}
          placeholder={label}
        />
        <Select
          multiple
          searchable
          items={items}
          value={shops}
          onSelectItem={(chosen) => setShops(chosen.map(({ value }) => value))}
          placeholder={title}
          emptySearchLabel={sentence}
        />
        <Select
          items={[]}
          value={null}
          onSelectItem={() => {}}
          placeholder={`${label} (0)`}
          emptySearchLabel={sentence}
        />
      </Specimen>
      <Specimen name="SearchableDropDown" dark>
        <SearchableDropDown
          items={items}
          value={shop}
          onSelectItem={({ value }) => setShop(value)}
          placeholder={title}
        />
      </Specimen>
      <Specimen name="ImprovedSelectInput">
        <ImprovedSelectInput
          items={[
            { locale: 'fr', name: 'Français' },
            { locale: 'el', name: 'Ελληνικά' },
          ]}
          schema={{ label: 'name', value: 'locale' }}
          getValue={() => {}}
          label={{ content: label }}
        />
      </Specimen>
      <Specimen name="ChallengeStep2Formation">
        <Lessons title={title} name={name} />
      </Specimen>
      <Specimen name="Slider">
        <Text>{String(days)}</Text>
        <Slider
          label={label}
          value={days}
          from={2}
          to={10}
          onChange={setDays}
          color={colors.challenge}
        />
      </Specimen>
      <Specimen name="Sheet">
        <Button kind="secondary" label={label} onPress={() => setIsOpen(true)} />
        <Sheet
          isVisible={isOpen}
          onClose={() => setIsOpen(false)}
          title={title}
          footer={<Button label={label} onPress={() => setIsOpen(false)} />}
        >
          {items.slice(0, 4).map((item) => (
            <Text key={item.value}>{`${item.label}. ${sentence}`}</Text>
          ))}
        </Sheet>
      </Specimen>
      <Specimen name="showDialog">
        <Button
          label={label}
          onPress={async () =>
            setAnswer(await showDialog({ title, text: sentence, confirm: label, cancel: name }))
          }
        />
        {answer !== undefined && <Text>{String(answer)}</Text>}
      </Specimen>
    </>
  );
}

function Lessons({ title, name }: Pick<Samples, 'title' | 'name'>) {
  const [form, setForm] = useState(emptyForm);
  const option = { title, lessons: 12, isAvailable: true };
  const lesson = { title, brand: name, picture: '/favicon.ico', done: 3, team: 8 };
  return (
    <ChallengeStep2Formation
      wizard={{
        form,
        change: (changes) => setForm({ ...form, ...changes }),
        choose: (kind, id) => setForm(withScope(form, kind, id, 'trainings')),
        build: {
          scope: 'trainings',
          settings: null,
          isAsking: false,
          categories: [1, 2, 3].map((id) => ({ ...option, id })),
          brands: [4, 5].map((id) => ({ ...option, id })),
          lessons: [6, 7].map((id) => ({ ...lesson, id })),
        },
      }}
    />
  );
}
