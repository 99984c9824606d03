/** The host's lists come as JSON text. Anything but a list is a failure, never an empty list. */
export const parseMessages = <Message>(text: string): Message[] => {
  const messages: unknown = JSON.parse(text);
  if (!Array.isArray(messages)) throw new Error('The host sent no list of messages');
  return messages;
};
