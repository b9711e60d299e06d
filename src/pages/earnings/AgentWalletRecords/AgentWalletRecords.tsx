import dayjs from 'dayjs';
import { useState } from 'react';
import { Page } from '@/component/shared/page/Page';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { CaptionedPager } from '@/component/shared/tabs/CaptionedPager';
import { DateUtils } from '@/core/DateUtils';
import { BillPage } from './BillPage';
import { billCategories } from './billCategories';

const FIRST_DAY = '2015-01-01';

/** What the user was paid in one month, by what it was for. */
export default function AgentWalletRecords() {
  /** Every choice begins the pages anew, also that of the same month. */
  const [{ month, count }, choose] = useState(() => ({ month: dayjs().format('YYYYMM'), count: 0 }));
  const { pick } = usePickers();

  const changeMonth = async () => {
    const data = DateUtils.getFiveBeforeYearsMonth(FIRST_DAY);
    const choice = await pick({ title: '日期选择', data, selected: [month.slice(0, 4), month.slice(4)] });
    if (choice) choose({ month: choice.values.join(''), count: count + 1 });
  };

  return (
    <Page title="我的账单" hideUnderLine>
      <CaptionedPager
        pages={billCategories.map(({ name, code }) => ({
          key: name,
          content: <BillPage key={count} month={month} code={code} onMonthPress={changeMonth} />,
        }))}
      />
    </Page>
  );
}
