using System.Text;

namespace Game.Tests.Asleep.Logging;

public sealed class LoggerTests : IDisposable
{
    private readonly GameHost host = new();

    [Fact]
    public void FullFilesAreFollowedByTheNextAndOldOnesGo()
    {
        var configure = new FileLoggerConfigure { Open = true, LogLevel = Level.Warn, CacheSize = 20, FilePrefix = "log" };
        Start().LoggerConfigure = configure;
        ZenfoldLogger.Info("too low");
        for (int i = 0; i < 5; i++)
            ZenfoldLogger.Error($"line {i}");
        Assert.Equal(["log1.log", "log2.log"], Files());

        // The next run goes on where this one ended.
        World.Reset();
        Start().LoggerConfigure = configure;
        ZenfoldLogger.Fatal("last");
        Assert.Equal("line 4-[Error]\nlast-[Fatal]\n", SafeFile.ReadText("log2.log"));
    }

    [Fact]
    public void RepeatedLinesAreCountedOnTheScreen()
    {
        var logger = new ViewObject("logger", World.Root).Add<GuiLogger>();
        logger.Write("off", Level.Fatal);
        logger.LoggerConfigure = new GuiLoggerConfigure { Open = true, MaxMessageCount = 3 };
        for (int i = 0; i < 3; i++)
            logger.Write("a", Level.Info);
        Assert.Equal("a-[Info]\n\t(x3)", logger.Messages);
        logger.Write("b", Level.Info);
        Assert.Equal("a-[Info]\n\t(x3)\nb-[Info]\n", logger.Messages);
        logger.Write("c", Level.Info);
        Assert.Equal("\t(x3)\nb-[Info]\nc-[Info]\n", logger.Messages);
    }

    [Fact]
    public void FatalErrorsAreSentOnceALineEach()
    {
        var sent = new List<string>();
        Web.Transport = new Transport(sent);
        var logger = new ViewObject("fatal", World.Root).Add<ZenfoldFatalServerLogger>();
        logger.LogServerUrl = "https://log.test/";
        ZenfoldFatalServerLogger.Fatal(ErrorType.PaymentError, 7, "a\tb\nc");
        string line = SafeFile.ReadText(logger.LogFileName)!;
        string[] fields = line.Split('\t');
        Assert.Equal((9, "PaymentError", "7", "a b c", '\n'), (fields.Length, fields[0], fields[1], fields[7], line[^1]));
        Assert.DoesNotContain(ZPlatform.getDeviceInfo().mobileId, line);

        host.Step(121);
        host.Step(121);
        Assert.StartsWith("data=PaymentError%097%09", Assert.Single(sent));
        Assert.False(SafeFile.Exists(logger.LogFileName));
    }

    public void Dispose()
    {
        Web.Transport = new HttpTransport();
        host.Dispose();
    }

    private static FileLogger Start()
    {
        var place = new ViewObject("logger", World.Root);
        place.Add<ZenfoldLogger>();
        return place.Add<FileLogger>();
    }

    private static IEnumerable<string?> Files() => Directory.GetFiles(DataFolder.Path, "*.log").Select(Path.GetFileName).Order();

    private sealed class Transport(List<string> sent) : IWebTransport
    {
        public Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
        {
            sent.Add(Encoding.UTF8.GetString(call.Body!));
            return Task.FromResult(new WebAnswer(200, []));
        }
    }
}
