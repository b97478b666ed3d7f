using System.Numerics;
using LocalServer.Players;

namespace Tools.Bench;

/// <summary>A frame of a map while the player drags it about: step and drawing together, without a GPU.</summary>
internal abstract class DraggedMapFrame : GameFrame
{
    private const int FramesPerRound = 90;
    private const int Rounds = 3;
    private const float Radius = 260;

    public override double Measure()
    {
        using var game = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich);
        Open(game);
        using var frames = new DrawnFrames(game);
        var samples = new Samples();

        // The first round draws the pictures.
        DragInACircle(frames.Next);
        for (int round = 0; round < Rounds; round++)
            DragInACircle(() => samples.Time(frames.Next));
        return samples.Median;
    }

    /// <summary>Leads from the home screen to the map, until that can be dragged.</summary>
    protected abstract void Open(GameHost game);

    private static void DragInACircle(Action frame)
    {
        var centre = new Vector2(Screen.Width / 2f, Screen.Height / 2f);
        for (int i = 0; i < FramesPerRound; i++)
        {
            (float sine, float cosine) = MathF.SinCos(MathF.Tau * i / FramesPerRound);
            Pointer.Feed(centre + Radius * new Vector2(cosine, sine), true);
            frame();
        }
    }
}
