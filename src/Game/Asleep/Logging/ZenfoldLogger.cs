namespace Game.Asleep.Logging;

/// <summary>Writes to all loggers of its object: the console, files, the screen. All are off until they are configured.</summary>
public sealed class ZenfoldLogger : Component
{
    private static ZenfoldLogger? _instance;

    public static ZenfoldLogger Instance => _instance.OrNone() ?? (_instance = World.FindComponent<ZenfoldLogger>() ?? Make());

    public static void Debug(object? message) => Instance.Write(message, Level.Debug);

    public static void Info(object? message) => Instance.Write(message, Level.Info);

    public static void Warn(object? message) => Instance.Write(message, Level.Warn);

    public static void Error(object? message) => Instance.Write(message, Level.Error);

    public static void Fatal(object? message) => Instance.Write(message, Level.Fatal);

    private static ZenfoldLogger Make()
    {
        Log.Warning("Could not locate an ZenfoldLogger object. ZenfoldLogger was Generated Automaticly.");
        return new ViewObject(nameof(ZenfoldLogger), World.Root).Add<ZenfoldLogger>();
    }

    private void Write(object? message, Level level)
    {
        foreach (var logger in Object.Components.OfType<Logger>())
            logger.Write(message, level);
    }
}
