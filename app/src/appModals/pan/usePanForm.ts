/*
 * Keeps the state of the PAN form, decides when an error may show, and saves the details. Leaving
 * a field or submitting checks the whole form, but errorOf shows errors just for fields already
 * left. A submit without errors sends the form, then reports by toast and onSaved.
 */
import { useEffect, useRef, useState } from 'react';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { useAppStore } from '@/core/store/hooks';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { type PanErrors, type PanForm, panBody, panErrors } from './panRules';
import { savePan } from './savePan';

export type PanKey = keyof PanForm;
/**
 * In screen order, since the first wrong field found here is the one scrolled to.
 */
const ALL: readonly PanKey[] = ['panName', 'panNumber', 'panDOB', 'panFatherName', 'email'];

/** `onSaved` is called even when the form has been closed meanwhile: the service has the details now. */
export function usePanForm(heldEmail: string | undefined, onSaved: () => void) {
  const { getState } = useAppStore();
  const isHeld = !!heldEmail;
  const [form, setForm] = useState<PanForm>(() => ({
    panNumber: '',
    panFatherName: '',
    panDOB: new Date(),
    panName: '',
    email: heldEmail ?? '',
  }));
  const [left, setLeft] = useState<readonly PanKey[]>([]);
  const [errors, setErrors] = useState<PanErrors>({});
  const [isSaving, setSaving] = useState(false);
  // A ref, because a second press before the next render would still see the old isSaving.
  const isBusy = useRef(false);
  const isOpen = useRef(true);
  useEffect(() => {
    // Set again here because React may rerun an effect while the ref keeps its value.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  // values is passed when the form has just been set, as form still holds the old one until the
  // next render.
  const leave = (fields: readonly PanKey[], values = form) => {
    const next = panErrors(values, isHeld);
    setLeft([...left, ...fields]);
    setErrors(next);
    return ALL.find((field) => next[field]);
  };

  async function save() {
    isBusy.current = true;
    setSaving(true);
    Taxonomy.queue(TaxonomyEvents.PRIVATE_CONTEST.T_CLICK_ON_SUBMIT_PAN_CARD_OVERLAY);
    // Starts watching before the request; if the user has changed by the reply, neither toast nor
    // onSaved follows.
    const hasLeft = watchUser(getState);
    const { refusal } = await savePan(panBody(form, isHeld));
    isBusy.current = false;
    if (isOpen.current) setSaving(false);
    if (hasLeft()) return;
    if (refusal) {
      Events.emit(EventNames.SHOW_TOAST, { text: refusal.errorMessage, isError: true });
      return;
    }
    Events.emit(EventNames.SHOW_TOAST, { text: 'PAN Details Saved successfully' });
    onSaved();
  }

  return {
    form,
    isSaving,
    errorOf: (field: PanKey) => (left.includes(field) ? errors[field] : undefined),
    type: (field: Exclude<PanKey, 'panDOB'>) => (text: string) => setForm({ ...form, [field]: text }),
    leave: (field: PanKey) => () => void leave([field]),
    chooseDate(panDOB: Date) {
      const next = { ...form, panDOB };
      setForm(next);
      leave(['panDOB'], next);
    },
    /** Gives the first field that is wrong. */
    submit() {
      if (isBusy.current) return undefined;
      const wrong = leave(ALL);
      if (!wrong) void save();
      return wrong;
    },
  };
}
