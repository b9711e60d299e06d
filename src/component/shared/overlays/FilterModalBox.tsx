import { PQModalBox, type PQModalBoxProps } from '@/component/PQComponent/PQModalBox';

interface FilterModalBoxProps extends Omit<PQModalBoxProps, 'confirmType' | 'confirmText' | 'hasReset'> {
  sureButtonColor?: PQModalBoxProps['confirmType'];
}

/** The older name of `PQModalBox`. */
export const FilterModalBox = ({ sureButtonColor, ...panel }: FilterModalBoxProps) => (
  <PQModalBox {...panel} confirmType={sureButtonColor} />
);
