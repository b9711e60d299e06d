/*
 * Shows either the partner already bound to a customer or a form for inviting one, depending on
 * the `customPartner` parameter. The form gets its colleague from the picker screen through a
 * callback, checks the colleague and the share, and then sends the invitation. Leaving goes
 * through useFormLeaving, which supplies both the back handler and the props of the confirmation.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { ChoiceRow, InputRow, NUMBERS, NumberRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { useSend } from '@/component/shared/forms/useSend';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import type { CustomPartner, PartnerCandidate } from '@/services/customerRecords';
import { customerApi } from '@/services/customerService';

interface Params {
  customId: string;
  maintainId?: string;
  customPartner?: CustomPartner[];
}

/** Asks a colleague to work for a customer too; with one at work it shows him and his share. */
export default function CustomerBindPartners({ params: { customId, customPartner = [] } }: ScreenProps<Params>) {
  // Only the first partner is shown. A missing or an empty list leaves `bound` undefined and so
  // leads to the form.
  const [bound] = customPartner;
  return bound ? <BoundPartner {...bound} /> : <InviteForm customId={customId} />;
}

/**
 * The fields are for reading only, and a partner without a share is shown with 0%.
 */
const BoundPartner = ({ name, customPartnerRate = 0 }: CustomPartner) => (
  <Page title="绑定合作人">
    <FormCard>
      <ChoiceRow title="合作人" value={name} />
      <InputRow title="分成比例" value={String(customPartnerRate)} rightText="%" editable={false} border={false} />
    </FormCard>
  </Page>
);

function InviteForm({ customId }: { customId: string }) {
  // Filled from another screen: the picker receives `setAgent` as `chooseAgent`, so this form must
  // stay mounted beneath it for the choice to arrive.
  const [agent, setAgent] = useState<PartnerCandidate>();
  const [rate, setRate] = useState('');
  const [isSending, send] = useSend();
  // Both entries are handed over, so a new field of the form has to be added here too.
  const { leave, question } = useFormLeaving({ agent, rate });

  const invite = () => {
    if (!agent) return Toast.show('请选择合作人');
    // An empty entry becomes 0 and is caught by the range check below, so it needs no check of its
    // own.
    const partnerRate = Number(rate);
    // Both limits are allowed: 1 and 99 pass, 0 and 100 do not. Only the range is tested here; the
    // form of the number is left to the field's pattern.
    if (partnerRate < 1 || partnerRate > 99) return Toast.show('请输入1至99的分成比例');
    return send(() => customerApi.inviteCustomerPartner({ customId, partnerId: agent.id, partnerRate }), {
      doneText: '邀请已发送',
      // Announces the change to whoever listens for the customer's details, since this form does
      // not update them itself.
      tell: () => events.emit('refreshCustomerDetail'),
    });
  };

  return (
    <Page title="绑定合作人" backClick={leave} mainButton={{ text: '发送邀请', onPress: invite, disabled: isSending }}>
      <FormCard>
        <ChoiceRow
          required
          title="合作人"
          value={agent?.name}
          onPress={() => NavigationService.goPage({ chooseAgent: setAgent }, 'CustomerPartnerPicker')}
        />
        <NumberRow
          required
          title="分成比例"
          placeholder="请输入1至99的整数"
          pattern={NUMBERS.whole}
          value={rate}
          onChangeText={setRate}
          rightText="%"
          border={false}
        />
      </FormCard>
      <ConfirmModal {...question} />
    </Page>
  );
}
