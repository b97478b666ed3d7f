namespace Game.Pvp.Leaderboards;

public sealed class LeaderboardUserInfo
{
    public int uid;

    /// <summary>Empty for a player who hides it.</summary>
    public string? name;

    /// <summary>1 for the best; 0 or below for the unranked.</summary>
    public int rank;

    /// <summary>In the form of its list's category.</summary>
    public string? score;
}
