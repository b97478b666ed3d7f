using System.Numerics;
using Host;
using LocalServer;
using LocalServer.Players;
using SkiaSharp;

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
        var server = new GameServer(new ServerOptions());
        server.Trouble.SignInAs = StartingState.Settled;
        using var host = new GameHost(new HostOptions { Server = new LocalLink(server) });
        host.StartGame(isPrivacyAgreed: true);
        host.WaitForHome();
        host.Open(ApplicationFacade.MODULE_GACHA);
        host.WaitFor("Friendship Summon");

        ScrollPanel list = host.Get<GachaPanelView>("GachaPanelView").dragPanel;
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        var samples = new Samples();
        for (int i = 0; i < Frames; i++)
        {
            float step = i / FramesEachWay % 2 == 0 ? Step : -Step;
            samples.Time(() =>
            {
                list.MoveRelative(new Vector3(0, step, 0));
                host.Step();
                Display.Draw(surface.Canvas, Screen.Width, Screen.Height);
            });
        }
        return samples.Median;
    }
}
