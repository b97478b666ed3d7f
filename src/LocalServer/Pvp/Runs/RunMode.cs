using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.Pvp.Leagues;
using LocalServer.World;

namespace LocalServer.Pvp.Runs;

/// <summary>
/// The rules that the random and the graded arena share. A run pays by its victories when it ends or is given up. It outlasts
/// the season, whose ranking counts the victories of all runs.
/// </summary>
public sealed record RunMode(string Id, string Key, int LeagueType, int WinLimit, Func<Player, Party> PartyOf)
{
    public const string RandomId = "RandomArena";
    public const string GradedId = "GradeArena";
    public const int LoseLimit = 3;
    public const int SealItem = 10171;
    public const int FeeInGems = 100;

    private const string FreeSeal = "league.seal";

    // The strength of a run's first and last rivals, as shares of the party's.
    private const double FirstRivals = 0.8, LastRivals = 1.55;

    private static readonly ILookup<string, Tier> AllTiers = DataRow.Read(DataFiles.PathOf("Pvp", "runTiers.table"))
        .ToLookup(row => row["mode"], row => new Tier(row.Number("wins"), row.Number("level"), Goods.List(row["rewards"])));

    public static RunMode Random { get; } = new(RandomId, "league.random", LeagueType: 4, WinLimit: 12, player => Draft.Of(player).Party);

    public static RunMode Graded { get; } = new(GradedId, "league.graded", LeagueType: 1, WinLimit: 20, GradedActions.PartyOf);

    /// <summary>The free try of the day, for a player who has no seal left.</summary>
    public static void HandOutSeal(Request request)
    {
        if (!request.Player.Has(Goods.Item(SealItem)) && request.Player.IsFirstToday(FreeSeal))
            request.HandOut(Goods.Item(SealItem), "ga.run.seal");
    }

    [TakesOver("LeagueCareer.SealDay")]
    public static void TakeOver(EarlierDay day) => day.CountGift<LeagueCareer>(FreeSeal, "SealDay");

    public JsonObject Row(Request request) => LeagueRecords.Row(request, Id, Key, LeagueType, Unlocks.LevelOf(Feature.Leagues));

    public Run? RunOf(Player player) => player.Section<RunBook>().Runs.GetValueOrDefault(Id);

    public Run RequireRun(Player player) => RunOf(player) ?? throw new Refusal(LeagueError.NotEnrolled);

    public bool IsOver(Run run) => run.Wins >= WinLimit || run.Losses >= LoseLimit;

    public void Begin(Request request)
    {
        var player = request.Player;
        player.Require(Feature.Leagues);
        Refusal.Unless(player.Section<RunBook>().Runs.TryAdd(Id, new Run()), LeagueError.AlreadyEnrolled);
        player.Pay(request.Int("useGems", most: 1) == 1 ? Goods.Gems(FeeInGems) : Goods.Item(SealItem));
    }

    /// <summary>Pays the run and forgets it.</summary>
    public JsonArray End(Player player)
    {
        var rewards = TierOf(RequireRun(player)).Rewards;
        player.Section<RunBook>().Runs.Remove(Id);
        player.Give(rewards);
        return RewardRecord.List(rewards);
    }

    public void DealRivals(Player player)
    {
        var (run, party) = (RequireRun(player), PartyOf(player));
        double share = FirstRivals + (LastRivals - FirstRivals) * run.Wins / WinLimit;
        run.Rivals = LeagueRival.Deal(player, [party], share, _ => true, rival => [Parties.Current(rival)]);
    }

    public Bout BoutWith(Request request)
    {
        var (player, run) = (request.Player, RequireRun(request.Player));
        Refusal.Unless(!IsOver(run), LeagueError.NoBattlesLeft);
        var rival = request.Neighbour(LeagueRival.Named(request, run.Rivals).Uid);
        return Bout.Between(player, [PartyOf(player)], rival, [Parties.Current(rival)]) with { HasBorrowedCards = Id == RandomId };
    }

    /// <param name="boards">The rankings in which a victory counts.</param>
    public void Fight(Request request, JsonObject reply, params string[] boards)
    {
        var run = RequireRun(request.Player);
        if (BoutWith(request).Fight(request, reply))
        {
            run.Wins++;
            foreach (string board in boards)
                Board.Of(request, board).Add(request.Player.Uid, points: 1);
        }
        else
        {
            run.Losses++;
        }

        DealRivals(request.Player);
    }

    public Tier TierOf(Run run) => AllTiers[Key].Last(tier => tier.Wins <= run.Wins);

    public JsonArray DescribeTiers() => Wire.List(AllTiers[Key].Select(tier => tier.ToJson()));

    /// <param name="run">An empty one for a player who has none.</param>
    public JsonObject DescribeField(Request request, Run run)
    {
        // Those whom the player has left behind in another realm are none.
        if (RunOf(request.Player) == run && !IsOver(run) && !run.Rivals.Exists(rival => Faces.Find(request, rival.Uid) != null))
            DealRivals(request.Player);

        var field = new JsonObject
        {
            ["remainTime"] = Board.Of(request, Key).SecondsLeft,
            ["win"] = run.Wins,
            ["winLimit"] = WinLimit,
            ["lose"] = run.Losses,
            ["loseLimit"] = LoseLimit,
            ["quit"] = TierOf(run).ToJson(),
            ["rivals"] = Wire.List(run.Rivals
                .Select(rival => rival.Describe(request, LeagueRival.NoRank, other => [Parties.Current(other)]))
                .OfType<JsonObject>()),
        };
        LeagueRecords.DescribeParty(Side.Of(request.Player, PartyOf(request.Player)), field);
        return field;
    }

    public JsonObject DescribeOwnRank(Player player)
    {
        var place = Board.Of(player.Turn, Key).Rank().PlaceOf(player.Uid);
        return new JsonObject
        {
            ["rank"] = place?.Rank ?? 0,
            ["playerName"] = player.Section<Profile>().Name,
            ["rankCount"] = place?.Score ?? 0,
            ["userId"] = player.Uid,
        };
    }

    public sealed record Tier(int Wins, int Level, Goods[] Rewards)
    {
        public JsonObject ToJson() => new() { ["win"] = Wins, ["level"] = Level, ["rewards"] = RewardRecord.List(Rewards) };
    }
}
