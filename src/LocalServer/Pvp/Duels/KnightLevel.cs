namespace LocalServer.Pvp.Duels;

public enum KnightLevel
{
    Gold,
    Silver,
    Bronze,
}
