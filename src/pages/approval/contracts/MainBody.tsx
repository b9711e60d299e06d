/*
 * Decides how the main body of a contract appears: as a PDF link, as photographed pages, as a card
 * for a failed load, or not at all.
 */
import { MainBodyCard, MainBodyPdf } from '@/component/shared/contracts/MainBodyCard';
import { isPrinted, mainBodyForm } from '@/component/shared/contracts/mainBodyForm';
import { LoadedCard, LoadedPart } from '@/component/shared/details/LoadedCard';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import type { Load } from '@/core/hooks/useLoad';
import { listOf } from '@/core/hooks/useLoad';
import type { ContractDetailRecord, MainBodyPhoto, StatusFlowEntry } from '@/services/contractRecords';
import { openContractPdf } from './openContractPdf';

interface Props {
  contract: ContractDetailRecord;
  flow: StatusFlowEntry[];
  /** Without it nobody knows whether there is a PDF. */
  flowLoad: Load<unknown>;
  photos: Load<MainBodyPhoto[]>;
  isRental: boolean;
}

/** The signed main body, where there is one; pages that failed to load can be asked for again. */
export function MainBody({ contract, flow, flowLoad, photos, isRental }: Props) {
  const pages = listOf(photos);
  // Pages without an address are dropped before counting, so three pages with one lacking its
  // imgUrl give a pageCount of 2.
  const addresses = (pages ?? []).map(({ imgUrl }) => imgUrl).filter(Boolean);
  const form = mainBodyForm({ contract, flow, pageCount: addresses.length, isRental });
  if (form === 'pdf') return <MainBodyPdf signTime={contract.signTime} onPress={() => openContractPdf(contract)} />;
  // This must come before the null below: with no form and a failed flow, the section would
  // otherwise vanish without a way to load it again.
  if (!form && !flowLoad.data && flowLoad.status === 'failed') {
    return (
      <LoadedCard title="主体合同信息" load={flowLoad}>
        {() => null}
      </LoadedCard>
    );
  }
  // A failed photo load goes on to the card even without a form, because the page count that helps
  // decide the form is then unknown.
  if (!form && photos.status !== 'failed') return null;
  return (
    <MainBodyCard count={pages && isPrinted(flow) ? addresses.length : undefined}>
      <LoadedPart load={{ ...photos, data: pages }}>{() => <PhotoBlock photos={addresses} canSave />}</LoadedPart>
    </MainBodyCard>
  );
}
