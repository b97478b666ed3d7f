namespace Game.Player.Points;

public class ResetPointVO : BaseVO
{
    /// <summary>The server had to change the player's deck.</summary>
    public bool reStoreDeck;
}
