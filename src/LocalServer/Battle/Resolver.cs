using LocalServer.Battle.Resolving;

namespace LocalServer.Battle;

/// <summary>The only battle. It reads no clock and no player and changes nothing: the same arguments give the same battle.</summary>
public static class Resolver
{
    public static Outcome Fight(Side self, Side other, Rules rules, int seed)
    {
        var (own, rival) = Muster(self, other, rules);
        var record = new JsonObject
        {
            ["selfSquads"] = own.DescribeSquads(),
            ["selfCombos"] = own.DescribeCombos(),

            // The client gives these to the rival's squads too.
            ["selfBuffs"] = own.DescribeBuffs(own.Buffs.Intersect(rival.Buffs)),
            ["rivalSquads"] = rival.DescribeSquads(),
            ["rivalCombos"] = rival.DescribeCombos(),
            ["playerInfo"] = new JsonObject
            {
                ["selfName"] = self.Name, ["selfFlag"] = self.Flag, ["rivalName"] = other.Name, ["rivalFlag"] = other.Flag,
            },
        };
        Side.AddGear(record, self, other);
        return new Fight(own, rival, new Random(seed)).Play(self, rules.Rounds, record);
    }

    /// <summary>
    /// Of this many such battles, how many are won. Each costs a quarter of one that is shown: the sides are mustered once, and not described.
    /// </summary>
    public static int CountVictories(Side self, Side other, Rules rules, int battles)
    {
        var (own, rival) = Muster(self, other, rules);
        return Enumerable.Range(0, battles).Count(seed =>
            new Fight(own.Copy(), rival.Copy(), new Random(seed)).Play(self, rules.Rounds, record: []).Won);
    }

    /// <summary>A battle against a boss as it stands. <see cref="Boss.Fight"/> also books the damage.</summary>
    public static Outcome Fight(Side self, Boss boss, Rules rules, int seed)
    {
        var own = Army.Of(self, Army.Self, rules.SelfHealth, rules.SelfAttack);
        var record = new JsonObject
        {
            ["boss"] = boss.ToJson(),
            ["selfSquads"] = own.DescribeSquads(),
            ["selfCombos"] = own.DescribeCombos(),
            ["selfBuffs"] = own.DescribeBuffs(own.Buffs),
        };
        return new Fight(own, Army.Of(boss, rules.OtherAttack), new Random(seed)).Play(self, rules.Rounds, record);
    }

    /// <summary>
    /// Battles until one row of sides is used up: the loser is replaced by the next of its row, the winner fights on with
    /// the health it has left. Whoever wins the last battle has won the series.
    /// </summary>
    public static IReadOnlyList<Outcome> Series(IEnumerable<Side> self, IEnumerable<Side> other, Rules rules, int seed)
    {
        var (own, rivals, seeds) = (self.ToList(), other.ToList(), new Random(seed));
        var battles = new List<Outcome>();
        while (own.Count > 0 && rivals.Count > 0)
        {
            var battle = Fight(own[0], rivals[0], rules, seeds.Next());
            battles.Add(battle);
            var (winners, losers) = battle.Won ? (own, rivals) : (rivals, own);
            winners[0] = winners[0] with { HealthLeft = battle.Won ? battle.SelfHealth : battle.OtherHealth };
            losers.RemoveAt(0);
        }

        return battles;
    }

    private static (Army Own, Army Rival) Muster(Side self, Side other, Rules rules) => (
        Army.Of(self.Facing(other), Army.Self, rules.SelfHealth, rules.SelfAttack),
        Army.Of(other.Facing(self), Army.Rival, rules.OtherHealth, rules.OtherAttack));
}
