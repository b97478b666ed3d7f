using System.Numerics;
using Host;
using LocalServer;

namespace Tools.Bench;

/// <summary>A frame of the card grid while the player flicks through a thousand cards: step and drawing together, without a GPU.</summary>
internal sealed class CardGridFrame : GameFrame
{
    private const int Swipes = 40;
    private const int SwipeFrames = 5;
    private const int RestFrames = 7;
    private const float Way = 60;

    public override string Name => "card_grid_frame";

    public override double Measure()
    {
        var link = new LocalLink(new GameServer(new ServerOptions()));
        using var host = new GameHost(new HostOptions { Server = link });
        link.ShareWorld();
        host.Show("Gallery/CardGrid");
        host.Step(1);
        return MeasureSwiping(host);
    }

    /// <summary>The median frame while the pages in the middle of the screen are swiped.</summary>
    internal static double MeasureSwiping(GameHost host)
    {
        using var frames = new DrawnFrames(host);
        var samples = new Samples();
        // The first way through the pages fetches the art.
        Swipe(frames.Next, 1);
        Swipe(frames.Next, -1);
        Swipe(() => samples.Time(frames.Next), 1);
        return samples.Median;
    }

    private static void Swipe(Action frame, int direction)
    {
        var start = new Vector2(Screen.Width / 2f, Screen.Height / 2f);
        for (int i = 0; i < Swipes; i++)
        {
            for (int step = 0; step <= SwipeFrames; step++)
            {
                Pointer.Feed(start + new Vector2(0, step * Way * direction), true);
                frame();
            }

            Pointer.Feed(start + new Vector2(0, SwipeFrames * Way * direction), false);
            for (int rest = 0; rest < RestFrames; rest++)
                frame();
        }
    }
}
