using System.Globalization;

namespace LocalServer.Events;

/// <summary>
/// The tiers that the player has claimed in the present edition of each event that rewards spending. Those that an edition's
/// end finds reached and unclaimed come by mail.
/// </summary>
public sealed class Spending
{
    private const string Closing = "spending.close";

    public Dictionary<int, Tally> Events { get; set; } = [];

    [Hears(Deed.GemsSpent)]
    public static void CountGems(Player player, Done done) => Count(player, "gems.use", done.Count);

    [Hears(Deed.GoldSpent)]
    public static void CountGold(Player player, Done done) => Count(player, "gold.use", done.Count);

    /// <summary>The next edition has begun, whether the player looks or not.</summary>
    [OnAgenda(Closing)]
    public static void Close(Turn turn, AgendaEntry entry)
    {
        int[] key = [.. entry.Key.Split(' ').Select(number => int.Parse(number, CultureInfo.InvariantCulture))];
        var spending = GameEvent.All.First(spending => spending.Id == key[1]);
        if (turn.FindOther(key[0]) is { } player)
            player.Section<Spending>().Of(player, spending);
    }

    /// <summary>Claimed ones too, in the present editions.</summary>
    internal static int GiftsReached(Player player) =>
        GameEvent.All.Where(e => e.Points != "")
            .Sum(e => SpendingTier.All.Count(tier => tier.Event == e.Id && tier.Amount <= player.Points(e.Points)));

    internal void Claim(Player player, int tierId)
    {
        var tier = SpendingTier.All.FirstOrDefault(t => t.Id == tierId) ?? throw new Refusal(ErrorCode.NotThere);
        var spending = GameEvent.All.First(e => e.Id == tier.Event);
        var tally = Of(player, spending);
        Refusal.Unless(player.Points(spending.Points) >= tier.Amount, ErrorCode.NothingToClaim);
        Refusal.Unless(tally.Claimed.Add(tier.Id), ErrorCode.AlreadyClaimed);
        player.Give(tier.Rewards);
    }

    internal JsonObject Describe(Player player, GameEvent spending)
    {
        var tally = Of(player, spending);
        int spent = player.Points(spending.Points);
        var tiers = SpendingTier.All.Where(t => t.Event == spending.Id).ToList();
        return new JsonObject
        {
            ["curConsumption"] = spent,
            ["tarConsumption"] = tiers.Max(t => t.Amount),
            ["consumptionItems"] = Wire.List(tiers.Select(tier => new JsonObject
            {
                ["id"] = tier.Id,
                ["limit"] = tier.Amount,
                ["status"] = tally.Claimed.Contains(tier.Id) ? 2 : spent >= tier.Amount ? 1 : 0,
                ["rewards"] = RewardRecord.Entries(player.World, tier.Rewards),
            })),
        };
    }

    private static void Count(Player player, string points, int amount)
    {
        if (player.IsInhabitant)
            return;
        foreach (var spending in GameEvent.All.Where(e => e.Points == points))
        {
            player.Section<Spending>().Of(player, spending).Spent += amount;
            PlanClosing(player, spending);
        }
    }

    private static void PlanClosing(Player player, GameEvent spending)
    {
        string id = FormattableString.Invariant($"{player.Uid} {spending.Id}");
        if (spending.Line != "" && player.Turn.Agenda.When(Closing, id) == null)
            player.Turn.Agenda.Plan(Calendar.Next(spending.Line, player.Now).Start, Closing, id);
    }

    private Tally Of(Player player, GameEvent spending)
    {
        long edition = spending.At(player.Now)?.Edition ?? 0;
        if (Events.TryGetValue(spending.Id, out var tally) && tally.Edition == edition)
            return tally;

        if (tally != null)
        {
            var owed = SpendingTier.All.Where(tier => tier.Event == spending.Id && tier.Amount <= tally.Spent && !tally.Claimed.Contains(tier.Id));
            Mail.Send(player, "spending", owed.SelectMany(tier => tier.Rewards));
        }

        return Events[spending.Id] = new Tally { Edition = edition };
    }

    public sealed class Tally
    {
        public long Edition { get; set; }

        /// <summary>Kept beside the event's points, which are gone when the edition is.</summary>
        public long Spent { get; set; }

        public SortedSet<int> Claimed { get; set; } = [];
    }
}
