using LocalServer.Battle;
using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Players;
using LocalServer.Towers.WorldBosses;

namespace Game.Tests.Towers;

public sealed class WorldBossScreenTests : ClientTest
{
    private const string Battle = "WorldBossService.battle";

    private static WorldBossView View => World.Root.GetInChildren<WorldBossView>()!;

    // A battle costs 25 mana, however much the party does. The weakest boss falls in the first.
    [Theory]
    [InlineData(4, 80, 3, 0)]
    [InlineData(4, 60, 3, 1)]
    [InlineData(0, 80, 1, 0)]
    public void AnAutoBattleRunsToItsCountOrTheBossFalls(int ground, int mana, int battles, int potions)
    {
        OpenLists(ground);
        ChangePlayer(player =>
        {
            var vigour = player.Section<Vigour>();
            vigour.Mana = new RegrowingPoints { Value = mana, Limit = vigour.Mana.Limit, Since = player.Now };
            vigour.NightmareMana = new RegrowingPoints { Limit = 1000, Since = player.Now };
        });
        StartAutoBattle();
        Game.WaitFor(() => !View.m_autoBattleProcessGO.Active, 40);
        Game.Step(10);

        Assert.Equal((battles, potions), (Sent(Battle).Count, Sent("ItemService.useItem").Count));
        Assert.Equal(2, Sent("WorldBossService.getBosses").Count);
        Assert.Equal(ApplicationFacade.MODULE_WORLD_BOSS, Model<ModuleStackProxy>()!.PeekModule());
    }

    /// <summary>The bar above shows ordinary mana, of which there may be some left.</summary>
    [Fact]
    public void WhoLacksManaForASeriesReadsWhichManaIsForSale()
    {
        const int flask = UseItemConfirmationVO.nbpItemID;
        OpenLists(ground: 4);
        ChangePlayer(player =>
        {
            var vigour = player.Section<Vigour>();
            vigour.Mana = new RegrowingPoints { Value = 20, Limit = vigour.Mana.Limit, Since = player.Now };
            vigour.NightmareMana = new RegrowingPoints { Limit = 1000, Since = player.Now };
            player.Pay(Goods.Item(flask, player.Section<Backpack>()[flask]));
        });
        Proxy.Ask<LoadInfoVO>("UserService.loadInfo", new() { ["checkList"] = "0", ["firstLoad"] = "0" });
        Model<ItemProxy>()!.LoadAgain(timeLimit: 1);
        Game.Step(1);

        StartAutoBattle();
        Game.WaitFor("You need 25 nightmare mana but have only 0.");
    }

    [Fact]
    public void ASeriesNamesWhatThePartyCostsNowThatWasChosenLast()
    {
        OpenLists(ground: 4);
        int first = SaveParty(exceptCost: 0);
        Game.Tap("Fight");
        Game.WaitFor("Each battle costs 25 mana.");
        Game.Tap("StartBattles");
        Game.WaitFor(() => World.FindComponent<VersusAnimView>() != null);
        Game.Step(3);
        World.FindComponent<VersusAnimView>()!.ShowRightTeam();
        Send(ApplicationFacade.MENU_OPTION_VERSUS_BACK);
        Game.WaitFor("Release");
        Game.Step(1);

        Game.Tap("Fight");
        Game.WaitFor($"Each battle costs {first} mana.");
        Game.Key(Key.Escape);
        Game.Step(1);

        int second = SaveParty(exceptCost: first);
        Game.Tap("Fight");
        Game.WaitFor($"Each battle costs {second} mana.");

        int SaveParty(int exceptCost)
        {
            int cost = 0;
            ChangePlayer(player =>
            {
                var cheap = player.Section<CardCollection>().Cards.First(card => card.Data.Cost is > 10 and < 25 && card.Data.Cost != exceptCost);
                cost = cheap.Data.Cost;
                player.Section<PartyBook>().Profiles = [new PartyProfile { Deck = [cheap.Gid] }];
            });
            return cost;
        }
    }

    [Theory]
    [InlineData("Cancel", 0)]
    [InlineData("the back key", 0)]
    [InlineData("a refusal", 1)]
    public void CancellingOrARefusalEndsAnAutoBattle(string end, int battles)
    {
        OpenLists(ground: 4);
        Server.Trouble.Fail(Battle, 20000, times: 1);
        StartAutoBattle();
        if (end == "Cancel")
            Game.Tap(end);
        else if (end == "the back key")
            Game.Key(Key.Escape);
        Game.Step(20);

        Assert.Equal(battles, Sent(Battle).Count);
        Assert.Equal(ApplicationFacade.MODULE_WORLD_BOSS, Model<ModuleStackProxy>()!.PeekModule());
        Assert.False(View.m_autoBattleProcessGO.Active);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AFightLeadsOutOfTheSearchThatKnowsTheBossAsItWasAndARetreatBackToIt(bool fights)
    {
        var search = FightFromSearch();
        Game.WaitFor(() => World.FindComponent<VersusAnimView>() != null);
        Game.Step(3);
        Send(fights ? ApplicationFacade.MENU_OPTION_ENTER_BATTLE : ApplicationFacade.MENU_OPTION_VERSUS_BACK);
        if (fights)
        {
            Game.WaitFor("Skip");
            Game.Tap("Skip");
            Game.WaitFor("Continue", 120);
            Game.Tap("Continue");
        }

        Game.WaitFor("Release");
        Assert.Equal(!fights, search.Object.Active);
    }

    [Fact]
    public void ABossThatHasLeftIsNoLongerOfferedByTheSearch()
    {
        var search = FightFromSearch(() => Server.Trouble.Fail("VSService.getVSInfo", BattleError.BossGone, times: 1));
        Game.WaitFor("This enemy is already down or gone.");
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);

        Assert.False(search.Object.Active);
    }

    [Fact]
    public void OnlyTheMissingSealsAreBought()
    {
        OpenLists(ground: 0);
        ChangePlayer(player => player.Pay(Goods.Item(Hunt.Seal, player.Section<Backpack>()[Hunt.Seal] - 1)));
        CommonProxyProvider.ItemProxy!.FindItem(Hunt.Seal)!.itemCount = 1;
        Send(ApplicationFacade.WORLD_BOSS_ABYSS_ENTER, new AbyssBossItemVO { worldBossId = 5, ticketId = Hunt.Seal, ticketCnt = 3 });
        Game.Step(1);
        Game.Tap("Buy");
        Game.WaitFor(() => Model<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_VERSUS_ANIM);

        Assert.Equal("2", Assert.Single(Sent("ItemService.buyItem"))["itemCount"]);
    }

    [Fact]
    public void AReleasedBossJoinsTheWorldsListAndAllRewardsAreClaimedAtOnce()
    {
        OpenLists(ground: 4);
        foreach (string target in new[] { "Release", "ToWorld", "ConfirmRelease" })
        {
            Game.Tap(target);
            Game.Step(0.5f);
        }

        Assert.Equal(1, View.GetInChildren<WorldBossItem>()!.data.worldRelease);
        ChangePlayer(player => player.Turn.Records<Hunt>().ToList().ForEach(hunt => hunt.Chests[player.Uid] = 1));
        Send(ApplicationFacade.WORLD_BOSS_REWARDS);
        Game.WaitFor("Claim all");
        string seals = View.labelTicket.Text;
        Game.Tap("Claim all");
        Game.WaitFor("Your spoils");
        Assert.NotEqual(seals, View.labelTicket.Text);
        Assert.False(View.claimallButton.Active);
        Assert.True(View[WorldBossTab.Rewards].emptyHint.Active);
    }

    private void OpenLists(int ground)
    {
        GoHome(StartingState.Rich);
        Server.Reach(Hunt.Event, int.Parse(PlayerInfoProxy.GetPlayerInfo()!.uid!, System.Globalization.CultureInfo.InvariantCulture));
        ChangePlayer(player => Hunt.Begin(player, HuntingGround.All[ground]));
        WorldBossProxy.Instance!.GetWorldBoss(HuntingGround.CityId, QuestingMediator.NAME);
        Game.WaitFor("Release");
        Game.Step(1);
    }

    private WorldBossSearch FightFromSearch(Action? meanwhile = null)
    {
        OpenLists(ground: 4);
        var search = View.searchView;
        WorldBossProxy.Instance!.Search(View.GetInChildren<WorldBossItem>()!.data.code);
        Game.WaitFor(() => search.Object.Shown);
        Game.Step(1);
        meanwhile?.Invoke();
        Game.Tap(search.worldBossItem.buttonBattle);
        Game.Step(1);
        Game.Tap("StartBattles");
        return search;
    }

    private void StartAutoBattle()
    {
        foreach (string target in new[] { "Fight", "+", "+", "StartBattles" })
        {
            Game.Tap(target);
            Game.Step(0.5f);
        }
    }
}
