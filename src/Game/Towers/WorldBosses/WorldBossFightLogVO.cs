namespace Game.Towers.WorldBosses;

/// <summary>What one player did to a boss.</summary>
public sealed class WorldBossFightLogVO
{
    public string? name;
    public int damage;
    public int battles;
}
