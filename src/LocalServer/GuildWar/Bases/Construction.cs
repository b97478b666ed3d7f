namespace LocalServer.GuildWar.Bases;

/// <summary>How far one upgrade of one building has come.</summary>
public sealed class Construction
{
    /// <summary>The highest level that is paid for; its builders may still be at work.</summary>
    public int Paid { get; set; }

    /// <summary>When they are done, in Unix seconds.</summary>
    public long ReadyAt { get; set; }

    /// <summary>What has been donated towards the next level, by <see cref="Goods.Kind"/>.</summary>
    public Dictionary<string, int> Donated { get; set; } = [];

    public bool IsRunning(long now) => now < ReadyAt;

    public int LevelAt(long now) => IsRunning(now) ? Paid - 1 : Paid;

    /// <summary>For what was gathered when each level cost the first one's gold once more.</summary>
    internal void KeepShareOfGold(BaseUpgrade upgrade)
    {
        string gold = Goods.Gold(0).Kind;
        if (Paid >= upgrade.Levels || !Donated.TryGetValue(gold, out int gathered))
            return;
        long price = upgrade.Gold[Paid], earlierPrice = upgrade.Gold[0] * (Paid + 1);
        Donated[gold] = (int)Math.Min(gathered * price / earlierPrice, price);
    }
}
