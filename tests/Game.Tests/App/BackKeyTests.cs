namespace Game.Tests.App;

public sealed class BackKeyTests : MainSceneTest
{
    private readonly List<string> answers = [];

    [Fact]
    public void TheHighestPriorityAnswersAndThenTheNewest()
    {
        var low = Respond("low", 0);
        var high = Respond("high", 10);
        var newest = Respond("newest", 0);

        Game.Key(Key.Escape);
        high.Object.Active = false;
        Game.Key(Key.Escape);
        newest.Object.DestroyNow();
        Game.Key(Key.Escape);
        low.Object.Active = false;
        Game.Key(Key.Escape);

        Assert.Equal(["high", "newest", "low"], answers);
    }

    [Fact]
    public void AfterAReturnItBelongsToTheUpperOfTwoScreens()
    {
        var offer = new EmptyScreen("Offer");
        var news = new EmptyScreen("News");
        Respond("offer", 0).Object.SetParent((ViewObject)offer.ViewComponent!);
        Respond("news", 0).Object.SetParent((ViewObject)news.ViewComponent!);
        offer.Push();
        news.Push(needBottom: true);
        new EmptyScreen("Decks").Push();

        Stack.PopModule();
        Game.Key(Key.Escape);

        Assert.Equal(["news"], answers);
    }

    [Fact]
    public void WhatTheTopScreenCoversComesLast()
    {
        var offer = new EmptyScreen("Offer");
        var news = new EmptyScreen("News");
        Respond("offer", 1).Object.SetParent((ViewObject)offer.ViewComponent!);
        var closesNews = Respond("news", 0);
        closesNews.Object.SetParent((ViewObject)news.ViewComponent!);
        offer.Push();
        news.Push(needBottom: true);

        Game.Key(Key.Escape);
        closesNews.Object.Active = false;
        Game.Key(Key.Escape);

        Assert.Equal(["news", "offer"], answers);
    }

    [Fact]
    public void ALockedScreenHasNoBackKey()
    {
        Respond("button", 0);
        MainContainer.DisableTouch(true);
        Game.Key(Key.Escape);
        EscapeResponseManager.frameEscape = true;
        Game.Step();
        MainContainer.DisableTouch(false);
        Game.Step();

        Assert.Empty(answers);
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_SHOP, false)]
    [InlineData(ApplicationFacade.MODULE_HOME, true)]
    public void OnlyTheOutermostScreensAskToQuit(string module, bool asks)
    {
        var heard = Listen(ApplicationFacade.SHOW_CONFIRMATION);
        ApplicationFacade.Instance.RegisterMediator(new Mediator("ConfirmDialogMediator"));
        EscapeResponseManager.CreateInstance();
        Stack.PushModule(new EmptyScreen(module));

        Game.Key(Key.Escape);

        Assert.Equal(asks, heard.Count == 1);
        Assert.False(World.IsQuitRequested);
    }

    [Fact]
    public void WithoutADialogTheGameQuitsAtOnce()
    {
        ApplicationFacade.Instance.RemoveMediator("ConfirmDialogMediator");
        EscapeResponseManager.CreateInstance();
        Stack.PushModule(new EmptyScreen(ApplicationFacade.MODULE_HOME));

        Game.Key(Key.Escape);

        Assert.True(World.IsQuitRequested);
    }

    private Responder Respond(string name, int priority)
    {
        var thing = new ViewObject(name) { Active = false };
        thing.SetParent(Container.RootPanel.Object);
        var responder = thing.Add<Responder>();
        responder.Answers = answers;
        thing.Add<EscapeResponseButton>().priority = priority;
        thing.Active = true;
        return responder;
    }

    private sealed class Responder : Component
    {
        public List<string> Answers = [];

        private void OnClick() => Answers.Add(Object.Name);
    }
}
