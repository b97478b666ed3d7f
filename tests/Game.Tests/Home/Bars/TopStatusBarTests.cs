using Game.Tests.App;

namespace Game.Tests.Home.Bars;

public sealed class TopStatusBarTests : MainSceneTest
{
    private readonly TopStatusBar bar;

    public TopStatusBarTests() => bar = Resources.Template<TopStatusBar>("Views/TopStatusBar")!.CopyInPlace(Container.RootPanel.Object);

    [Fact]
    public void ValuesAreTheGivenOnesOrThePlayers()
    {
        Send(ApplicationFacade.USER_INFO_UPDATE, new PlayerInfo { gold = 1234, curCard = 99, maxCard = 100 });
        bar.HideAll();
        Assert.Equal("1234", Show(EStatusComponentID.ESC_Gold));
        Assert.Equal("7", Show(EStatusComponentID.ESC_Gold, 7));
        Assert.Equal("7", Show(EStatusComponentID.ESC_Gold, "much"));
        Assert.Equal("99/100", Show(EStatusComponentID.ESC_CardNum));
        Assert.Equal("48/50", Show(EStatusComponentID.ESC_CardNum, 50, 48));
        Assert.Equal("[FF0000]50/50", Show(EStatusComponentID.ESC_CardNum, 50, 50));
        bar.SetStatusValue(EStatusComponentID.ESC_HP);
        Assert.Equal(2, bar.StatusComponents.Count(part => part.Object.Shown));
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_SHOP, false, "menu_option_go_home")]
    [InlineData(ApplicationFacade.MODULE_ACHIEVEMENT, false, "sideBarClick module_home")]
    [InlineData(ApplicationFacade.MODULE_CARD_BROWSER, false, null)]
    [InlineData(ApplicationFacade.MODULE_CARD_BROWSER, true, "sideBarClick module_home_from_questing")]
    public void TheWayHomeDependsOnTheScreen(string top, bool loads, string? sent)
    {
        new EmptyScreen(top).Push();
        var heard = Listen(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MENU_OPTION_GO_HOME);
        bar.goHomeLoadInfo = loads;
        Game.Tap("GoHomeTrigger");
        // The quest screen hears the way and leads on, before the test has heard it.
        Assert.Equal(sent, heard.LastOrDefault());
    }

    private string Show(EStatusComponentID id, params object?[] values)
    {
        bar.SetStatusValue(id, values);
        return bar.StatusComponents.First(part => part.ID == id).GetInChildren<Label>(hiddenToo: true)!.Text;
    }
}
