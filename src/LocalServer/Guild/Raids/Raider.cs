using System.Text.Json.Serialization;

namespace LocalServer.Guild.Raids;

/// <summary>Somebody who has fought in a raid.</summary>
public sealed class Raider
{
    /// <summary>The roll of those who have no card to win.</summary>
    public const int Missed = -1;

    public int Uid { get; set; }

    public string Name { get; set; } = "";

    public int Performance { get; set; }

    public int LastPerformance { get; set; }

    /// <summary>By level.</summary>
    public SortedDictionary<int, int> Wins { get; set; } = [];

    /// <summary>1 to 100; 0 before it.</summary>
    public int Roll { get; set; }

    public int VipLevel { get; set; }

    /// <summary>They get no share. See <see cref="RaidDay"/>.</summary>
    public bool IsGuest { get; set; }

    public Goods[] Rewards { get; set; } = [];

    [JsonIgnore]
    public bool HasWon => Wins.Count > 0;

    /// <summary>The highest level that they may fight.</summary>
    public int OpenLevel() => Wins.Keys.DefaultIfEmpty().Max() + 1;
}
