/*
 * Lets the member search for a city by name or postcode and keeps the choice in the wizard's form.
 * Each search goes through the wizard's city look-up, whose items and status feed the select.
 * Moving on also starts loading the shops, and it takes a chosen city to get there.
 */
import { Select } from '@/components/common/Select';
import { useTexts } from '@/localization/useTexts';
import type { CityChoice } from '@/state/auth/data';
import { StepFrame } from '../StepFrame';
import { emptyText } from '../useLookUp';
import { report, useWizard } from '../wizard';

/** Several cities share a name, but not their whole label. */
const optionOf = (city: CityChoice) => ({ city, label: city.label, value: city.label });

export function CityStep() {
  const { t } = useTexts();
  const { form, change, code_store, cities, loadShops, step, next } = useWizard();

  function search(text: string) {
    // Text that reads as a number is sent as a postcode, the rest as a name: 75001 becomes a
    // zipcode, while Lyon gives NaN and becomes a city.
    cities.search(text, (wanted) => [
      Number.isNaN(Number(wanted)) ? { code_store, city: wanted } : { code_store, zipcode: wanted },
    ]);
  }

  // The shops are requested before the step changes, so the request is already under way when the
  // next step appears.
  function goOn() {
    loadShops();
    report(step);
    next();
  }

  return (
    <StepFrame title={t('auth_city_title')} isReady={form.city !== null} onNext={goOn}>
      <Select
        items={cities.items.map(optionOf)}
        known={form.city ? [optionOf(form.city)] : []}
        value={form.city?.label}
        onSelectItem={({ city }) => change({ city })}
        placeholder={t('auth_city_placeholder')}
        searchable
        searchablePlaceholder={t('auth_city_search_placeholder')}
        onSearch={search}
        loading={cities.status === 'loading'}
        emptySearchLabel={t(
          emptyText(cities.status, 'auth_city_search_placeholder', 'auth_city_search_error'),
        )}
      />
    </StepFrame>
  );
}
