namespace Game.Asleep.Logging;

public enum Level
{
    Debug = 0,
    Info = 1,
    Warn = 2,
    Error = 3,
    Fatal = 4,
}
