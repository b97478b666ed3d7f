namespace Game.Player.Points;

public sealed class ResetPointVO : BaseVO
{
    /// <summary>The server had to change the player's deck.</summary>
    public bool reStoreDeck;
}
