namespace LocalServer.Events.Alchemy;

/// <summary>How often the player has used each recipe today.</summary>
public sealed class HutDay : ExpiringSection
{
    public Dictionary<int, int> Uses { get; set; } = [];
}
