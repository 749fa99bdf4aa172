/*
 * Shows four guests in a list. The example keeps the chosen index itself and updates it on each
 * selection, starting at the first guest; the third, at index 2, is disabled.
 */
import { useState } from 'react';
import { SelectableButtonList } from './SelectableButtonList';

export function Guests() {
  const [chosen, setChosen] = useState(0);
  return (
    <SelectableButtonList
      data={['Ann Lee', 'Maximiliana Featherstone', 'Ben Lee', 'Cleo Lee']}
      buttonProps={{ buttonWidth: '150px' }}
      renderItem={({ item }) => item}
      isSelected={({ index }) => index === chosen}
      isDisabled={({ index }) => index === 2}
      onSelection={(_event, { index }) => setChosen(index)}
    />
  );
}
