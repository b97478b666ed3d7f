using LocalServer.Players;

namespace Tools.Bench;

/// <summary>A frame of the home screen with all that a rich player sees there: step and drawing together, without a GPU.</summary>
internal sealed class HomeFrame : GameFrame
{
    private const int Frames = 200;

    public override string Name => "home_frame";

    public override double Measure()
    {
        using var game = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich);
        using var frames = new DrawnFrames(game);
        return Samples.MedianOf(Frames, frames.Next);
    }
}
