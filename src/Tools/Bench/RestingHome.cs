using System.Diagnostics;
using Host;
using LocalServer.Players;
using SkiaSharp;

namespace Tools.Bench;

/// <summary>
/// How much of a core a rich player's home screen takes while nobody touches it, on a machine without a GPU: 30 steps a
/// second, and of each picture what changed.
/// </summary>
internal sealed class RestingHome : Figure
{
    private const int Frames = 600;

    public override string Name => "resting_home";

    public override string Unit => "percent";

    public override double? Most => 15;

    public override bool StartsGame => true;

    public override double Measure()
    {
        using GameHost game = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich);
        using SKSurface window = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        Run(game, window.Canvas);
        long start = Stopwatch.GetTimestamp();
        Run(game, window.Canvas);
        return Stopwatch.GetElapsedTime(start).TotalSeconds / (Frames * Clock.NominalFrame) * 100;
    }

    private static void Run(GameHost game, SKCanvas canvas)
    {
        for (int i = 0; i < Frames; i++)
        {
            game.Step();
            if (Display.NeedsDrawing && Display.Prepare(canvas, Screen.Width, Screen.Height))
                Display.Redraw(canvas, Screen.Width, Screen.Height);
        }
    }
}
