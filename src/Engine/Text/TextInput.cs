namespace Engine.Text;

/// <summary>What the program reports from the system's text input, for the selected text field.</summary>
public static class TextInput
{
    /// <summary>The system's clipboard, set by the program.</summary>
    public static IClipboard? Clipboard { get; set; }

    /// <summary>Whether a field takes text, so that the program turns the system's text input on.</summary>
    public static bool IsWanted => TextField.Selected != null;

    /// <summary>Where the caret is, in virtual pixels from the bottom left; the system's suggestions stand beside it.</summary>
    public static Box2 CaretBox => Box2.Empty;

    /// <summary>Typed characters, also several at once.</summary>
    public static void Type(string text) { }

    /// <summary>A key with a meaning in text fields. False when no field took it, so that it may mean something else.</summary>
    public static bool Key(EditKey key, bool shift = false, bool control = false) => false;
}
