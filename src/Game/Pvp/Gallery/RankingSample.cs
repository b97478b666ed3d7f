namespace Game.Pvp.Gallery;

/// <summary>Fills a ranking list with a long ladder, and two lines of a battle's result.</summary>
public sealed class RankingSample : Component
{
    private const int Entries = 120;

    private static readonly string[] Names = ["Nightmother Ysolde", "Old Marrec", "Zarifa", "Captain Hespa", "Grib the Tinker", "[FF0000]Tilda"];

    public RankingList list = null!;
    public PlayerRankingItem own = null!;
    public PvpResultItem[] results = null!;

    protected override void FirstShown()
    {
        List<ArenaRankingVO> ladder = [.. Enumerable.Range(1, Entries).Select(Entry)];
        list.Show<PlayerRankingItem, ArenaRankingVO>(ladder, (row, entry) => row.SetContent(entry, isGlobal: true));
        own.SetContent(Entry(1500), isGlobal: true, globalranklimitation: 1000);
        own.MarkAsOwn(true);
        results[0].SetContent(new ResultRowVO { type = "basePoint", point = 40 }, win: true, PVPMode.PVP_ARENA);
        results[1].SetContent(new ResultRowVO { type = "bonus", point = 12.5f, streakBonus = 20 }, win: true, PVPMode.PVP_ARENA);
    }

    private static ArenaRankingVO Entry(int rank) => new()
    {
        rank = rank,
        name = Names[(rank - 1) % Names.Length],
        points = 90_000 / (rank + 4),
        serverId = rank % 4 + 1,
        win = rank == 4 ? "12" : "",
    };
}
