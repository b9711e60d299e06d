/*
 * Lays out the second step of a recorded house: the chosen place for reading, then owner, home and
 * price. It keeps no state; form and band come from above and edits go back as partial changes.
 * When the area field loses focus the band is loaded, and for a sale its range appears above the
 * price. A rent gets the decoration row instead.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormCard } from '@/component/shared/forms/FormCard';
import { addressText } from '@/component/shared/forms/HousePlaceRows';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { fixTwo } from '@/core/utils/money';
import { DecorationRow } from '../parts/DecorationRow';
import { HomeRows, OwnerRows, PriceRow } from '../parts/HomeFields';
import { ChosenPlace, KINDS } from '../parts/PlaceCard';
import { isForSale, type RecordedForm } from './recordedForm';
import type { GuidanceBand } from './useGuidanceBand';

interface Props {
  form: RecordedForm;
  onChange: (changed: Partial<RecordedForm>) => void;
  /**
   * Shared with the parent, which forgets it when area or estate changes, so the old range
   * disappears before a new one is asked for.
   */
  band: GuidanceBand;
}

export function RestStep({ form, onChange, band }: Props) {
  // Also picks the title of the price row; sale price and rent are both held in salePrice.
  const forSale = isForSale(form);

  // The range needs both prices, and a price of 0 hides it. Boolean matters there: a bare 0 from
  // the && chain would be rendered as text outside a Text, which React Native rejects.
  return (
    <>
      <ChosenPlace
        kind={KINDS[form.entrustIndex]}
        estate={form.selectEstate?.name ?? ''}
        address={addressText(form.detailInformation)}
      />
      <FormCard title="业主信息">
        <OwnerRows form={form} onChange={onChange} />
      </FormCard>
      <FormCard title="房屋信息">
        <HomeRows form={form} onChange={onChange} onAreaBlur={band.load} />
        {Boolean(forSale && band.minPrice && band.maxPrice) && (
          <View style={styles.band}>
            <Text style={styles.text}>房源指导价</Text>
            <Text style={[styles.text, styles.price]}>
              {fixTwo(band.minPrice)}-{fixTwo(band.maxPrice)}
            </Text>
            <Text style={styles.text}>万元</Text>
          </View>
        )}
        <PriceRow
          title={forSale ? '售价' : '租价'}
          isForSale={forSale}
          value={form.salePrice}
          onChange={(salePrice) => onChange({ salePrice })}
        />
        {!forSale && <DecorationRow code={form.decoration} onChoose={(decoration) => onChange({ decoration })} />}
      </FormCard>
    </>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    marginVertical: scaleSize(16),
    paddingHorizontal: scaleSize(20),
    height: scaleSize(72),
    borderRadius: scaleSize(8),
    backgroundColor: '#FFF1F0',
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TITLE },
  price: { color: TEXT_COLOR.TEXT_E64340_COLOR },
});
