namespace Game.Tests.Base;

public sealed class LogTests : IDisposable
{
    private readonly GameHost host = new();
    private readonly List<string> written = [];

    private readonly LogLevel threshold = Log.Threshold;

    public LogTests()
    {
        Log.Written += Hear;
        // Nobody wants to read these on the console.
        Log.Threshold = LogLevel.Error + 1;
    }

    [Theory]
    [InlineData("true", "lua,error,long,info,<color=yellow>x </color>,x")]
    [InlineData("false", "<color=yellow>x </color>,x")]
    public void OnlyDevelopersGetScriptLinesAndErrors(string isDevelop, string expected)
    {
        Versions.auto_with_serverlist = isDevelop;
        string tooLong = new('l', 65536);
        VDebug.Log("log");
        VDebug.LogWarning("warning");
        VDebug.LogAudio("audio");
        VDebug.LuaLog("lua");
        VDebug.LogError("error");
        VDebug.LogError(tooLong);
        VDebug.LogError2(tooLong);
        VDebug.Info("info");
        VDebug.LogWithColor("x");
        VDebug.LogWithColor("x", "");
        Assert.Equal(expected.Split(','), written.Select(line => line == tooLong ? "long" : line.Replace("[VDEBUG INFO] : ", "")));
    }

    [Theory]
    [InlineData("a{0}b", "a5b", 5)]
    [InlineData("{0}{1}", "bb", "{1}", "b")]
    [InlineData("{0:X2}{2}{0}", "{0:X2}{2}null", null, 1)]
    public void PlaceholdersAreFilledOneAfterTheOther(string format, string expected, params object?[] arguments)
    {
        Assert.Equal(expected, ZDebug.Log(format, arguments));
        Assert.Empty(written);
    }

    public void Dispose()
    {
        Log.Threshold = threshold;
        Log.Written -= Hear;
        host.Dispose();
    }

    private void Hear(LogLevel level, string message) => written.Add(message);
}
