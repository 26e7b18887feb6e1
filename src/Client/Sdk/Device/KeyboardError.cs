/*
 * Tells how measuring the keyboard ended; Unknown is 0, so a KeyboardInfo left at its default does
 * not pass for OK.
 */
namespace VirtualKeyboardArea;

public enum KeyboardError { Unknown, OK, NoEngineView, NoDialog, NoDecor }
