namespace Engine.Input;

public enum Key { Escape, Enter }

/// <summary>Keys that mean something outside text fields. Escape is the back key and obeys the touch lock.</summary>
public static class Keys
{
    /// <summary>The key was let go: what the device reports. It counts in the next frame.</summary>
    public static void Press(Key key) { }

    /// <summary>Whether the key was let go in this frame; never while touch is locked.</summary>
    public static bool WasReleased(Key key) => false;

    public static bool IsBackPressed => WasReleased(Key.Escape);
}
