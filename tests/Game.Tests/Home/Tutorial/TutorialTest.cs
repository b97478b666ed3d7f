using LocalServer.Players;

namespace Game.Tests.Home.Tutorial;

/// <summary>What tests of the first minutes share: a player who has never been here, and the way through.</summary>
public abstract class TutorialTest : ClientTest
{
    private const int RoadStage = 1;

    // What Maud says at home, in this order.
    protected const string Welcome = "You found the door";
    protected const string Points = "Yellow is stamina";
    protected const string Owl = "She came in through the window";
    protected const string Quest = "The first lamp on the road";

    /// <summary>Starts the game for a new player, up to the first page of the story.</summary>
    protected void BeginStory()
    {
        Server.Trouble.SignInAs = StartingState.New;
        Begin();
        Game.WaitFor(() => Game.Find("Page") is { Shown: true });
        Server.Trouble.SignInAs = null;
    }

    /// <summary>Starts the game where nobody has played yet, up to the same page.</summary>
    protected void ArriveAsGuest()
    {
        Game.StartGame();
        Game.WaitFor("I agree");
        Game.Tap("I agree");
        Game.WaitFor("Play as a guest");
        Game.Tap("Play as a guest");
        Game.WaitFor(() => Game.Find("Page") is { Shown: true });
    }

    /// <summary>Reads the story up to the choice of a clan.</summary>
    protected void ReadStory()
    {
        TurnPage("The moor was dark");
        TurnPage("One lamp became");
        TurnPage("Last night");
        Game.WaitFor("I am Maud");
    }

    /// <summary>A touch completes a page, the next one turns it.</summary>
    protected void TurnPage(string words)
    {
        Game.Tap("Page");
        Game.WaitFor(words, seconds: 0.1f);
        Game.Tap("Page");
    }

    /// <summary>Looks at a clan without waiting for the end of its description, and joins it.</summary>
    protected void Join(int clan)
    {
        Game.Tap($"Clan{clan}");
        Game.Step(0.5f);
        Game.Tap("Room");
        Game.Step(1);
        TapMenu("stage2");
    }

    /// <summary>Plays as far as Maud's first words at home.</summary>
    protected void ComeHome(int clan = 1)
    {
        BeginStory();
        ReadStory();
        Join(clan);
        Game.WaitFor(() => Speaks);
    }

    /// <summary>Touches anywhere, once to complete Maud's words and once to go on.</summary>
    protected void Listen(string words)
    {
        Game.WaitFor(() => Touch);
        Game.Tap("GuideTips");
        Game.WaitFor(words, seconds: 0.1f);
        Game.Tap("GuideTips");
    }

    /// <summary>Touches what the tutorial points at.</summary>
    protected void TapTarget()
    {
        Game.WaitFor(() => World.FindComponent<FTEContentView>() is { IsTarget: true });
        Game.Step();
        Game.Tap(World.FindComponent<FTEContentView>()!.Get<TouchBox>()!.ScreenBox.Center);
    }

    /// <summary>Takes all steps at home.</summary>
    protected void FollowMaud()
    {
        SkipRoad();
        Listen(Welcome);
        Listen(Points);
        TapTarget();
        Game.Step(0.1f);
        TapTarget();
    }

    /// <summary>The lessons on the road have tests of their own.</summary>
    protected void SkipRoad() => ChangePlayer(player => player.Section<Profile>().Tutorial |= 1 << RoadStage);

    protected void TapMenu(string tag) =>
        Game.Tap(MainContainer.instance!.toolBarPanel!.FindToolBarItemByTag(tag)!.button.Get<TouchBox>()!.ScreenBox.Center);

    /// <summary>Maud has something to say, and the rest of the game waits.</summary>
    protected static bool Speaks => FTEMediator.bIsInFTEScreen && FTEContextView.IsFTEHelpMsgShow;

    /// <summary>Nothing of the tutorial is left: no answers of its own, no stage, nothing over the screen.</summary>
    protected static void AssertFree()
    {
        Assert.False(DServerConnection.enableFTEServer);
        Assert.Null(DServerConnection.fteServerData);
        Assert.Null(DServerConnection.fteServerData_step);
        Assert.False(FTEProxy.IsInFTEStage());
        Assert.False(FTEMediator.bIsInFTEScreen);
        Assert.Null(World.FindComponent<FTEContextView>());
    }
}
