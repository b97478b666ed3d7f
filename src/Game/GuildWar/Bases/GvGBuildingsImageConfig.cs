namespace Game.GuildWar.Bases;

/// <summary>Where a building stands in its picture and where it can be touched, in pixels of the unscaled picture.</summary>
public sealed class GvGBuildingsImageConfig
{
    /// <summary>From the picture's centre to the centre of the building's base.</summary>
    public int CenterPosX;

    /// <inheritdoc cref="CenterPosX"/>
    public int CenterPosY;

    public int CollisionX;
    public int CollisionY;
    public int CollisionW;
    public int CollisionH;
}
