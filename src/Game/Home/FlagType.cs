namespace Game.Home;

public enum FlagType
{
    PLAYER = 0,
    GUILD = 1,
}
