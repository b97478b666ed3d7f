namespace Game.Tests.Login;

public sealed class DeepLinkTests : ClientTest
{
    [Fact]
    public void ALinkFromBeforeTheStartLeadsThereAndTheHomeDataFollows()
    {
        var opened = new List<string>();
        Begin();
        Game.Step();
        LoadingScene.DeepLinkReceive("inbox");
        ApplicationFacade.Instance.RegisterMediator(new Ear(opened));
        WaitForHome();
        Game.Step(0.5f);
        Assert.Equal([ApplicationFacade.MODULE_INBOX], opened);
        Assert.Equal("", LoadingScene.GetDeepLink());

        Send(ApplicationFacade.MENU_OPTION_GO_HOME);
        Game.Step(0.5f);
        Assert.Equal(["1", "1"], Sent("UserService.loadInfo").Select(form => form["checkList"]));
    }

    [Fact]
    public void ALinkWaitsForTheEndOfAQuestAndThenAsks()
    {
        GoHome();
        LoadingScene.canDeeplinkShow = false;
        LoadingScene.DeepLinkReceive("inbox");
        Assert.Equal("inbox", LoadingScene.GetDeepLink());

        LoadingScene.canDeeplinkShow = true;
        LoadingScene.DeepLinkAfterAction();
        Game.WaitFor(() => LoadingScene.isDeeplinkPopup);
        Game.Tap("Not now");
        Assert.Equal("", LoadingScene.GetDeepLink());
    }

    [Fact]
    public void ALinkThatCameWhileLoadingRunsWithoutAQuestion()
    {
        GoHome();
        var opened = new List<string>();
        ApplicationFacade.Instance.RegisterMediator(new Ear(opened));
        LoadingScene.SetDeepLink("guild");
        LoadingScene.SetDeeplinkConfirmState(false);
        LoadingScene.DeepLinkReceive("guild");
        Assert.Equal([ApplicationFacade.MODULE_GUILD], opened);
        Game.Step(0.1f);
        Assert.Equal("", LoadingScene.GetDeepLink());
    }

    [Theory]
    [InlineData("Inbox")]
    [InlineData("../inbox")]
    [InlineData("")]
    public void AnUnknownWordIsNotWorthAQuestion(string link)
    {
        GoHome();
        LoadingScene.DeepLinkReceive(link);
        Game.Step(0.5f);
        Assert.Equal(("", false), (LoadingScene.GetDeepLink(), LoadingScene.isDeeplinkPopup));
    }

    private sealed class Ear(List<string> opened) : Mediator("ear")
    {
        public override IList<string> ListNotificationInterests() => [ApplicationFacade.SIDE_BAR_CLICK];

        public override void HandleNotification(INotification notification) => opened.Add($"{notification.Body}");
    }
}
