using Host;
using LocalServer.Players;
using SkiaSharp;
using Tour.Battle;

namespace Tools.Bench;

/// <summary>A frame of a battle between two full parties at the highest speed: step and drawing together, without a GPU.</summary>
internal sealed class BattleFrame : Figure
{
    private const int Speed = 4;
    private const int WarmUp = 150;
    private const int Frames = 600;

    public override string Name => "battle_frame";

    public override bool StartsGame => true;

    public override double Measure()
    {
        using GameHost game = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        FightingContext.Instance.PvpSpeed = Speed;
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, StagedBattles.Reply(StagedBattles.Duel(seed: 3)));
        MainContainer.SetOTABackground("bg_battle");
        for (int i = 0; i < WarmUp; i++)
            Frame();

        var samples = new Samples();
        for (int i = 0; i < Frames; i++)
            samples.Time(Frame);
        return samples.Median;

        void Frame()
        {
            game.Step();

            // A window waits for new pictures too, and a frame without drawing would flatter the figure.
            while (!Display.Prepare(surface.Canvas, Screen.Width, Screen.Height))
                Thread.Yield();
            Display.Draw(surface.Canvas, Screen.Width, Screen.Height);
        }
    }
}
