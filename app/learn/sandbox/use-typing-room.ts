import { type CSSProperties, useEffect, useState } from 'react';

interface Room {
  top: number;
  height: number;
}

/** The part of the window that an open keyboard leaves free on phones and tablets. */
export function useTypingRoom() {
  const [isTyping, setIsTyping] = useState(false);
  const [room, setRoom] = useState<Room>();

  useEffect(() => {
    const view = window.visualViewport;
    if (!isTyping || !view || !matchMedia('(pointer: coarse)').matches) return;
    const measure = () => {
      const isOpen = view.height * view.scale < 0.75 * screen.height;
      setRoom(isOpen ? { top: view.offsetTop, height: view.height } : undefined);
    };
    measure();
    view.addEventListener('resize', measure);
    view.addEventListener('scroll', measure);
    return () => {
      view.removeEventListener('resize', measure);
      view.removeEventListener('scroll', measure);
      setRoom(undefined);
    };
  }, [isTyping]);

  const style = room && { '--top': `${room.top}px`, '--height': `${room.height}px` };
  return {
    isTight: room ? true : undefined,
    style: style as CSSProperties | undefined,
    onFocus: () => setIsTyping(true),
    onBlur: () => setIsTyping(false),
  };
}
