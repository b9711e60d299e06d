/*
 * A form row for a set of pictures: a read-only field with the count above, the pictures with
 * their add and remove actions below. The parent holds the addresses, and each change hands it a
 * whole new array. Adding goes by way of the CommonUploadImage screen, which gets the upload
 * function and a callback for its results.
 */
import { StyleSheet } from 'react-native';
import { Field } from '@/component/PQComponent/Field';
import { rowStyles } from '@/component/shared/forms/entryRows';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { CERTIFICATE_PICTURES as LIMIT } from '@/core/registration';
import { registerApi } from '@/services/registerService';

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
  // No value and an empty array differ in the field: without a value the placeholder shows, with
  // an empty array a count of 0.
  const addresses = value ?? [];

  // Asks only for as many pictures as still fit: with 2 there, the screen may take LIMIT - 2.
  const upload = () =>
    NavigationService.goPage(
      {
        pageTitle,
        maxLength: LIMIT - addresses.length,
        // The server's path serves as both id and address of the picture.
        uploadApi: async (form) => {
          const { path } = await registerApi.uploadImage(form, { region });
          return { id: path, httpPath: path };
        },
        // Appends, so the pictures already there keep their places.
        goBack: (pictures) => onChange([...addresses, ...pictures.map(({ httpPath }) => httpPath)]),
      },
      'CommonUploadImage',
    );

  // When not editable, both handlers are left undefined and the placeholder is blank.
  return (
    <>
      <Field
        title={title}
        required={required}
        editable={false}
        placeholder={editable ? placeholder : ''}
        value={value && `已上传${value.length}/${LIMIT}`}
        titleStyle={rowStyles.column}
        titleTextStyle={rowStyles.title}
        inputStyle={rowStyles.value}
        border={false}
      />
      <PhotoBlock
        photos={addresses}
        limit={LIMIT}
        addText={`上传${addresses.length}/${LIMIT}`}
        onAdd={editable ? upload : undefined}
        onRemove={editable ? (removed) => onChange(addresses.filter((_, index) => index !== removed)) : undefined}
        style={styles.pictures}
      />
    </>
  );
}

const styles = StyleSheet.create({ pictures: { paddingBottom: scaleSize(24) } });
