namespace Game.Pvp.Duels;

public sealed class PlayerBattleChallengeCheck : BaseVO
{
    /// <summary>One of the two knights has changed level since the list came, so there can be no challenge.</summary>
    public bool Predicate;

    /// <summary>That knight as they are now.</summary>
    public PlayerBattleSinglePlayerInfoVo? userinfo;
}
