using Game.Tests.App;

namespace Game.Tests.Asleep.Hotfix;

/// <summary>The step of the boot that offers larger hot fixes.</summary>
public sealed class HotfixDownloadTests : MainSceneTest
{
    private readonly List<string> heard;

    public HotfixDownloadTests() => heard = Listen(ApplicationFacade.SERVER_TIME_LOADED);

    [Fact]
    public void WithoutHotFixesTheBootGoesOn()
    {
        new HotFixDownloadCommand().Execute(null!);
        new HotfixDownloadProxy().ConfigFileHandler("one\n\ntwo\nthree");

        Assert.Equal(2, heard.Count);
    }

    [Fact]
    public void ThePlayerCanDecline()
    {
        ApplicationFacade.Instance.RegisterMediator(new HotfixDownloadMediator());
        new HotfixDownloadProxy().HotfixCellsHandler([new ConfigCell { Size = 1_048_576 }, new ConfigCell { Size = 524_288 }]);
        Game.WaitFor("1.50 MB");
        Assert.Empty(heard);

        Game.Tap("Cancel");

        Game.WaitFor(() => heard.Count > 0);
    }
}
