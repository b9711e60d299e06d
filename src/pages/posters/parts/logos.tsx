import { Fragment, useEffect, useState } from 'react';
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

interface LogoRowProps extends Pick<Logos, 'brandData' | 'selectedValue'> {
  /** A line parts the logos, else only a gap. */
  hasLine?: boolean;
}

/** At the head of a poster. Each has its place, which it keeps without the one before it. */
export const LogoRow = ({ brandData, selectedValue, hasLine = false }: LogoRowProps) => (
  <View style={styles.row}>
    {brandData.map(
      ({ value, logo, width, height }, place) =>
        selectedValue.includes(place) && (
          <Fragment key={value}>
            {place > 0 && <View style={[styles.gap, hasLine && styles.line]} />}
            <View style={styles.plate}>
              <Image source={{ uri: logo }} style={{ width: (width / height) * HEIGHT, height: HEIGHT }} />
            </View>
          </Fragment>
        ),
    )}
  </View>
);

const HEIGHT = scaleSize(24);
/** White, as the pictures are, around each of them. */
const EDGE = scaleSize(6);

const styles = StyleSheet.create({
  chooser: { padding: scaleSize(24), paddingBottom: scaleSize(12) },
  row: {
    position: 'absolute',
    top: scaleSize(24) - EDGE,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
  },
  plate: { paddingVertical: EDGE, borderRadius: EDGE, backgroundColor: '#FFFFFF' },
  gap: { width: pixelRatio(1), height: HEIGHT, marginHorizontal: scaleSize(12) },
  line: { backgroundColor: 'rgba(255,255,255,0.7)' },
});
