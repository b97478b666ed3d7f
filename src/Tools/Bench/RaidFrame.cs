using Host;
using LocalServer.Players;
using SkiaSharp;

namespace Tools.Bench;

/// <summary>A frame of a raid's fight: step and drawing together, without a GPU.</summary>
internal sealed class RaidFrame : Figure
{
    private const int WarmUp = 90;
    private const int Frames = 300;

    public override string Name => "raid_frame";

    public override bool StartsGame => true;

    public override double Measure()
    {
        using GameHost game = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));

        // Asking for the list makes the guild's leader unleash a boss.
        game.Open(ApplicationFacade.MODULE_QUEST);
        game.WaitFor(() => World.Root.GetAll<MapListItemView>().Count > 0);
        GuildBossProxy.Instance!.GetGuildBossList("raid");
        game.Step(60);
        GuildBossProxy.Instance.GetGuildBossList("raid");
        game.WaitFor("Join");
        game.Tap("Join");
        game.WaitFor("Charge!");
        game.Step(1);
        game.Tap("Charge!");
        game.Step(1);
        game.Tap("Level1");
        for (int i = 0; i < WarmUp; i++)
            Frame();

        var samples = new Samples();
        for (int i = 0; i < Frames; i++)
            samples.Time(Frame);
        return samples.Median;

        void Frame()
        {
            game.Step();
            while (!Display.Prepare(surface.Canvas, Screen.Width, Screen.Height))
                Thread.Yield();
            Display.Draw(surface.Canvas, Screen.Width, Screen.Height);
        }
    }
}
