import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { CERTIFICATE_PICTURES as LIMIT } from '@/core/registration';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { registerApi } from '@/services/registerService';
import { InputRow } from './rows';

interface Props {
  title: string;
  required?: boolean;
  placeholder: string;
  /** Of the screen that takes the pictures. */
  pageTitle: string;
  /** The pictures' addresses. */
  value?: string[];
  region: string;
  editable: boolean;
  onChange: (addresses: string[]) => void;
}

export function PictureRow({ title, required, placeholder, pageTitle, value, region, editable, onChange }: Props) {
  const addresses = value ?? [];

  const upload = () =>
    NavigationService.goPage(
      {
        pageTitle,
        maxLength: LIMIT - addresses.length,
        uploadApi: registerApi.uploadImage,
        extraParams: { region },
        goBack: (pictures: { path: string }[]) => onChange([...addresses, ...pictures.map(({ path }) => path)]),
      },
      'CommonUploadImage',
    );

  return (
    <>
      <InputRow
        title={title}
        required={required}
        editable={false}
        placeholder={placeholder}
        value={value && `已上传${value.length}/${LIMIT}`}
        border={false}
      />
      <View style={styles.pictures}>
        {addresses.map((address, index) => (
          <View key={address}>
            <Image source={{ uri: address }} style={styles.tile} accessibilityLabel={`${title}${index + 1}`} />
            {editable && (
              <Pressable
                style={styles.cross}
                hitSlop={10}
                onPress={() => onChange(addresses.filter((other) => other !== address))}
                accessibilityRole="button"
                accessibilityLabel={`删除${title}${index + 1}`}
              >
                <X size={scaleSize(24)} color={TEXT_COLOR.T_FFF} strokeWidth={2.5} />
              </Pressable>
            )}
          </View>
        ))}
        {editable && addresses.length < LIMIT && (
          <Pressable style={[styles.tile, styles.add]} onPress={upload} accessibilityRole="button">
            <Plus size={scaleSize(48)} color={TEXT_COLOR.T_999} strokeWidth={1.5} />
            <Text style={styles.addText}>{`上传${addresses.length}/${LIMIT}`}</Text>
          </Pressable>
        )}
      </View>
    </>
  );
}

const TILE = scaleSize(160);

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', gap: scaleSize(24), paddingBottom: scaleSize(24) },
  tile: {
    width: TILE,
    height: TILE,
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  add: { alignItems: 'center', justifyContent: 'center', gap: scaleSize(8) },
  addText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  cross: {
    position: 'absolute',
    top: -scaleSize(12),
    right: -scaleSize(12),
    width: scaleSize(36),
    height: scaleSize(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(18),
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
});
