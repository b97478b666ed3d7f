namespace Engine.Diagnostics;

public enum LogLevel { Info, Warning, Error }

/// <summary>
/// The engine's log. A failure in a hook, step, routine or handler ends only that call and arrives here; tests listen
/// to <see cref="Written"/> and fail on errors. May be used from any thread.
/// </summary>
public static class Log
{
    public static event Action<LogLevel, string>? Written;

    public static LogLevel Threshold { get; set; } = LogLevel.Warning;

    public static void Info(string message) => Write(LogLevel.Info, message);

    public static void Warning(string message) => Write(LogLevel.Warning, message);

    public static void Error(string message) => Write(LogLevel.Error, message);

    public static void Exception(Exception exception, string doing) =>
        Write(LogLevel.Error, $"{doing}: {exception}");

    /// <summary>The text without the codes by which it would steer a terminal: it may quote what came over the network.</summary>
    public static string Plain(string text) =>
        string.Create(text.Length, text, static (plain, from) =>
        {
            for (int i = 0; i < plain.Length; i++)
                plain[i] = char.IsControl(from[i]) && from[i] is not ('\n' or '\t') ? ' ' : from[i];
        });

    private static void Write(LogLevel level, string message)
    {
        Written?.Invoke(level, message);
        if (level >= Threshold)
            Console.Error.WriteLine(Plain(message));
    }
}
