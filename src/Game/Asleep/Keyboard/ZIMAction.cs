namespace Game.Asleep.Keyboard;

/// <summary>What the return key says.</summary>
public enum ZIMAction
{
    AC_DEFAULT = 1,
    AC_GO = 2,
    AC_SEARCH = 3,
    AC_SEND = 4,
    AC_NEXT = 5,
    AC_DONE = 6,
    AC_PREV = 7,
}
