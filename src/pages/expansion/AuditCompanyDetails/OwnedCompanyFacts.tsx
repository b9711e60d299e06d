/*
 * Shows four facts about a company and, below them, its attachments grouped by kind. The
 * attachments are sorted into a map by kind, and from that into groups. The photos of the groups,
 * one group after the other, make the album that the preview opens with.
 */
import { StyleSheet, View } from 'react-native';
import { PictureGroups } from '@/component/shared/companies/PictureGroups';
import { ownerCertificateTypes } from '@/component/shared/companies/pictureKinds';
import { picturesByKind } from '@/component/shared/companies/picturesByKind';
import { FactList, FactRow } from '@/component/shared/details/FactRow';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { OwnedCompanyDetail } from '@/services/companyConfirmationService';

/** Who the company is, and its papers, which are leafed through as one album. */
export function OwnedCompanyFacts({ company }: { company: OwnedCompanyDetail }) {
  const attachments = company.attachmentList ?? [];
  // The type is turned into a number first, so "3" falls under key 3 as well. An attachment of a
  // kind that is not listed lands in no group, and so not in the album either.
  const pictureMap = Object.fromEntries(
    ownerCertificateTypes.map(({ key }) => [key, attachments.filter((one) => Number(one.attachmentType) === key)]),
  );
  const groups = picturesByKind(pictureMap, ownerCertificateTypes);
  const album = groups.flatMap(({ photos }) => photos);
  // The place is looked up by the plain address, as the suffix for the large size is only added to
  // what is handed over. With groups of 2 and 3 photos, the first of the second group opens at
  // index 2.
  const open = (address: string) =>
    NavigationService.goPage(
      {
        currentIndex: album.indexOf(address),
        imageDataList: album.map((photo) => ({ url: photo + config.IMAGE_LARGE })),
      },
      'AuditCompanyAttachmentPreview',
    );

  return (
    <>
      <FactList>
        <View style={styles.facts}>
          <FactRow label="品牌名称:" value={company.brand || '-'} />
          <FactRow label="公司名称:" value={company.name || '-'} />
          <FactRow label="法人名称:" value={company.legalPerson || '-'} />
          <FactRow label="法人电话:" value={company.legalPersonPhone || '-'} />
        </View>
      </FactList>
      {groups.length > 0 && (
        <View style={styles.pictures}>
          <PictureGroups groups={groups} onOpen={open} />
        </View>
      )}
    </>
  );
}

/**
 * The negative margins cancel the padding around the pictures, or there would be two edges.
 */
const styles = StyleSheet.create({
  facts: { gap: scaleSize(20) },
  /** They bring the card's edge themselves. */
  pictures: { marginHorizontal: scaleSize(-32), marginBottom: scaleSize(-28) },
});
