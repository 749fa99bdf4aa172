import type { ComponentType } from 'react';

const modules = import.meta.glob<Record<string, ComponentType>>('/src/**/*.gallery.tsx', { eager: true });

/** Each file is a page under its name; its exports are components that show a widget in its states. */
export const pages = Object.entries(modules)
  .map(([path, specimens]) => ({ name: path.replace(/^.*\/(.*)\.gallery\.tsx$/, '$1'), specimens }))
  .sort((a, b) => a.name.localeCompare(b.name));
