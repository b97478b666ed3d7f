using System.Text.Json.Serialization;

namespace LocalServer.Decks;

/// <summary>
/// A saved party as the client writes it. Its totals are those of the day it was saved: the list of saved parties gets them <see cref="With"/>
/// its present cards, and battles reckon from the gids.
/// </summary>
public sealed class PartyProfile
{
    public const int LongestName = 40;
    private const int LongestRank = 8;

    [JsonPropertyName("name")]
    public string? Name { get; set; }

    /// <summary>May name cards that the player has parted with since.</summary>
    [JsonPropertyName("deck")]
    public int[]? Deck { get; set; }

    [JsonPropertyName("totalATK")]
    public int Attack { get; set; }

    [JsonPropertyName("totalHP")]
    public int Health { get; set; }

    [JsonPropertyName("totalCost")]
    public int Cost { get; set; }

    [JsonPropertyName("rank")]
    public string? Rank { get; set; } = "e";

    [JsonPropertyName("heroImg")]
    public int LeaderImage { get; set; } = -1;

    [JsonPropertyName("isFoil")]
    public bool IsFoil { get; set; }

    /// <summary>The same with the totals, the rank and the leader's picture of the party that its cards make now.</summary>
    internal PartyProfile With(Party party) => new()
    {
        Name = Name,
        Deck = Deck,
        Attack = party.Attack,
        Health = party.Health,
        Cost = party.Cost,
        Rank = party.Rank,
        LeaderImage = party.Leader?.Data.ImageId ?? Party.NoCard,
        IsFoil = IsFoil,
    };

    internal bool IsWellFormed => (Deck?.Length ?? 0) <= Party.Size && (Rank?.Length ?? 0) <= LongestRank;
}
