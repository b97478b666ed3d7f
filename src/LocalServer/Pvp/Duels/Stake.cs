namespace LocalServer.Pvp.Duels;

/// <summary>Duel coins and gold. Inhabitants keep no books: what they stake comes from nowhere, and what they win goes there.</summary>
public readonly record struct Stake(int Coins, int Gold)
{
    public const int Coin = 10148;

    public static Stake operator +(Stake one, Stake other) => new(Purse.Sum(one.Coins, other.Coins), Purse.Sum(one.Gold, other.Gold));

    public static (Stake Least, Stake Most) ChallengeLimits(KnightLevel level) => level switch
    {
        KnightLevel.Gold => (new(30, 100_000), new(99, 1_000_000)),
        KnightLevel.Silver => (new(10, 10_000), new(30, 100_000)),
        _ => (new(1, 1_000), new(10, 10_000)),
    };

    public static (Stake Least, Stake Most) BetLimits(KnightLevel level) => (new(1, 100), new(99, ChallengeLimits(level).Most.Gold));

    /// <summary>Refuses unless one currency reaches its minimum and neither exceeds its maximum.</summary>
    public void Check((Stake Least, Stake Most) limits) => Refusal.Unless(
        (Coins >= limits.Least.Coins || Gold >= limits.Least.Gold) && Coins <= limits.Most.Coins && Gold <= limits.Most.Gold, DuelError.WrongStake);

    public void TakeFrom(Player player)
    {
        if (!player.IsInhabitant)
            player.PutIn(AsGoods());
    }

    /// <summary>Somebody has lost it in this duel.</summary>
    public void Lose(Turn turn, Duel duel, int uid)
    {
        if (Player.IsReal(uid) && !duel.IsCounted)
            turn.Other(uid).CountSpent(AsGoods());
    }

    /// <param name="source">Why it comes by mail.</param>
    public void SendTo(Turn turn, int uid, string source)
    {
        if (Player.IsReal(uid))
            Mail.Send(turn.Other(uid), source, AsGoods());
    }

    private Goods[] AsGoods() => Goods.Sum([Goods.Item(Coin, Coins), Goods.Gold(Gold)]);
}
