namespace LocalServer.Battle.Replays;

/// <summary>What the list shows of a saved battle.</summary>
public sealed record Replay(int LeaderImage, bool IsFoil, string Rank, int Health, int Attack, int Cost, bool Won)
{
    public string Name { get; init; } = "";

    /// <summary>As the client named it when it saved; the music likewise.</summary>
    public string Background { get; init; } = "";

    public string Music { get; init; } = "";

    internal static Replay Of(Decks.Party party, bool won) =>
        new(party.Leader?.Data.ImageId ?? 0, party.Leader?.IsFoil ?? false, party.Rank, party.Health, party.Attack, party.Cost, won);
}
