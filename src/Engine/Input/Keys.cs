namespace Engine.Input;

public enum Key { Escape, Enter }

/// <summary>Keys that mean something outside text fields. Escape is the back key and obeys the touch lock.</summary>
public static class Keys
{
    private static readonly List<Key> Reported = [];
    private static readonly List<Key> Released = [];

    public static bool IsBackPressed => WasReleased(Key.Escape);

    /// <summary>The key was pressed and let go: what the device reports. It counts in the next frame.</summary>
    public static void Press(Key key) => Reported.Add(key);

    /// <summary>Whether the key was let go in this frame. Escape never was while touch is locked.</summary>
    public static bool WasReleased(Key key) => Released.Contains(key) && !(key == Key.Escape && Pointer.IsLocked);

    internal static void Step()
    {
        Released.Clear();
        if (Reported.Count == 0)
            return;
        Released.AddRange(Reported);
        Reported.Clear();
        Pointer.NoteUse();
        if (Released.Contains(Key.Enter))
            Pointer.Selected?.Send("OnSubmit");
    }

    internal static void Reset()
    {
        Reported.Clear();
        Released.Clear();
    }
}
