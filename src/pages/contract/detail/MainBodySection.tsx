/*
 * Decides which form of the main body to show: the PDF alone, or a card of photographed pages with
 * the PDF below it. The contract, its flow and the number of pages go into mainBodyForm and
 * mainBodyRules, and their answers steer the buttons, limits and notes. Adding and removing change
 * the pages held by useMainBody, while signing and handing in are passed up to the owner. Agent
 * and customer get the same parts in a different arrangement.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { MainBodyCard, MainBodyPdf } from '@/component/shared/contracts/MainBodyCard';
import { hasMainBodyPdf, isPrinted, mainBodyForm } from '@/component/shared/contracts/mainBodyForm';
import { LoadedCard, LoadedPart } from '@/component/shared/details/LoadedCard';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { scaleSize } from '@/core/metrics';
import type { ContractDetailRecord } from '@/services/contractRecords';
import { mainBodyRules } from './mainBodyRules';
import { openPreview } from './openPreview';
import { SigningTimeButton } from './SigningTimeButton';
import { sealedAt } from './signingTime';
import type { ContractLoads } from './useContract';
import type { MainBody } from './useMainBody';

interface Props {
  contract: ContractDetailRecord;
  flow: ContractLoads['progress']['flow'];
  /** What can be done depends on how far the contract is. */
  flowLoad: ContractLoads['flow'];
  mainBody: MainBody;
  isRental: boolean;
  /** How its review stands, as the opener says. */
  fwStatus?: string;
  isOfCustomer: boolean;
  onSigned: () => void;
  onHandIn: () => void;
}

/** The signed main body: the agent photographs one on paper page by page, tells when it was signed, and hands it in. */
export function MainBodySection(props: Props) {
  const { contract, flow, flowLoad, mainBody, isRental, fwStatus, isOfCustomer, onSigned, onHandIn } = props;
  const { stored, pages, isBusy, add, remove } = mainBody;
  // Counts 0 while the pages aren't loaded; checks that must tell this from an empty list look at
  // pages itself.
  const pageCount = pages?.length ?? 0;
  // Only a flow that was never read is shown as failed. If a later reload fails, the earlier data
  // still stands and the section goes on with it.
  if (!flowLoad.data && flowLoad.status === 'failed') {
    return (
      <LoadedCard title="主体合同信息" load={flowLoad}>
        {() => null}
      </LoadedCard>
    );
  }
  const pdf = hasMainBodyPdf({ contract, flow }) && (
    <MainBodyPdf signTime={contract.signTime} onPress={() => openPreview(contract, { isRental, fwStatus })} />
  );
  const form = mainBodyForm({ contract, flow, pageCount, isRental });
  // A customer with pages sees them even where the form isn't photos: with 2 pages he gets the
  // card, while the agent gets only the PDF, or nothing if there is none.
  if (form !== 'photos' && !(isOfCustomer && pageCount)) return pdf;

  const rules = mainBodyRules({ contract, flow, pageCount, isOfCustomer });
  // Busy blocks the changes themselves, while the buttons' presence below depends on
  // rules.canChange alone. So they stay in place, disabled, instead of vanishing during the work.
  const canChange = rules.canChange && !isBusy;
  // Undefined when nothing can be added: no permission, pages not loaded, or no room left. It
  // disables the customer's button as well.
  const addPages = canChange && pages && rules.room > 0 ? () => add(rules.room) : undefined;
  // Pages that aren't loaded can't be handed in, whatever the rules say about the count.
  const isComplete = pages !== undefined && rules.isComplete && !isBusy;
  // Built once but placed by reader: above the photos for the agent, below them for the customer.
  // The sealing time from the flow is its earliest choice.
  const signingTime = rules.canEnterTime && (
    <SigningTimeButton contractId={contract.contractId} earliest={sealedAt(flow)} onSigned={onSigned} />
  );
  // The count appears only once the contract is printed and the pages are known. Stored pages are
  // fixed where rules.keepsStored holds, so then only new ones can be removed.
  return (
    <>
      <MainBodyCard
        count={isPrinted(flow) && pages ? rules.count : undefined}
        beside={
          rules.canChange &&
          !isOfCustomer && (
            <Button
              type="primary"
              size="small"
              text="完成"
              disabled={!isComplete}
              onPress={onHandIn}
              style={styles.handIn}
            />
          )
        }
      >
        {!isOfCustomer && signingTime}
        <LoadedPart load={{ ...stored, data: pages }}>
          {(held) => (
            <PhotoBlock
              photos={held.map(({ imgUrl }) => imgUrl)}
              limit={Number.POSITIVE_INFINITY}
              addText="上传合同"
              canSave
              onAdd={isOfCustomer ? undefined : addPages}
              onRemove={canChange ? remove : undefined}
              isFixed={(place) => rules.keepsStored && held[place].isStored}
              noteOf={rules.canChange ? (place) => (held[place].isStored ? '已提交' : '待提交') : undefined}
            />
          )}
        </LoadedPart>
        {isOfCustomer && signingTime}
        {isOfCustomer && rules.canChange && (
          <View style={styles.below}>
            <Button type="primary" line text="上传合同" disabled={!addPages} onPress={addPages} style={styles.button} />
            <Button type="primary" text="完成" disabled={!isComplete} onPress={onHandIn} style={styles.button} />
          </View>
        )}
      </MainBodyCard>
      {pdf}
    </>
  );
}

const styles = StyleSheet.create({
  handIn: { width: 'auto', paddingHorizontal: scaleSize(28) },
  below: { flexDirection: 'row', gap: scaleSize(20) },
  button: { flex: 1, width: 'auto' },
});
