/*
 * Shows a card with fixed content above one whose content is loaded. The load throws on its first
 * run and gives an agent on later ones, so both the failed and the filled card can be seen.
 */
import { useRef } from 'react';
import { PersonLine } from '@/component/shared/contact/PersonLine';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { useLoad } from '@/core/hooks/useLoad';

/** The second card fails at first. */
export function CardsDemo() {
  // A ref keeps the count across renders without causing one. It rises before the test, so run 1
  // throws and run 2 succeeds.
  const tries = useRef(0);
  const agent = useLoad(async () => {
    tries.current += 1;
    if (tries.current === 1) throw new Error('no network');
    return { name: '沈知夏', phone: '13812345678' };
  }, []);

  return (
    <>
      <TitledCard title="角色人" onMore={() => {}}>
        <PersonLine photo="portrait-1" name="维护人：陆远" detail="湖东店-一组" phone="13800000000" />
      </TitledCard>
      <LoadedCard title="经纪人" load={agent}>
        {({ name, phone }) => <PersonLine name={name} phone={phone} showsPhone />}
      </LoadedCard>
    </>
  );
}
