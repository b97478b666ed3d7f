using LocalServer.Players;
using Tour.Battle;

namespace Tools.Bench;

/// <summary>A frame of a battle between two full parties at the highest speed: step and drawing together, without a GPU.</summary>
internal sealed class BattleFrame : GameFrame
{
    private const int Speed = 4;
    private const int Frames = 600;

    public override string Name => "battle_frame";

    public override double Measure()
    {
        using var game = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich);
        using var frames = new DrawnFrames(game);
        FightingContext.Instance.PvpSpeed = Speed;
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, StagedBattles.Reply(StagedBattles.Duel(seed: 3)));
        MainContainer.SetOTABackground("bg_battle");
        return Samples.MedianOf(Frames, frames.Next);
    }
}
