namespace LocalServer.Events;

/// <summary>The tiers that the player has claimed in the present edition of each event that rewards spending.</summary>
public sealed class Spending
{
    public Dictionary<int, Tally> Events { get; set; } = [];

    internal void Claim(Player player, int tierId)
    {
        var tier = SpendingTier.All.FirstOrDefault(t => t.Id == tierId) ?? throw new Refusal(ErrorCode.NotThere);
        var spending = GameEvent.All.First(e => e.Id == tier.Event);
        var tally = Of(spending, player.Now);
        Refusal.Unless(player.Points(spending.Points) >= tier.Amount, ErrorCode.NothingToClaim);
        Refusal.Unless(tally.Claimed.Add(tier.Id), ErrorCode.AlreadyClaimed);
        player.Give(tier.Rewards);
    }

    internal JsonObject Describe(Player player, GameEvent spending)
    {
        var tally = Of(spending, player.Now);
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

        public SortedSet<int> Claimed { get; set; } = [];
    }
}
