import { PQModalBox, type PQModalBoxProps } from '@/component/PQComponent/PQModalBox';

export interface FilterModalBoxProps extends Omit<PQModalBoxProps, 'confirmType' | 'confirmText' | 'hasReset'> {
  sureButtonColor?: PQModalBoxProps['confirmType'];
}

/** The filter or sort panel of a list screen. */
export const FilterModalBox = ({ sureButtonColor, ...panel }: FilterModalBoxProps) => (
  <PQModalBox {...panel} confirmType={sureButtonColor} />
);
