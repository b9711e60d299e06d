import { useState } from 'react';

/** A search that the keyboard's key begins; an emptied field shows everything again. Every search is another `asked`. */
export function useKeyword() {
  const [typed, setTyped] = useState('');
  const [asked, setAsked] = useState({ text: '' });

  const onChangeText = (text: string) => {
    setTyped(text);
    if (!text) setAsked({ text });
  };
  return { asked, field: { value: typed, onChangeText, onSubmit: () => setAsked({ text: typed.trim() }) } };
}
