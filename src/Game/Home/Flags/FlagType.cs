namespace Game.Home.Flags;

public enum FlagType
{
    PLAYER = 0,
    GUILD = 1,
}
