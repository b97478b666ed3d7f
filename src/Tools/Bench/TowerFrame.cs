using LocalServer.Players;

namespace Tools.Bench;

/// <summary>A frame of the boss tower while it is scrolled from end to end: step and drawing together, without a GPU.</summary>
internal sealed class TowerFrame : GameFrame
{
    private const int FramesPerRound = 240;
    private const int Rounds = 2;

    public override string Name => "tower_frame";

    public override double Measure()
    {
        using var game = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich);
        game.Open(ApplicationFacade.MODULE_TOWER_MAP);
        game.WaitFor(() => World.Root.GetAll<TowerUnit>().Count > 0);
        game.Step(45);
        var tower = World.Root.GetInChildren<TowerMapView>()!.panel;
        using var frames = new DrawnFrames(game);
        var samples = new Samples();

        // The first round draws the pictures.
        for (int i = 0; i < FramesPerRound * (Rounds + 1); i++)
        {
            tower.SetDragAmount(0, i % FramesPerRound / (float)FramesPerRound);
            if (i < FramesPerRound)
                frames.Next();
            else
                samples.Time(frames.Next);
        }

        return samples.Median;
    }
}
