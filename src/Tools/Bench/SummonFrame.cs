using System.Numerics;
using LocalServer.Players;

namespace Tools.Bench;

/// <summary>A frame of the summon screen while its offers scroll: step and drawing together, without a GPU.</summary>
internal sealed class SummonFrame : GameFrame
{
    private const int Frames = 300;
    private const int FramesEachWay = 100;
    private const float Step = 18;

    public override string Name => "summon_frame";

    public override double Measure()
    {
        using var host = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Settled);
        host.Open(ApplicationFacade.MODULE_GACHA);
        host.WaitFor("Friendship Summon");

        var list = host.Get<GachaPanelView>("GachaPanelView").dragPanel;
        using var frames = new DrawnFrames(host);
        var samples = new Samples();
        for (int i = 0; i < Frames; i++)
        {
            float step = i / FramesEachWay % 2 == 0 ? Step : -Step;
            samples.Time(() =>
            {
                list.MoveRelative(new Vector3(0, step, 0));
                frames.Next();
            });
        }

        return samples.Median;
    }
}
