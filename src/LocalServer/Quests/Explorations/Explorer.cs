namespace LocalServer.Quests.Explorations;

/// <summary>A player has one exploration at a time.</summary>
public sealed class Explorer
{
    public Exploration? Present { get; set; }

    /// <summary>Whether the party has taken of the player's stamina since this was last asked.</summary>
    internal bool TakeNews()
    {
        bool hasNews = Present is { HasEaten: true };
        Present?.HasEaten = false;
        return hasNews;
    }
}
