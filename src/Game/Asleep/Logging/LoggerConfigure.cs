namespace Game.Asleep.Logging;

public class LoggerConfigure
{
    /// <summary>Nothing is written otherwise.</summary>
    public bool Open;

    /// <summary>The lowest level that is written.</summary>
    public Level LogLevel = Level.Debug;
}
