namespace Engine.Input;

public enum Key { Escape, Enter }

/// <summary>Keys that mean something outside text fields. Escape is the back key and obeys the touch lock.</summary>
public static class Keys
{
    private static readonly List<Key> reported = [];
    private static readonly List<Key> released = [];

    public static bool IsBackPressed => WasReleased(Key.Escape);

    /// <summary>The key was pressed and let go: what the device reports. It counts in the next frame.</summary>
    public static void Press(Key key) => reported.Add(key);

    /// <summary>Whether the key was let go in this frame. Escape never was while touch is locked.</summary>
    public static bool WasReleased(Key key) => released.Contains(key) && !(key == Key.Escape && Pointer.IsLocked);

    internal static void Step()
    {
        released.Clear();
        if (reported.Count == 0)
            return;
        released.AddRange(reported);
        reported.Clear();
        Pointer.NoteUse();
        if (released.Contains(Key.Enter))
            Pointer.Selected?.Send("OnSubmit");
    }

    internal static void Reset()
    {
        reported.Clear();
        released.Clear();
    }
}
