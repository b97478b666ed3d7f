using Game.Tests.App;

namespace Game.Tests.Assets;

/// <summary>The step of the boot that offers larger hot fixes.</summary>
public sealed class HotfixDownloadTests : MainSceneTest
{
    [Fact]
    public void WithoutHotFixesTheBootGoesOn()
    {
        List<string> heard = Listen(ApplicationFacade.SERVER_TIME_LOADED, ApplicationFacade.SHOW_CONFIRMATION);
        new HotFixDownloadCommand().Execute(null!);
        new HotfixDownloadProxy().ConfigFileHandler("one\n\ntwo\nthree");

        Assert.Equal([ApplicationFacade.SERVER_TIME_LOADED, ApplicationFacade.SERVER_TIME_LOADED], heard);
    }

    [Theory]
    [InlineData("OK")]
    [InlineData("Cancel")]
    public void ThePlayerIsAskedAndTheBootGoesOnEitherWay(string answer)
    {
        new HotFixDownloadCommand().Execute(null!);
        List<string> heard = Listen(ApplicationFacade.SERVER_TIME_LOADED);
        new HotfixDownloadProxy().HotfixCellsHandler([
            new ConfigCell { Url = "https://nowhere/a", MD5 = new string('a', 32), Size = 1_048_576 },
            new ConfigCell { Url = "https://nowhere/b", MD5 = new string('b', 32), Size = 524_288 },
        ]);

        Game.WaitFor("1.50 MB");
        Game.Tap(answer);

        Game.WaitFor(() => heard.Count > 0);
    }
}
