export { RedirectToGallery as default } from '@/components/shell/RedirectToGallery';
