/*
 * Builds the tabs for a company from its record: facts, then accounts, then papers. The preview
 * options go through untouched to `PictureGroups`.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { CompanyAccount, CompanyRecord } from '@/services/expansionService';
import { AccountCard } from './AccountCard';
import { CompanyFacts } from './CompanyFacts';
import { PictureGroups } from './PictureGroups';
import { certificateTypeEnum } from './pictureKinds';
import { picturesByKind } from './picturesByKind';

interface Tab {
  title: string;
  content: ReactNode;
}

/** All that is known of a company, in tabs; one without accounts or papers has no tab for them. */
export function companyTabs(
  company: CompanyRecord,
  preview: Pick<ComponentProps<typeof PictureGroups>, 'isOneAlbum' | 'canSave'>,
): Tab[] {
  // Makes a number of the flag, so that a missing one counts as 0 and can be subtracted.
  const isFirst = ({ isDefault }: CompanyAccount) => Number(Boolean(isDefault));
  // Default accounts come first and the others keep their order, as the sort is stable. It works
  // on a copy, because `sort` would otherwise reorder the list inside the caller's record.
  const accounts = [...(company.accountVOList ?? [])].sort((one, other) => isFirst(other) - isFirst(one));
  const groups = picturesByKind(company.pictureMap, certificateTypeEnum);
  // The comparisons with 0 yield a real `false`, which is what the filter below looks for; a bare
  // `length` would leave a 0 among the tabs.
  const tabs: (Tab | false)[] = [
    { title: '公司信息', content: <CompanyFacts company={company} /> },
    accounts.length > 0 && {
      title: '账户信息',
      content: accounts.map((account, index) => <AccountCard key={index} account={account} />),
    },
    groups.length > 0 && { title: '证件上传', content: <PictureGroups groups={groups} {...preview} /> },
  ];
  return tabs.filter((tab) => tab !== false);
}
