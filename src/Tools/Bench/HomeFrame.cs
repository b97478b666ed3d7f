using Host;
using LocalServer.Players;
using SkiaSharp;

namespace Tools.Bench;

/// <summary>A frame of the home screen with all that a rich player sees there: step and drawing together, without a GPU.</summary>
internal sealed class HomeFrame : Figure
{
    private const int WarmUp = 60;
    private const int Frames = 200;

    public override string Name => "home_frame";

    public override bool StartsGame => true;

    public override double Measure()
    {
        using GameHost game = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        var samples = new Samples();
        for (int i = 0; i < WarmUp + Frames; i++)
        {
            if (i < WarmUp)
                Frame();
            else
                samples.Time(Frame);
        }

        return samples.Median;

        void Frame()
        {
            game.Step();
            if (Display.Prepare(surface.Canvas, Screen.Width, Screen.Height))
                Display.Draw(surface.Canvas, Screen.Width, Screen.Height);
        }
    }
}
