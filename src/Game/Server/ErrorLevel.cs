namespace Game.Server;

public enum ErrorLevel
{
    Normal = 0,
    BackHome = 1,
    Fatal = 2,
}
