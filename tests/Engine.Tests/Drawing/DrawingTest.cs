using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Drawing;

/// <summary>A screen with a camera and some simple pictures; places are virtual pixels, y down from the top left corner.</summary>
public abstract class DrawingTest : WorldTest
{
    protected static readonly SKColor Red = new(255, 0, 0);
    protected static readonly SKColor Green = new(0, 255, 0);
    protected static readonly SKColor Blue = new(0, 0, 255);
    protected static readonly SKColor Black = new(0, 0, 0);

    private readonly SKBitmap canvas = new(new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));

    protected DrawingTest()
    {
        Pictures.Source = Source;
        Ui = new ViewObject("Ui", World.Root) { LocalScale = new Vector3(2f / Screen.Height) };
        Ui.Add<Camera>();
        Corner = new ViewObject("Corner", Ui) { LocalPosition = new Vector3(-Screen.Width / 2f, Screen.Height / 2f, 0) };
    }

    protected TestPictures Source { get; } = new();

    protected ViewObject Ui { get; }

    /// <summary>The parent of what the test shows.</summary>
    protected ViewObject Corner { get; }

    public override void Dispose()
    {
        // A test that failed may have left somebody waiting, who would keep a thread from the next ones.
        Source.Brush.Set();
        Pictures.Source = null;
        canvas.Dispose();
        base.Dispose();
    }

    protected T Show<T>(float x, float y, float width, float height, ViewObject? parent = null) where T : Widget, new()
    {
        var thing = new ViewObject(typeof(T).Name, parent ?? Corner)
        {
            LocalPosition = new Vector3(x, -y, 0), LocalScale = new Vector3(width, height, 1),
        };
        var widget = thing.Add<T>();
        widget.Pivot = Pivot.TopLeft;
        return widget;
    }

    protected Sprite ShowSprite(string name, float x, float y, float width, float height, ViewObject? parent = null)
    {
        var sprite = Show<Sprite>(x, y, width, height, parent);
        sprite.SpriteName = name;
        return sprite;
    }

    protected void Draw(bool onGpu = false)
    {
        using var surface = new SKCanvas(canvas);
        Display.Draw(surface, canvas.Width, canvas.Height, onGpu);
    }

    /// <summary>What a window does before it draws.</summary>
    protected bool Prepare()
    {
        using var surface = new SKCanvas(canvas);
        return Display.Prepare(surface, canvas.Width, canvas.Height);
    }

    protected SKColor[] Pixels => canvas.Pixels;

    protected SKColor At(int x, int y) => canvas.GetPixel(x, y);

    /// <summary>For looking at what a test draws.</summary>
    protected void Save(string file)
    {
        using var data = canvas.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
    }
}
