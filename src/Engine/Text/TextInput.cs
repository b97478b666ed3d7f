using System.Numerics;

namespace Engine.Text;

/// <summary>What the program reports from the system's text input, for the selected text field.</summary>
public static class TextInput
{
    /// <summary>The system's clipboard, set by the program; until then texts stay inside the game.</summary>
    public static IClipboard Clipboard { get; set; } = new OwnClipboard();

    /// <summary>Whether a field takes text, so that the program turns the system's text input on.</summary>
    public static bool IsWanted => TextField.Selected != null;

    /// <summary>Where the caret stands, in virtual pixels from the bottom left; the system's suggestions belong beside it.</summary>
    public static Box2 CaretBox
    {
        get
        {
            if (TextField.Selected is not { } typing || HitTesting.CameraOf(typing.Object) is not { } camera)
                return Box2.Empty;
            var world = typing.CaretBox;
            return Box2.Empty
                .With(camera.ToScreen(new Vector3(world.Left, world.Bottom, 0)))
                .With(camera.ToScreen(new Vector3(world.Right, world.Top, 0)));
        }
    }

    /// <summary>Typed characters, also several at once.</summary>
    public static void Type(string text) => Tell(field => field.Type(text));

    /// <summary>A key with a meaning in text fields. False when no field took it, so that it may mean something else.</summary>
    public static bool Key(EditKey key, bool shift = false, bool control = false)
    {
        bool isShared = key == EditKey.Escape && TextField.Selected is { SharesEscape: true } field && (field.IsReadOnly || field.Text == "");
        return Tell(field => field.Press(key, shift, control)) && !isShared;
    }

    private static bool Tell(Action<TextField> action)
    {
        if (TextField.Selected is not { } typing)
            return false;
        try
        {
            action(typing);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Typing into {typing}");
        }

        return true;
    }

    private sealed class OwnClipboard : IClipboard
    {
        public string? Text { get; set; }
    }
}
