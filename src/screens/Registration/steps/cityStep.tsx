import { SearchSelect } from '@/components/MemberForm/SearchSelect';
import type { City } from '@/records/city';
import { StepFrame } from '../StepFrame';
import type { Wizard } from '../useWizard';

/** Several cities share a name, but not their whole label. */
const optionOf = (city: City) => ({ city, label: city.label, value: city.label });

export function cityStep(wizard: Wizard) {
  const { t, form, change, cities, searchCities, loadShops, report, next } = wizard;

  function goOn() {
    loadShops();
    report();
    next();
  }

  return (
    <StepFrame
      wizard={wizard}
      title={t('auth_city_title')}
      isReady={form.city !== null}
      onNext={goOn}
    >
      <SearchSelect
        items={cities.items.map(optionOf)}
        known={form.city ? [optionOf(form.city)] : []}
        value={form.city?.label}
        onSelectItem={({ city }) => change({ city })}
        placeholder={t('auth_city_placeholder')}
        searchablePlaceholder={t('auth_city_search_placeholder')}
        onSearch={searchCities}
        found={cities}
        nothing={t('auth_city_search_error')}
      />
    </StepFrame>
  );
}
