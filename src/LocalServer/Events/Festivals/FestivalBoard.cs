namespace LocalServer.Events.Festivals;

/// <summary>The player's way along the reward track of the present festival.</summary>
public sealed class FestivalBoard
{
    public const int Tiles = 3;
    public const int FullGauge = 100;
    public const int DrainPerSecond = 2;

    private const int ScoreOfMiss = 30;
    private const int ScoreOfWin = 15;

    /// <summary>When the edition began that all this belongs to.</summary>
    public long Start { get; set; }

    /// <summary>The card of each step. The last one is the grand prize.</summary>
    public List<int> Track { get; set; } = [];

    public int Step { get; set; }

    /// <summary>Where the egg lay in the last round, from 1; 0 before the first.</summary>
    public int Egg { get; set; }

    /// <summary>The gauge while it fills.</summary>
    public int Score { get; set; }

    public long BurnsUntil { get; set; }

    public bool BurnsAt(long now) => now < BurnsUntil;

    public int ScoreAt(long now) => BurnsAt(now) ? (int)(BurnsUntil - now) * DrainPerSecond : Score;

    internal static FestivalBoard Of(Player player, Festival festival)
    {
        var board = player.Section<FestivalBoard>();
        long start = Calendar.At(festival.Key, player.Now).Start;
        if (board.Start == start)
            return board;

        (board.Start, board.Step, board.Egg, board.Score, board.BurnsUntil) = (start, 0, 0, 0, 0);
        board.Deal(festival, player.Random);
        return board;
    }

    [TakesOver("FestivalBoard.GiftDay")]
    public static void TakeOver(EarlierDay day)
    {
        foreach (var festival in Festival.All)
            day.CountGift<FestivalBoard>(festival.Key, "GiftDay");
    }

    /// <summary>Draws new cards for the steps that are still to be won, each different from before.</summary>
    internal void Deal(Festival festival, Random luck) => Track =
    [
        .. Track.Take(Step),
        .. festival.Stars.Index().Skip(Step).Select(step => luck.GetItems(
            CardTables.IdsOf(step.Item).Except([Track.ElementAtOrDefault(step.Index)]).ToArray(), 1)[0]),
    ];

    /// <summary>Hides the egg. While the fire burns, it lies under the chosen tile every second time.</summary>
    internal void HideEgg(int chosen, Player player)
    {
        bool isHit = player.Random.Next(BurnsAt(player.Now) ? 2 : Tiles) == 0;
        Egg = isHit ? chosen : (chosen + player.Random.Next(Tiles - 1)) % Tiles + 1;
    }

    /// <summary>Feeds the gauge; true when that lights the fire.</summary>
    internal bool Stoke(bool hasWon, long now)
    {
        if (BurnsAt(now))
            return false;
        Score += hasWon ? ScoreOfWin : ScoreOfMiss;
        if (Score < FullGauge)
            return false;

        (Score, BurnsUntil) = (0, now + FullGauge / DrainPerSecond);
        return true;
    }

    /// <summary>Won cards and the grand prize lie face up; by the light of the fire all do.</summary>
    internal JsonArray DescribeTrack(Player player) => Wire.List(Track.Select((id, step) => new JsonObject
    {
        ["star"] = player.World.Card(id).Star,
        ["card"] = step < Step || step == Track.Count - 1 || BurnsAt(player.Now) ? new OwnedCard { Id = id }.ToJson(player.World) : null,
    }));
}
