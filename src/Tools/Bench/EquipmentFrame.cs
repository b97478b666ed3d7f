using System.Numerics;
using LocalServer.Players;

namespace Tools.Bench;

/// <summary>A frame of the equipment screen with a full page while a piece is carried about: step and drawing together, without a GPU.</summary>
internal sealed class EquipmentFrame : GameFrame
{
    private const int WarmFrames = 60;
    private const int Frames = 300;

    public override string Name => "equipment_frame";

    public override double Measure()
    {
        using var host = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich);
        host.Open(ApplicationFacade.MODULE_EQUIPMENT);
        host.Step(2);

        using var frames = new DrawnFrames(host);
        var start = World.Root.GetAll<EquipmentPage>()[0].FirstSlot!.Get<TouchBox>()!.ScreenBox.Center;
        var samples = new Samples();
        for (int frame = 0; frame < WarmFrames + Frames; frame++)
        {
            Pointer.Feed(start + new Vector2(8, -3) * (frame % 100), true);
            if (frame < WarmFrames)
                frames.Next();
            else
                samples.Time(frames.Next);
        }

        return samples.Median;
    }
}
