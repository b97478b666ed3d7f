using System.Globalization;
using System.Numerics;
using Host;
using LocalServer;

namespace Tools.Bench;

/// <summary>A frame of the hall of fame while its 120 rows scroll: step and drawing together, without a GPU.</summary>
internal sealed class LeaderboardFrame : GameFrame
{
    private const int Rows = 120;
    private const int Frames = 300;
    private const float Step = 22;

    public override string Name => "leaderboard_frame";

    public override double Measure()
    {
        var link = new LocalLink(new GameServer(new ServerOptions()));
        using var host = new GameHost(new HostOptions { Server = link });
        link.ShareWorld();
        host.Show("Prefabs/GeneralLeaderboard");
        var hall = host.Get<GeneralLeaderboard>("GeneralLeaderboard");
        hall.SetList(new LeaderboardUserVO
        {
            SortNameKey = "leader.level.score",
            SortIconName = "leaderboard_level",
            TopList = [.. Enumerable.Range(1, Rows).Select(Entry)],
        });

        using var frames = new DrawnFrames(host);
        var samples = new Samples();
        for (int i = 0; i < Frames; i++)
        {
            samples.Time(() =>
            {
                hall.list.list.draggablePages!.MoveRelative(new Vector3(0, Step, 0));
                frames.Next();
            });
        }

        return samples.Median;
    }

    private static LeaderboardUserInfo Entry(int rank)
    {
        string number = rank.ToString(CultureInfo.InvariantCulture);
        return new LeaderboardUserInfo { uid = rank, rank = rank, name = "Wanderer " + number, score = number };
    }
}
