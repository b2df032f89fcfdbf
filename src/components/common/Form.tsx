import { createContext, type ReactNode, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { FormFrame } from './field/FormFrame';

/** `Node.DOCUMENT_POSITION_FOLLOWING`, which phones don't name. */
const FOLLOWS = 4;

function createFields() {
  const fields: TextInputInstance[] = [];
  return {
    /** Adds a field in page order; returns a function that removes it. */
    add(field: TextInputInstance) {
      const next = fields.findIndex((other) => field.compareDocumentPosition(other) & FOLLOWS);
      fields.splice(next < 0 ? fields.length : next, 0, field);
      return () => {
        fields.splice(fields.indexOf(field), 1);
      };
    },
    after: (field: TextInputInstance) => fields[fields.indexOf(field) + 1],
  };
}

type FormValue = { fields: ReturnType<typeof createFields>; onSubmit: () => void };

export const FormContext = createContext<FormValue | null>(null);

type FormProps = { children: ReactNode; onSubmit: () => void };

/**
 * Groups fields: the return key moves to the next one, and submits from the last. Password managers
 * recognise the group as a form.
 */
export function Form({ children, onSubmit }: FormProps) {
  const [fields] = useState(createFields);
  return (
    <FormContext value={{ fields, onSubmit }}>
      <FormFrame>{children}</FormFrame>
    </FormContext>
  );
}
