namespace Game.Asleep.Logging;

/// <summary>One place where lines are written to.</summary>
public abstract class Logger : Component
{
    public virtual LoggerConfigure LoggerConfigure { get; set; } = new();

    public bool IsLevelEnabled(Level level) => LoggerConfigure.Open && LoggerConfigure.LogLevel <= level;

    public void Write(object? message, Level level)
    {
        if (IsLevelEnabled(level))
            Out($"{message}-[{level}]");
    }

    protected abstract void Out(string line);
}
