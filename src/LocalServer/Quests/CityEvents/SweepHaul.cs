namespace LocalServer.Quests.CityEvents;

/// <summary>What a sweep gathers.</summary>
/// <param name="Twins">Golden Mirror Twins.</param>
public sealed record SweepHaul(int BossCards, int Cards, int Score, int Twins)
{
    private const int Twin = 1003;

    public static SweepHaul Nothing { get; } = new(0, 0, 0, 0);

    public SweepHaul Share(long part, long whole) =>
        new((int)(BossCards * part / whole), (int)(Cards * part / whole), (int)(Score * part / whole), (int)(Twins * part / whole));

    public SweepHaul Beyond(SweepHaul other) => new(BossCards - other.BossCards, Cards - other.Cards, Score - other.Score, Twins - other.Twins);

    public void GiveCards(Player player)
    {
        player.GiveLoot("cards.rare", BossCards);
        player.GiveLoot("cards.common", Cards);
        if (Twins > 0)
            player.Give(Goods.Card(Twin, Twins));
    }

    public JsonObject ToJson() => new() { ["bosscard"] = BossCards, ["normalcard"] = Cards, ["score"] = Score, ["goldenarse"] = Twins };
}
