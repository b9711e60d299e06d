/*
 * Reads the city, role and brand in use from AppStorage and tells whether a role in a given city
 * is that one. City, role and brand must all match.
 */
import { AppStorage } from '@/core/AppStorage';
import { isSameId } from '@/core/utils/isSameId';
import type { UserBrand, UserCity, UserRole } from '@/services/accountService';

/** Stands for the roles that belong to no brand. */
export const SHARED_BRAND: UserBrand = { brandId: null, brandName: '公共角色' };

type BrandId = string | null | undefined;

/** The server says "no brand" in three ways. */
export const isSameBrand = (one: BrandId, other: BrandId) => (one || '') === (other || '');

interface PresentRole {
  cityCode: string;
  roleCode: string;
  brandId: BrandId;
}

/**
 * A snapshot taken at the call: later changes in storage do not reach it, so read again after one.
 */
export const readPresentRole = (): PresentRole => ({
  cityCode: AppStorage.get('regionCode') ?? '',
  roleCode: AppStorage.get('RoleNum') ?? '',
  brandId: AppStorage.get('brandId'),
});

export const isPresentRole = (present: PresentRole, city: UserCity | undefined, role: UserRole) =>
  isSameId(city?.cityCode, present.cityCode) &&
  isSameId(role.roleCode, present.roleCode) &&
  isSameBrand(role.brandId, present.brandId);
