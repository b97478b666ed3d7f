namespace LocalServer.Decks;

/// <summary>The gids of a player's parties. Read and write them through <see cref="Parties"/>.</summary>
public sealed class PartyBook
{
    public const int FreeProfiles = 3;
    public const int MostProfiles = 10;

    /// <summary>The party that fights unless another is named; null until one is saved.</summary>
    public int[]? Deck { get; set; }

    public int ProfileSlots { get; set; } = FreeProfiles;

    public List<PartyProfile> Profiles { get; set; } = [];

    /// <summary>The parties that modes keep, by names of their choice.</summary>
    public Dictionary<string, int[]> Kept { get; set; } = [];
}
