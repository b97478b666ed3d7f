namespace Game.Asleep.Keyboard;

/// <summary>What happened to a text field.</summary>
public enum ZInputResultAction
{
    AC_IME_BACKPRESS = 0,
    AC_IME_DONE = 1,
    AC_POSITION_CHANGED = 2,
    AC_TOUCH_OUT = 3,
    AC_KEYBOARD_WILL_SHOW = 4,
    AC_KEYBOARD_WILL_HIDE = 5,
    AC_KEYBOARD_DID_SHOW = 6,
    AC_KEYBOARD_DID_HIDE = 7,
    AC_INPUT_DONE = 8,
}
