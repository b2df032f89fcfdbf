import { useContext, useEffect, useRef, useState } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';
import { FormContext } from '../Form';

/** Adds a field to the form around it, if there is one. */
export function useFormField() {
  const form = useContext(FormContext);
  const fields = form?.fields;
  const ref = useRef<TextInputInstance>(null);
  const [isLast, setIsLast] = useState(false);
  useEffect(() => (ref.current ? fields?.add(ref.current) : undefined), [fields]);
  if (!form) return { ref };

  const next = () => (ref.current ? form.fields.after(ref.current) : undefined);
  const inForm: TextInputProps = {
    returnKeyType: isLast ? 'go' : 'next',
    submitBehavior: isLast ? 'blurAndSubmit' : 'submit',
    // Check now: other fields may have come or gone since the last render.
    onFocus: () => setIsLast(!next()),
    onSubmitEditing() {
      const field = next();
      if (field) field.focus();
      else form.onSubmit();
    },
  };
  return { ref, inForm };
}
