using LocalServer.Players;

namespace Tools.Bench;

/// <summary>A frame of a raid's fight: step and drawing together, without a GPU.</summary>
internal sealed class RaidFrame : GameFrame
{
    private const int Frames = 300;

    public override string Name => "raid_frame";

    public override double Measure()
    {
        using var game = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich);
        using var frames = new DrawnFrames(game);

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
        return Samples.MedianOf(Frames, frames.Next);
    }
}
