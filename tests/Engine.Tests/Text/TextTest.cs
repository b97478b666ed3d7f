using System.Numerics;

namespace Engine.Tests.Text;

/// <summary>A world with a camera and a panel whose origin is the screen's top left corner.</summary>
public abstract class TextTest : WorldTest
{
    protected const int Size = 20;

    static TextTest() => Host.EngineFonts.Register();

    protected TextTest()
    {
        new ViewObject("Camera", World.Root).Add<Camera>();
        Root.LocalScale = new Vector3(2f / Screen.Height, 2f / Screen.Height, 1);
        Root.LocalPosition = new Vector3((float)-Screen.Width / Screen.Height, 1, 0);
        Root.SetParent(World.Root);
    }

    protected Label MakeLabel(string? text, ViewObject? parent = null)
    {
        var label = new ViewObject("Label", parent ?? Root) { LocalScale = new Vector3(Size, Size, 1) }.Add<Label>();
        label.Pivot = Pivot.TopLeft;
        label.Text = text;
        return label;
    }

    /// <summary>Touches a point, given in virtual pixels from the top left.</summary>
    protected static void Tap(float x, float y)
    {
        var point = new Vector2(x, Screen.Height - y);
        Pointer.Feed(point, true);
        Frames();
        Pointer.Feed(point, false);
        Frames();
    }

    /// <summary>The line width into which a text just fits.</summary>
    protected static int WidthOf(string text) => (int)MathF.Ceiling(Fonts.Default.WidthOf(text) * Size);
}
