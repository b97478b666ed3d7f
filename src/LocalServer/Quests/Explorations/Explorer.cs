namespace LocalServer.Quests.Explorations;

/// <summary>A player has one exploration at a time.</summary>
public sealed class Explorer
{
    public Exploration? Present { get; set; }
}
