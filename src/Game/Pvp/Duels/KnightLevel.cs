namespace Game.Pvp.Duels;

/// <summary>Knights challenge only those of their own level, which follows from their honour.</summary>
public enum KnightLevel
{
    Gold = 0,
    Silver = 1,
    Bronze = 2,
}
