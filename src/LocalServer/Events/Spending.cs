namespace LocalServer.Events;

/// <summary>What the player has spent in the present edition of each event that rewards it.</summary>
public sealed class Spending
{
    public Dictionary<int, Tally> Events { get; set; } = [];

    [Hears(Deed.GemsSpent, Deed.GoldSpent)]
    public static void Count(Player player, Done done) =>
        player.Section<Spending>().Add(player, done.Deed == Deed.GemsSpent ? PlayerValue.Gems : PlayerValue.Gold, done.Count);

    private void Add(Player player, PlayerValue value, int count)
    {
        foreach (var spending in GameEvent.All.Where(e => e.Spending == value))
        {
            var tally = Of(spending, player.Now);
            tally.Spent = Purse.Sum(tally.Spent, count);
        }
    }

    internal void Claim(Player player, int tierId)
    {
        var tier = SpendingTier.All.FirstOrDefault(t => t.Id == tierId) ?? throw new Refusal(ErrorCode.NotThere);
        var tally = Of(GameEvent.All.First(e => e.Id == tier.Event), player.Now);
        Refusal.Unless(tally.Spent >= tier.Amount, ErrorCode.NothingToClaim);
        Refusal.Unless(tally.Claimed.Add(tier.Id), ErrorCode.AlreadyClaimed);
        player.Give(tier.Rewards);
    }

    internal JsonObject Describe(Player player, GameEvent spending)
    {
        var tally = Of(spending, player.Now);
        var tiers = SpendingTier.All.Where(t => t.Event == spending.Id).ToList();
        return new JsonObject
        {
            ["curConsumption"] = tally.Spent,
            ["tarConsumption"] = tiers.Max(t => t.Amount),
            ["consumptionItems"] = Wire.List(tiers.Select(tier => new JsonObject
            {
                ["id"] = tier.Id,
                ["limit"] = tier.Amount,
                ["status"] = tally.Claimed.Contains(tier.Id) ? 2 : tally.Spent >= tier.Amount ? 1 : 0,
                ["rewards"] = Wire.List(tier.Rewards.Select(goods => RewardRecord.Entry(player.World, goods))),
            })),
        };
    }

    private Tally Of(GameEvent spending, long now)
    {
        long edition = spending.At(now)?.Edition ?? 0;
        if (!Events.TryGetValue(spending.Id, out var tally) || tally.Edition != edition)
            Events[spending.Id] = tally = new Tally { Edition = edition };
        return tally;
    }

    public sealed class Tally
    {
        public long Edition { get; set; }

        public int Spent { get; set; }

        public SortedSet<int> Claimed { get; set; } = [];
    }
}
