import { useEffect, useRef, useState } from 'react';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { inTime } from '@/core/api/inTime';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { type PanErrors, type PanForm, panBody, panErrors } from './panRules';

type Key = keyof PanForm;
const ALL: readonly Key[] = ['panName', 'panNumber', 'panDOB', 'panFatherName', 'email'];

/** `onSaved` also when the form has been closed meanwhile: the service has the details now. */
export function usePanForm(heldEmail: string | undefined, onSaved: () => void) {
  const isHeld = !!heldEmail;
  const [form, setForm] = useState<PanForm>(() => ({
    panNumber: '',
    panFatherName: '',
    panDOB: new Date(),
    panName: '',
    email: heldEmail ?? '',
  }));
  const [left, setLeft] = useState<readonly Key[]>([]);
  const [errors, setErrors] = useState<PanErrors>({});
  const [isSaving, setSaving] = useState(false);
  const isBusy = useRef(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const leave = (fields: readonly Key[], values = form) => {
    const next = panErrors(values, isHeld);
    setLeft([...left, ...fields]);
    setErrors(next);
    return Object.values(next).every((error) => !error);
  };

  async function submit() {
    if (isBusy.current || !leave(ALL)) return;
    isBusy.current = true;
    setSaving(true);
    Taxonomy.queue(TaxonomyEvents.PRIVATE_CONTEST.T_CLICK_ON_SUBMIT_PAN_CARD_OVERLAY);
    const reply = await inTime(ApiWrapper.Api.savePanDetails(panBody(form, isHeld)));
    isBusy.current = false;
    if (isOpen.current) setSaving(false);
    if (isApiError(reply) || reply.success !== true) {
      const text = 'Something Went Wrong. Please Try after Sometime.';
      Events.emit(EventNames.SHOW_TOAST, { text, isError: true });
      return;
    }
    Events.emit(EventNames.SHOW_TOAST, { text: 'PAN Details Saved successfully' });
    onSaved();
  }

  return {
    form,
    isSaving,
    errorOf: (field: Key) => (left.includes(field) ? errors[field] : undefined),
    type: (field: Exclude<Key, 'panDOB'>) => (text: string) => setForm({ ...form, [field]: text }),
    leave: (field: Key) => () => void leave([field]),
    chooseDate(panDOB: Date) {
      const next = { ...form, panDOB };
      setForm(next);
      leave(['panDOB'], next);
    },
    submit: () => void submit(),
  };
}
