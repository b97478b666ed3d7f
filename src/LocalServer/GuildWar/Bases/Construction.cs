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
}
