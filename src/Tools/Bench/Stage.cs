using System.Numerics;
using SkiaSharp;

namespace Tools.Bench;

/// <summary>A world with a camera, and a canvas in memory for it.</summary>
internal sealed class Stage : IDisposable
{
    private readonly SKSurface surface = SKSurface.Create(
        new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));

    public Stage()
    {
        var ui = new ViewObject("Ui", World.Root) { LocalScale = new Vector3(2f / Screen.Height) };
        ui.Add<Camera>();
        Corner = new ViewObject("Corner", ui) { LocalPosition = new Vector3(-Screen.Width / 2f, Screen.Height / 2f, 0) };
    }

    /// <summary>The screen's top left corner.</summary>
    public ViewObject Corner { get; }

    public SKCanvas Canvas => surface.Canvas;

    public void Frame()
    {
        World.Step(Clock.NominalFrame);
        Draw();
        World.EndFrame();
    }

    public void Draw() => Display.Draw(surface.Canvas, Screen.Width, Screen.Height);

    public void Dispose() => surface.Dispose();

    public static T Add<T>(ViewObject parent, float x, float y, float width, float height) where T : Widget, new()
    {
        var thing = new ViewObject(typeof(T).Name, parent) { LocalPosition = new Vector3(x, -y, 0), LocalScale = new Vector3(width, height, 1) };
        var widget = thing.Add<T>();
        widget.Pivot = Pivot.TopLeft;
        return widget;
    }
}
