namespace Game.Towers.WorldBosses;

/// <summary>What a row of a world boss list shows.</summary>
public interface IWorldBossCellVO
{
    /// <summary>Tells it from the other rows of its list.</summary>
    int cellId { get; }
}
