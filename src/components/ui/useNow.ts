import { useEffect, useState } from 'react';

/** The current time in milliseconds, updated every minute. */
export const useNow = () => useEveryMinute(Date.now);

/** The current day, such as "Sat Jan 02 2027". The component renders again only on a new day. */
export const useToday = () => useEveryMinute(getToday);

const getToday = () => new Date().toDateString();

function useEveryMinute<T extends number | string>(read: () => T): T {
  const [value, setValue] = useState(read);
  useEffect(() => {
    const timer = setInterval(() => setValue(read()), 60_000);
    return () => clearInterval(timer);
  }, [read]);
  return value;
}
