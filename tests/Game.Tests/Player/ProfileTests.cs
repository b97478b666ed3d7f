using LocalServer.People;
using LocalServer.Players;

namespace Game.Tests.Player;

public sealed class ProfileTests : ClientTest
{
    private static PlayerInfo Me => PlayerInfoProxy.GetPlayerInfo()!;

    private static string Buttons =>
        string.Join(' ', MainContainer.instance!.toolBarPanel!.Tools.Where(tool => tool.Object.Shown).Select(tool => tool.data!.tag));

    [Fact]
    public void ANewNameIsPaidForAndTheOldOneAsksNothing()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_PLAYER_INFO);
        Rename(Me.name!);
        Assert.Equal(ApplicationFacade.MODULE_PLAYER_INFO, Model<ModuleStackProxy>()!.PeekModule());

        Rename("Aranel");
        Game.Tap("BuyAndUseButton");
        Game.WaitFor(() => Me.name == "Aranel");
        Assert.Equal(200, Me.gems);

        void Rename(string name)
        {
            Game.Step(1);
            Game.Tap("Rename");
            Game.Type(name);
            TextInput.Key(EditKey.Enter);
            Game.Step(0.5f);
        }
    }

    [Fact]
    public void WhoKeepsTheirNameAfterAllCanStillChangeItLater()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_PLAYER_INFO);
        for (int time = 0; time < 2; time++)
        {
            Game.Step(1);
            Game.Tap("Rename");
            Game.Type("Ara");
            TextInput.Key(EditKey.Escape);
            Game.Step(0.5f);
            Assert.Equal((false, true), (World.FindComponent<PlayerInfoView>()!.nameInput.Object.Shown, Game.Find("Rename")!.Shown));
        }
    }

    [Fact]
    public void TheSideBarFitsWhoseProfileItIs()
    {
        GoHome(StartingState.Rich);
        Open(ApplicationFacade.MODULE_PLAYER_INFO);
        Game.Step(1);
        Assert.Equal("levelup rewards myself back", Buttons);

        string uid = Utils.IntToString(Server.Do(turn => Faces.All(turn).First(face => face.IsInhabitant).Uid));
        PlayerInfoProxy.Instance!.GetOtherPlayerInfo(uid);
        Game.WaitFor(() => World.Root.GetAll<PlayerInfoView>()[0].lb_win_pve.Text == uid);
        Game.Step(1);
        Assert.Equal("other other.compose other.pk back", Buttons);
        Assert.DoesNotContain("Gold", Game.Texts);
        Assert.False(Game.Find("Rename")!.Shown);

        Send(ApplicationFacade.MODULE_PLAYER_INFO_OTHER, new OtherInfoVO { info = new PlayerInfo { uid = "8", worldId = 2 } });
        Assert.Equal("other back", Buttons);

        // As a tap on the player's own line in a list does.
        PlayerInfoProxy.Instance.GetOtherPlayerInfo(Me.uid!);
        Game.WaitFor(() => Buttons == "levelup rewards myself back");
    }

    [Fact]
    public void OneMoreTicketIsBought()
    {
        GoHome(StartingState.Rich);
        Open(ApplicationFacade.MODULE_PLAYER_INFO);
        Game.Step(1);
        int tickets = CommonProxyProvider.ItemProxy!.GetItemCount(UseItemConfirmationVO.arenaTicketID);
        Game.Tap("MoreTickets");
        Game.Step(0.5f);
        Game.Tap("BuyAndUseButton");
        Game.WaitFor(() => World.Root.GetAll<PlayerInfoView>()[0].arenaTickets.Text == Utils.IntToString(tickets + 1));
    }

    [Fact]
    public void AFullCollectionCanBeWavedAwayForAWhile()
    {
        GoHome(StartingState.Rich);
        Send(ApplicationFacade.NOTIFICATION_FULL_DECK_WARNING);
        Game.Step(0.5f);
        Game.Tap("Cancel");

        Assert.Equal((false, true), (PlayerInfoProxy.Instance!.WarnCardFull(true, 1), PlayerInfoProxy.Instance.WarnCardFull(false, 1)));
    }

    [Fact]
    public void PointsAreSpentSavedAndTakenBack()
    {
        GoHome(StartingState.Rich);
        (int stamina, int free) = (Me.maxAP, Me.points);
        Open(ApplicationFacade.MODULE_POINT_DISPATCH);
        Game.Step(1);
        foreach (string button in new[] { "Plus", "Plus", "Plus", "Minus" })
            Game.Tap(World.Root.GetAll<PointDispatchRowPush>()[0].Object.Find(button)!);
        Send(ApplicationFacade.MENU_OPTION_LEVEL_UP_OK);
        Game.WaitFor(() => Me.maxAP == stamina + 2);

        Open(ApplicationFacade.MODULE_POINT_DISPATCH);
        Send(ApplicationFacade.MENU_OPTION_POINT_RESET);
        Game.Step(1);
        Game.Tap("UseButton");
        Game.WaitFor("All your points are free again.");
        Assert.Equal((stamina, Utils.IntToString(free)), (Me.maxAP, World.Root.GetAll<PointDispatchView>()[0].points.Text));
    }

    [Theory]
    [InlineData(4, 0, 3, "x1 x2 x3 +3", ApplicationFacade.MODULE_POINT_DISPATCH_POPUP)]
    [InlineData(2, 2, 0, "x1 x2 x1 +2", ApplicationFacade.MODULE_HOME)]
    [InlineData(0, 2, 0, "+2", ApplicationFacade.MODULE_HOME)]
    public void ANewLevelShowsThreeRewardsAtMostAndOffersItsPoints(int items, int cards, int points, string shown, string next)
    {
        GoHome();
        var rewards = new LevelUpExtraVO
        {
            extra = [.. Enumerable.Range(1, items).Select(id => new LevelUpRewardItemVO { type = GDS_TYPE.T_ITEM, subtype = id, count = id })],
            card = [.. Enumerable.Repeat(Me.leaderCard!, cards)],
        };
        Send(ApplicationFacade.MODULE_LEVEL_UP_ANIM, new PlayerInfo
        {
            level = 7, levelup = new LevelUpVO
            {
                pointsChange = points, APChange = 2, rewards = rewards,
            }
        });
        Game.Step(1);
        Assert.Equal(shown, string.Join(' ', Game.Texts.Where(text => text is ['x' or '+', >= '0' and <= '9'])));

        Game.Tap("LevelUp");
        Assert.Equal(next, Model<ModuleStackProxy>()!.PeekModule());
    }

    [Fact]
    public void TheOfferOfAnAccountWaitsUntilThePointsAreSpent()
    {
        GoHome();
        SettingSignUpMediator.remindLevel = Me.level;
        Send(ApplicationFacade.MODULE_LEVEL_UP_ANIM, new PlayerInfo { level = Me.level, levelup = new LevelUpVO { pointsChange = 3 } });
        Game.Step(1);
        Game.Tap("LevelUp");
        Game.Step(2);
        Assert.Null(World.FindComponent<SettingSignUpView>());

        Game.Key(Key.Escape);
        Game.WaitFor(() => World.FindComponent<SettingSignUpView>() != null);
        Assert.Null(World.FindComponent<PointDispatchView>());
    }
}
