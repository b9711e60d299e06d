import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { config } from '@/core/config';
import { pixelRatio, scaleSize } from '@/core/metrics';

interface Logo {
  /** 1 the agent's or the maintainer's own brand, 2 the network's. */
  value: 1 | 2;
  name: string;
  logo: string;
  /** Of the picture. */
  width: number;
  height: number;
}

const network: Logo = { value: 2, name: 'Pelqo找房', logo: config.networkLogo, width: 125, height: 31 };

const measured = (logo: string) =>
  new Promise<Logo>((resolve, reject) =>
    Image.getSize(logo, (width, height) => resolve({ value: 1, name: '品牌', logo, width, height }), reject),
  );

/** The logos of a poster and which of them show, by their places. A brand's own logo comes in front, and then both show. */
export function useLogos(brandLogo?: string | null) {
  const [brandData, setBrandData] = useState([network]);
  const [selectedValue, setSelectedValue] = useState([0]);
  useEffect(() => {
    if (!brandLogo) return;
    let isWanted = true;
    measured(brandLogo).then(
      (brand) => {
        if (!isWanted) return;
        setBrandData([brand, network]);
        setSelectedValue([0, 1]);
      },
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [brandLogo]);
  return { brandData, selectedValue, setSelectedValue };
}

type Logos = ReturnType<typeof useLogos>;

export const LogoChooser = ({ brandData, selectedValue, setSelectedValue }: Logos) => (
  <CheckBox
    title="选择logo"
    multiple
    listData={brandData}
    fieldNames={{ text: 'name', valueName: 'value' }}
    keyValue={selectedValue}
    handleChange={(places: number[]) => setSelectedValue(places)}
    style={styles.chooser}
  />
);

/** At the head of a poster, on a white ground as the pictures have it. */
export function LogoRow({ brandData, selectedValue }: Pick<Logos, 'brandData' | 'selectedValue'>) {
  const shown = brandData.filter((_, place) => selectedValue.includes(place));
  if (!shown.length) return null;
  return (
    <View style={styles.row}>
      {shown.map(({ value, logo, width, height }, place) => (
        <View key={value} style={[styles.place, place > 0 && styles.next]}>
          <Image source={{ uri: logo }} style={{ width: (width / height) * HEIGHT, height: HEIGHT }} />
        </View>
      ))}
    </View>
  );
}

const HEIGHT = scaleSize(24);

const styles = StyleSheet.create({
  chooser: { padding: scaleSize(24), paddingBottom: scaleSize(12) },
  row: {
    position: 'absolute',
    top: scaleSize(20),
    alignSelf: 'center',
    flexDirection: 'row',
    paddingHorizontal: scaleSize(14),
    paddingVertical: scaleSize(8),
    borderRadius: scaleSize(8),
    backgroundColor: '#FFFFFF',
  },
  place: { flexDirection: 'row' },
  next: {
    marginLeft: scaleSize(12),
    paddingLeft: scaleSize(12),
    borderLeftWidth: pixelRatio(1),
    borderColor: '#CCCCCC',
  },
});
