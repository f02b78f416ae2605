export const iconTitle = '睡美人叫不醒';
export const level = '想尽办法，把睡美人叫醒';
export const hint = '会响的、会冷的、会臭的，都试试。';
export const hint1 = '七招用完，把花送给画里的人。';
export const result = '她说：再睡五分钟。';
