namespace Game.MiniGames.SnowballFight;

/// <summary>The art of all editions.</summary>
public sealed class SnowFightConfig
{
    public List<EditionConfig>? artsType;
}
