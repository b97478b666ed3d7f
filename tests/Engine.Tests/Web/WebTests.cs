using System.Runtime.Versioning;
using System.Text;

namespace Engine.Tests.Web;

using Web = Engine.Web.Web;

[Collection("process-wide")]
public sealed class WebTests
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    [Fact]
    public void AnAnswerThatIsThereAtOnceShowsOnTheNextFrame()
    {
        using var server = new FakeTransport { Answer = call => Task.FromResult(new WebAnswer(200, [0xEF, 0xBB, 0xBF, .. call.Body!])) };

        using var request = Web.Post("https://game/", "é"u8.ToArray(), "text/plain");
        Assert.False(request.IsDone);

        Web.Pump();

        Assert.True(request.IsDone);
        Assert.Null(request.Error);
        Assert.Equal("é", request.Text);
    }

    [Fact]
    public void FailuresAreErrors()
    {
        using var server = new FakeTransport { Answer = _ => throw new HttpRequestException("no route") };
        using var unreachable = Web.Get("https://game/");
        server.Answer = _ => Task.FromResult(new WebAnswer(503, "busy"u8.ToArray()));
        using var refused = Web.Get("https://game/");
        server.Answer = _ => Task.FromResult(new WebAnswer(200, new byte[11]));
        using var tooLarge = Web.Get("https://game/", new WebOptions { SizeLimit = 10 });
        server.Answer = _ => new TaskCompletionSource<WebAnswer>().Task;
        using var silent = Web.Get("https://game/", new WebOptions { Timeout = TimeSpan.FromMilliseconds(20) });

        Assert.True(Web.Settle(Patience));
        Web.Pump();

        Assert.Equal("no route", unreachable.Error);
        Assert.Equal((503, "busy"), (refused.StatusCode, refused.Text));
        Assert.NotNull(refused.Error);
        Assert.NotNull(tooLarge.Error);
        Assert.Empty(tooLarge.Bytes);
        Assert.IsType<string>(silent.Error);
    }

    [Fact]
    public void AnAnswerAfterGivingUpIsIgnored()
    {
        var late = new TaskCompletionSource<WebAnswer>();
        using var server = new FakeTransport { Answer = _ => late.Task };
        using var request = Web.Get("https://game/");

        request.Abort();
        late.SetResult(new WebAnswer(200, [1]));
        Assert.True(Web.Settle(Patience));
        Web.Pump();

        Assert.True(request.IsDone);
        Assert.NotNull(request.Error);
        Assert.Empty(request.Bytes);
    }

    [Theory]
    [InlineData("localhost", true, true)]
    [InlineData("localhost", false, false)]
    [InlineData("elsewhere", true, false)]
    [InlineData("localhost", null, false)]
    public void AServerMustHoldThePinnedKey(string hostName, bool? rightPin, bool trusted)
    {
        using var server = new TlsServer(hostName);
        using var other = new TlsServer(hostName);
        string? pin = rightPin == null ? null : rightPin.Value ? server.Pin : other.Pin;

        using var request = Web.Post(server.Url, "a=%2f"u8.ToArray(), "application/x-www-form-urlencoded", new WebOptions { PinnedKey = pin });
        Assert.True(Web.Settle(Patience));
        Web.Pump();

        Assert.Equal(trusted, request.Error == null);
        if (trusted)
            Assert.Contains("Content-Type: application/x-www-form-urlencoded", Encoding.ASCII.GetString(request.Bytes));
    }

    [Fact]
    public void APinNeedsTls()
    {
        using var request = Web.Get("http://localhost:1/", new WebOptions { PinnedKey = "key" });
        Assert.True(Web.Settle(Patience));
        Web.Pump();

        Assert.Contains("https", request.Error);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(3, true)]
    [UnsupportedOSPlatform("windows")]
    public void AMissingBrowserIsToldOf(int exitCode, bool isTold)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Its opener can't be replaced");
        string path = Environment.GetEnvironmentVariable("PATH")!;
        var folder = Directory.CreateTempSubdirectory();
        string opener = Path.Combine(folder.FullName, "xdg-open");
        File.WriteAllText(opener, $"#!/bin/sh\nexit {exitCode}\n");
        File.SetUnixFileMode(opener, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        bool hasHeard = false;
        Browser.FailureListener = () => hasHeard = true;
        try
        {
            Environment.SetEnvironmentVariable("PATH", folder.FullName + ":" + path);
            Assert.True(Browser.Open("https://example.com"));
            Assert.True(Web.Settle(TimeSpan.FromSeconds(20)));
            Web.Pump();
            Assert.Equal(isTold, hasHeard);
        }
        finally
        {
            Environment.SetEnvironmentVariable("PATH", path);
            Browser.FailureListener = null;
            folder.Delete(recursive: true);
        }
    }

    [Theory]
    [InlineData("https://example.com/a?b=c", true)]
    [InlineData("HTTP://example.com", true)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("--version", false)]
    public void TheBrowserOpensWebPagesOnly(string url, bool opens)
    {
        var before = Browser.Opener;
        int opened = 0;
        Browser.Opener = _ => ++opened > 0;
        try
        {
            Assert.Equal(opens, Browser.Open(url));
            Assert.Equal(opens ? 1 : 0, opened);
        }
        finally
        {
            Browser.Opener = before;
        }
    }
}
