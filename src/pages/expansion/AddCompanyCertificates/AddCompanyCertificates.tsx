/*
 * Collects the pictures of the last step into addCertificateInfo in the store, then submits the
 * whole company slice. Four papers of one picture each come from a table; the contract has many
 * pages and is kept as two lists. Every change of a grid is merged into the draft and dispatched,
 * so the submission reads what the earlier steps entered from the same slice.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { FormCard } from '@/component/shared/forms/FormCard';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { companyActions } from '@/store/actions/companyActions';
import { submissionOf } from '@/store/actions/companyDraft';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import type { CompanyCertificateDraft } from '@/store/slices/companyReducer';
import { PhotoUploadGrid } from '../parts/PhotoUploadGrid';
import { RegistrationPage } from '../parts/RegistrationPage';

/**
 * image and id name the two draft fields that belong to one paper. As literal types they can index
 * the draft, and both are written in the same change so that path and id stay together.
 */
const papers = [
  { title: '法人身份证（正面）', tip: '身份证正面复印件加盖公章', image: 'idCardImg', id: 'idCardImgID' },
  { title: '法人身份证（反面）', tip: '身份证反面复印件加盖公章', image: 'idCardReverseImg', id: 'idCardReverseImgID' },
  { title: '营业执照上传', tip: '营业执照复印件加盖公章', image: 'businessLicense', id: 'businessLicenseID' },
  { title: '对公账户上传', tip: '对公账户复印件加盖公章', image: 'corporateAccountImg', id: 'corporateAccountImgID' },
] as const;

const MOST_PAGES = 30;

/** The last step of a company's registration: its papers. From here all steps are handed in together. */
export default function AddCompanyCertificates() {
  const dispatch = useAppDispatch();
  const company = useAppSelector((state) => state.company);
  const { addCertificateInfo, commit_NextBtnStatus } = company;
  // Two lists matched by position: the id at index 3 belongs to the picture at index 3. They must
  // be rewritten together, as the grid's onChange does.
  const { contractImgs = [], contractImgIds = [] } = addCertificateInfo;

  const change = (part: CompanyCertificateDraft) =>
    void dispatch(companyActions.updateCompanyCertificateInfo({ ...addCertificateInfo, ...part }));

  const submit = () =>
    dispatch(
      companyActions.commitCompany(submissionOf(company), () => {
        // Runs when commitCompany calls it back, not right after the dispatch. The event goes out
        // before the move to CompanyManage.
        Toast.success('提交成功');
        events.emit('refreshOrgCompanyList');
        NavigationService.goPage({}, 'CompanyManage');
      }),
    );

  return (
    <RegistrationPage step={2} mainButton={{ text: '提交', onPress: submit, disabled: !commit_NextBtnStatus }}>
      {papers.map(({ title, tip, image, id }) => {
        // An empty or absent path gives the grid no picture. Removing the picture hands back an
        // empty list, so picture is undefined and both fields become ''.
        const path = addCertificateInfo[image];
        return (
          <FormCard key={title}>
            <PhotoUploadGrid
              title={title}
              tipStr={tip}
              limitCount={1}
              pictures={path ? [{ path, id: addCertificateInfo[id] ?? '' }] : []}
              onChange={([picture]) => change({ [image]: picture?.path ?? '', [id]: picture?.id ?? '' })}
            />
          </FormCard>
        );
      })}
      <FormCard>
        <PhotoUploadGrid
          title="加盟合同"
          tipStr="加盟合同加盖公章"
          limitCount={MOST_PAGES}
          pictures={contractImgs.map((path, index) => ({ path, id: contractImgIds[index] }))}
          onChange={(pages) =>
            change({ contractImgs: pages.map(({ path }) => path), contractImgIds: pages.map(({ id }) => id) })
          }
        />
      </FormCard>
    </RegistrationPage>
  );
}
