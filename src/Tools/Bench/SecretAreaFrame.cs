using LocalServer.Players;

namespace Tools.Bench;

/// <summary>A frame of the secret area's court while it is scrolled from end to end: step and drawing together, without a GPU.</summary>
internal sealed class SecretAreaFrame : GameFrame
{
    private const int FramesPerWay = 30;
    private const int Ways = 16;

    public override string Name => "secret_area_frame";

    public override double Measure()
    {
        using var game = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich);
        SecretAreaProxy.Instance!.RequestMap();
        game.WaitFor(() => World.Root.GetAll<SecretAreaMapCell>().Count > 0);
        game.Step(45);
        var court = World.Root.GetInChildren<SecretAreaMapBuilder>()!;
        int exit = World.Root.GetAll<SecretAreaMapCell>().Max(cell => cell.mapIndex);
        using var frames = new DrawnFrames(game);
        var samples = new Samples();
        for (int way = 0; way < Ways; way++)
        {
            court.CenterMapPanel(way % 2 == 0 ? exit : 0);
            for (int i = 0; i < FramesPerWay; i++)
            {
                // The first half draws the pictures.
                if (way < Ways / 2)
                    frames.Next();
                else
                    samples.Time(frames.Next);
            }
        }

        return samples.Median;
    }
}
