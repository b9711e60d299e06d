/*
 * Takes the demands of a customer, one tab for each type chosen in the step before, and sends him
 * together with them. Input is held in `demands`, keyed by type, and copied back to the first step
 * on each change. Saving loads the places, checks the demands, builds one request and then either
 * modifies the stored customer or adds a new one. Only after that do the lists hear of it and the
 * app move to another screen.
 */
import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { NewHomeFields, RentFields, TradeFields } from '@/component/shared/demands/DemandFields';
import {
  type DemandForms,
  missingIn,
  newHomeInput,
  rentInput,
  tradeInput,
} from '@/component/shared/demands/demandForms';
import { useDistricts } from '@/component/shared/demands/useDistricts';
import { Loading } from '@/component/shared/overlays/Loading';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { events } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { MULSELECTLIST } from '@/core/pickerDictionaries';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { customerApi } from '@/services/customerService';
import type { CustomerBase, Origin } from '../EditCustomBaseInfor/baseForm';

interface Params extends Origin {
  /** The customer who is changed, with `mainData`. */
  id?: string;
  /**
   * The customer's own data, ready to send; its `requirementType` decides which tabs appear and
   * which demands go out.
   */
  dic: CustomerBase;
  demands: DemandForms;
  /** Gets all that is entered, for the next time. */
  keepDemands: (demands: DemandForms) => void;
}

/** The second step to a customer: what he looks for. Sends him with all his demands. */
export default function EditCustomXuqiuInfor({ params }: ScreenProps<Params>) {
  const { id, dic, mainData, visitorData, callCenter, keepDemands } = params;
  const districts = useDistricts();
  const [demands, setDemands] = useState(params.demands);
  const [index, setIndex] = useState(0);
  // Follows the dictionary's order, not the order of choosing. `index` counts in this list, so it
  // is a tab's position and not a type's key.
  const types = MULSELECTLIST.requirementTypeTxt.filter(({ key }) => dic.requirementType.includes(key));

  // Runs after the first render and after each change, so stepping back at any moment loses no
  // input.
  useEffect(() => keepDemands(demands), [demands, keepDemands]);

  const fieldsOf = <Type extends keyof DemandForms>(type: Type) => ({
    form: demands[type],
    // Merges into the held state at both levels, so a change to one type leaves the other types
    // and the rest of its own fields alone.
    onChange: (changed: Partial<DemandForms[Type]>) =>
      setDemands((held) => ({ ...held, [type]: { ...held[type], ...changed } })),
    districts,
  });
  const sections: Record<number, React.ReactNode> = {
    1: <TradeFields {...fieldsOf(1)} />,
    2: <RentFields {...fieldsOf(2)} />,
    3: <NewHomeFields {...fieldsOf(3)} />,
  };

  const saveInformation = async () => {
    const isWanted = (type: number) => dic.requirementType.includes(type);
    const findPlaces = await Loading.during(districts.loadPlaces());
    // New-home demands, type 3, are not checked. The loop stops at the first demand that lacks
    // something and brings its tab forward: with types 2 and 3 chosen, a gap in the rental selects
    // index 0.
    for (const type of [1, 2] as const) {
      const missing = isWanted(type) && missingIn(demands[type], findPlaces);
      if (!missing) continue;
      setIndex(types.findIndex(({ key }) => key === type));
      return void Toast.show(missing);
    }

    // Undefined for a new customer, and spreading undefined adds no fields, so the same request
    // shape serves both cases.
    const edited = mainData && { customerSourceId: id, deleted: false as const };
    // Types go out joined, [1, 3] as "1,3". A type not chosen is sent as null even if its form was
    // filled in earlier.
    const customer = {
      custom: { ...dic, requirementType: dic.requirementType.join(','), ...(mainData && { customerSourceId: id }) },
      ...(mainData && { customerSourceId: id }),
      tradeDetail: isWanted(1) ? { ...tradeInput(demands[1], findPlaces), ...edited } : null,
      rentDetail: isWanted(2) ? { ...rentInput(demands[2], findPlaces), ...edited } : null,
      customNewHouseDetail: isWanted(3) ? { ...newHomeInput(demands[3], findPlaces), ...edited } : null,
      ...(callCenter && {
        callCenterLogId: callCenter.callCenterLogId ?? '',
        callCenterLogType: callCenter.callCenterLogType,
      }),
    };
    if (mainData) await Loading.during(customerApi.modifyCustomer(customer));
    else await customerApi.addCustomer(customer, true);

    // Reached only once the request has succeeded; a rejection skips the events, the navigation
    // and the toast, and leaves the page with its input.
    events.emit('refreshCustomerDetail');
    events.emit('refreshCustomerList', mainData ? undefined : 'added');
    if (visitorData) events.emit('refreshVisitorList', visitorData);
    if (mainData && id) NavigationService.goPage({ id }, 'CustomerDetail');
    else if (visitorData) NavigationService.goPage({ tabIndex: 3 }, 'OnlineShop');
    else NavigationService.goPage({}, 'RootPage');
    Toast.show(mainData ? '编辑成功' : '添加成功');
  };

  return (
    <Page title="需求详情" rightTitle="保存" rightClick={() => saveInformation().catch(() => {})}>
      <CaptionTabs
        captions={types.map(({ value }) => value)}
        index={index}
        onChange={(next) => {
          Keyboard.dismiss();
          setIndex(next);
        }}
        style={styles.tabs}
      />
      <TabPages
        index={index}
        pages={types.map(({ key }) => ({
          key,
          content: (
            <ScrollView contentContainerStyle={styles.section} keyboardShouldPersistTaps="handled">
              {sections[key]}
            </ScrollView>
          ),
        }))}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  section: { paddingBottom: scaleSize(48) },
});
