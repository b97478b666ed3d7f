namespace Game.MiniGames.SnowballFight;

/// <summary>What the sprites of one edition are called: each text is followed by a number.</summary>
public sealed class EditionConfig
{
    public string monsterType = "";
    public string weaponType = "";

    /// <summary>Of snow, by its strength.</summary>
    public string floorType = "";

    /// <summary>Of the atlases with the monsters' frames.</summary>
    public string animationAtlas = "";

    /// <summary>By <see cref="SnowballField.MonsterAnimation"/>.</summary>
    public List<AnimationState>? animState;
}
