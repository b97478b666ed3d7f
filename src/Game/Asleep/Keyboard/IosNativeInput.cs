namespace Game.Asleep.Keyboard;

/// <summary>
/// For inputs that have to make room for a keyboard on the screen. Where the engine's own field takes the text, as on a
/// desktop, no such keyboard comes and none of the events is raised.
/// </summary>
public sealed class IosNativeInput : Component
{
    public int returnKeyType = 9;
    public int maxChars;
    public float fontSize = 18;

    /// <summary>The keyboard comes, with its height.</summary>
    public Action<float>? mKeyboardWillShowHandler;

    public Action? mKeyboardWillHideHandler;

    /// <summary>The return key.</summary>
    public Action? mKeyboardActionHandler;

    public Action<float>? mKeyboardHeightChangedHandler;

    private TextField? mInput;

    /// <summary>The widgets at and below an object as a box of the screen, in virtual pixels from its top left corner.</summary>
    public static Box2 CalculateWidgetScreenBounds(ViewObject child)
    {
        var world = Bounds.InWorld(child);
        if (world.IsEmpty || MainContainer.instance?.mCamera is not { } camera)
            return new Box2(0, 0, 0, 0);
        var low = camera.ToScreen(new Vector3(world.Left, world.Bottom, 0));
        var high = camera.ToScreen(new Vector3(world.Right, world.Top, 0));
        return new Box2(low.X, Screen.Height - high.Y, high.X, Screen.Height - low.Y);
    }

    public void closeInput() => mInput.OrNone()?.Deselect();

    protected override void FirstShown() =>
        mInput = Get<TextField>() ?? throw new InvalidOperationException("IosNativeInput exception: InputField not found");
}
