namespace Game.MiniGames.SnowballFight;

/// <summary>The art of all editions.</summary>
public class SnowFightConfig
{
    public List<EditionConfig>? artsType;
}
