import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { DateUtils } from '@/core/DateUtils';
import { BillPage } from './BillPage';
import { billCategories } from './billCategories';

const FIRST_DAY = '2015-01-01';

/** What the user was paid in one month, by what it was for. */
export default function AgentWalletRecords() {
  const [index, setIndex] = useState(0);
  const [month, setMonth] = useState(() => dayjs().format('YYYYMM'));
  const { pick } = usePickers();

  const changeMonth = async () => {
    const data = DateUtils.getFiveBeforeYearsMonth(FIRST_DAY);
    const choice = await pick({ title: '日期选择', data, selected: [month.slice(0, 4), month.slice(4)] });
    if (choice) setMonth(choice.values.join(''));
  };

  return (
    <Page title="我的账单" hideUnderLine>
      <CaptionTabs
        captions={billCategories.map(({ name }) => name)}
        index={index}
        onChange={setIndex}
        style={styles.tabs}
      />
      <SwipePager
        index={index}
        onChange={setIndex}
        pages={billCategories.map(({ code }) => ({
          key: String(code),
          content: <BillPage key={month} month={month} code={code} onMonthPress={changeMonth} />,
        }))}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });
