/*
 * Lets users hand in and read their own proof of identity, and shows how far their companies have
 * come with certification. The proofs and certificates are kept by the world's modules; the
 * handlers check whose they are and shape the answer. Single companies are looked up among those
 * of the user, so any other is refused. Steps that are done on a page of their own are answered
 * with its full address, made of the request's origin and a path.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { CompanyCertificate, IdentityEntered, SigningAgreement } from '@/services/certificationService';
import type { PersonRecord } from '@/services/personalCenterService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { nameEntered, picturesEntered, textEntered, textRequired } from '../entered';
import { fileAt } from '../fileAddress';
import { agreementOf, certificateOf, companiesOf, isCertified, pageOfStep } from '../world/companyCertificates';
import type { Company } from '../world/companyReviews';
import { identityProofOf, proveIdentity, realNamePage } from '../world/identityProofs';

/** Who people and companies have proved to be. */
export const certificationArea: Area = ({ get, post, world }) => {
  get(DEFAULT_API.GET_PERSON_DETAIL, (call): PersonRecord | null => {
    const { user } = call;
    // The id in the request must be the user's own; nobody reads another person's proof here.
    if (call.id !== user.id) fail('暂无权限');
    const proof = identityProofOf(world, user);
    // Null tells the page that nothing has been handed in yet.
    if (!proof) return null;
    // The order is the one in which submit stores the pictures: front, then back.
    const [front, back] = proof.pictureIds;
    return {
      id: proof.id,
      status: user.realNameStatus,
      userName: proof.name,
      identityNum: proof.number,
      identityFront: fileAt(call, front),
      identityBack: fileAt(call, back),
      onePhotoId: user.photoId,
      photoId: user.uprightPhotoId,
    };
  });

  // Serves both the first submission and a repeated one. The name is checked first, then the
  // pictures, and nothing is stored until both have passed.
  const submit = ({ user, body }: Call<IdentityEntered>) => {
    const name = textRequired(nameEntered(body.userName), '请输入真实姓名');
    // Read before proveIdentity is called, so these are still the pictures of the earlier proof;
    // without one it is undefined.
    const before = identityProofOf(world, user)?.pictureIds;
    const [front, back] = picturesEntered(world, [body.identityFront, body.identityBack], { before, most: 2 });
    // One picture is not enough. Returning here also tells the compiler that both ids exist below.
    if (!front || !back) return fail('请上传身份证照片');
    proveIdentity(world, user, {
      name,
      number: textEntered(body.identityNum).toUpperCase(),
      pictureIds: [front, back],
    });
  };
  post<IdentityEntered>(DEFAULT_API.POST_PERSON_INFO, submit);
  post<IdentityEntered>(DEFAULT_API.POST_PERSON_INFO_AGAIN, submit);

  post(BFF_API.POST_PERSONVERIDIED_URL, ({ user, origin }) => origin + realNamePage(world, user));

  // The id must match exactly, type included, so a missing one finds no company and is refused.
  const companyFor = ({ user }: Pick<Call, 'user'>, id: unknown): Company =>
    companiesOf(world, user).find((company) => company.id === id) ?? fail('暂无权限');

  post<Paged>(BFF_API.GET_COMPANYS_LIST, ({ user, body }) =>
    pageOf(companiesOf(world, user), body, (company): CompanyCertificate => {
      const { certStatus, authStatus, reason } = certificateOf(world, company.id);
      return {
        companyId: company.id,
        companyName: company.name,
        certStatus,
        authStatus,
        failReson: reason,
        companyLegalName: company.legalPerson,
        companyCode: company.uccCode,
      };
    }),
  );
  get(BFF_API.GET_COMPANY_CERTICON, ({ user }) => {
    const companies = companiesOf(world, user);
    // The answer is one number with three meanings: 0 for no companies, a positive count of those
    // not yet certified, and -1 when all are certified. Of three companies with one certified it
    // is 2; with all three the count is 0, which is falsy and becomes -1 so that it differs from
    // having none.
    if (!companies.length) return 0;
    return companies.filter(({ id }) => !isCertified(world, id)).length || -1;
  });
  post<{ companyId: string }>(
    BFF_API.POST_COMPANY_REALNAME,
    (call) => call.origin + pageOfStep(world, companyFor(call, call.body.companyId), 'certify'),
  );
  // The steps differ only in the name given to pageOfStep; these take the company from the
  // request's id, the one above from its body.
  get(BFF_API.GET_COMPANYS_CERT, (call) => call.origin + pageOfStep(world, companyFor(call, call.id), 'review'));
  get(BFF_API.GET_COMPANYS_AUTH, (call) => call.origin + pageOfStep(world, companyFor(call, call.id), 'authorise'));
  get(BFF_API.GET_COMPANYS_TRANSACTION, (call): SigningAgreement | null => {
    const agreement = agreementOf(world, companyFor(call, call.id));
    // Without an agreement the answer is null and no file address is built.
    if (!agreement) return null;
    return { autoAuthTransactionId: agreement.number, autoAuthViewpdfUrl: fileAt(call, agreement.pdfId) };
  });
};
