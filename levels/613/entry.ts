export const iconTitle = '作业被谁吃了';
export const level = '把十张作业塞给全家';
export const hint = '挡着的东西拖开，后面还有人。';
export const result = '老师收到十种字迹。';
