using System.Globalization;
using Diagnostics = Engine.Diagnostics.Log;

namespace Game.Base;

/// <summary>The game's log: script lines and errors, in development builds only.</summary>
public static class VDebug
{
    /// <summary>Longer messages, such as whole replies, would bury the rest.</summary>
    private const int LongestMessage = 65535;

    /// <summary>The filter is fixed; the developers' panel sets this nevertheless.</summary>
    public static int LogLevel
    {
        get => LogFilterLevel.Lua;
        set { }
    }

    public static void Log(object? message)
    {
        if (Passes(LogFilterLevel.All) && IsShort(message))
            Diagnostics.Info(Text(message));
    }

    public static void LogWarning(object? message)
    {
        if (Passes(LogFilterLevel.Warning) && IsShort(message))
            Diagnostics.Warning($"[VDEBUG]: {message}");
    }

    public static void LogAudio(object? message)
    {
        if (Passes(LogFilterLevel.Audio))
            Diagnostics.Info($"[LogAudio]: {message}");
    }

    public static void LuaLog(string? msg)
    {
        if (Passes(LogFilterLevel.Lua))
            Diagnostics.Info(Text(msg));
    }

    public static void LogError(object? message)
    {
        if (Passes(LogFilterLevel.Error) && IsShort(message))
            Diagnostics.Error(Text(message));
    }

    /// <summary>Writes messages of any length.</summary>
    public static void LogError2(object? message)
    {
        if (Passes(LogFilterLevel.Error))
            Diagnostics.Error(Text(message));
    }

    public static void LogError2(string msg, params object?[] vars)
    {
        if (Passes(LogFilterLevel.Error))
            Diagnostics.Error(string.Format(CultureInfo.InvariantCulture, msg, vars));
    }

    /// <summary>Writes in every development build, whatever the filter says.</summary>
    public static void Info(string msg)
    {
        if (Versions.isDevelop)
            Diagnostics.Info("[VDEBUG INFO] : " + msg);
    }

    /// <summary>Writes in every build, for consoles that understand colour marks.</summary>
    public static void LogWithColor(string msg, string? color = "yellow") =>
        Diagnostics.Info(string.IsNullOrEmpty(color) ? msg : $"<color={color}>{msg} </color>");

    /// <summary>Throws in development builds when something that must hold doesn't.</summary>
    public static void Assert(bool condition, string? msg = null)
    {
        if (!condition && Versions.isDevelop)
            throw new InvalidOperationException(msg);
    }

    /// <summary>Can listen to the engine's log and brings its errors to the screen.</summary>
    public static void EngineLogHandler(Engine.Diagnostics.LogLevel level, string message)
    {
        if (level == Engine.Diagnostics.LogLevel.Error)
            ScreenLogConsole.Log(message);
    }

    private static bool Passes(int category) => category >= LogFilterLevel.Lua && Versions.isDevelop;

    private static bool IsShort(object? message) => message == null || Text(message).Length <= LongestMessage;

    private static string Text(object? message) => message?.ToString() ?? "";

    public static class LogFilterLevel
    {
        public const int All = 0;
        public const int Warning = 1;
        public const int Audio = 2;
        public const int Lua = 3;
        public const int Error = 4;
        public const int DisableAll = 99;
    }
}
