namespace Game.MiniGames.SnowballFight;

/// <summary>A way between two points of the world.</summary>
public sealed class PositionVO
{
    public Vector3 original;
    public Vector3 destiny;
}
