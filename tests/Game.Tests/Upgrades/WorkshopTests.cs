using System.Numerics;
using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Players;

namespace Game.Tests.Upgrades;

public sealed class WorkshopTests : ClientTest
{
    /// <summary>A card of three stars and of the first clan.</summary>
    private const int Defender = 16;

    private const int NineStars = 90;

    private const int DoubleItem = 24;
    private const int Chest = 1004;
    private const int SpeedStone = 10061;

    /// <summary>The gid of the first card that a test adds.</summary>
    private const int First = 101;

    private static readonly Vector2 Bench = new(200, 500);

    private static int Gold => PlayerInfoProxy.GetPlayerInfo()!.gold;

    [Fact]
    public void EnhancingGivesWhatThePreviewShowed()
    {
        var view = Enter<EnhanceView>(ApplicationFacade.MODULE_CARD_ENHANCE,
            new() { Id = NineStars, Level = 7, Experience = 40, InheritedHealth = 333, InheritedAttack = 77, IsFoil = true, FoilBonus = 13 },
            new() { Id = 160000, Level = 30 }, new() { Id = 91008 }, new() { Id = 1002 }, new() { Id = Defender, Level = 9, Experience = 17 });
        Drop(First);
        for (int i = 1; i <= 4; i++)
            Tap(First + i);
        var promised = view.BaseCard.GetData()!;
        int left = Gold - int.Parse(
            view.lb_costGold.Text, System.Globalization.NumberStyles.Number, System.Globalization.CultureInfo.InvariantCulture);

        Game.Tap("EnhanceButton");
        LeaveResult();

        var got = view.hero!;
        Assert.Equal((promised.level, promised.exp, promised.HP, promised.ATK, left), (got.level, got.exp, got.HP, got.ATK, Gold));
        Assert.Equal([First], StoredGids());
        Assert.Equal(5, view.picker.GetCurrentVoCount());
    }

    /// <summary>Both mediators hear the reply, in the order of the start-up.</summary>
    [Fact]
    public void TheScreenHasTheEnhancedCardBeforeItsResultOpens()
    {
        List<Type> order = [.. StartupTables.Mediators.Select(row => row.Type)];
        Assert.True(order.IndexOf(typeof(CardEnhanceMediator)) < order.IndexOf(typeof(CardMergeResultMediator)));
    }

    [Fact]
    public void AtTheHighestLevelNoMoreFeedersAreTakenUntilOneLeaves()
    {
        var view = Enter<EnhanceView>(
            ApplicationFacade.MODULE_CARD_ENHANCE, new() { Id = Defender, Level = 24 }, new() { Id = 1002 }, new() { Id = 1001 });
        Drop(First);
        Tap(First + 1);
        Answer("enhance.level.max", "OK");

        Tap(First + 2);
        Assert.Equal([First + 1], view.SacrificesList.GetDeckItemGidList());

        Tap(First + 1);
        Tap(First + 2);
        Assert.Equal([First + 2], view.SacrificesList.GetDeckItemGidList());
    }

    [Fact]
    public void OnlyMarkedCardsAreFedAndNoneIsOfferedTwice()
    {
        var view = Enter<EnhanceView>(
            ApplicationFacade.MODULE_CARD_ENHANCE, [.. Enumerable.Range(0, 60).Select(_ => new OwnedCard { Id = Defender })]);
        view.picker.SetCurrentPage(1);
        Game.Step(1);
        var tile = World.Root.GetAll<UICardPageItem>().First(tile => tile.GetData() != null && Game.CanTouch(tile.Object));
        Game.Carry(tile, Bench);
        Game.Step(0.1f);
        Game.Tap(World.Root.GetAll<UICardPageItem>().First(tile => tile.GetData() != null && Game.CanTouch(tile.Object)));
        Game.Step(1);

        var fed = view.SacrificesList.GetDeckItemGidList();
        Assert.Equal(fed, view.picker.itemsVo!.Where(item => item.isMarked).Select(item => item.data!.gid));
        Assert.DoesNotContain(view.hero!.gid, Offered());

        Game.Tap("EnhanceButton");
        LeaveResult();
        Assert.Empty(Offered().Intersect([view.hero.gid, .. fed]));

        List<int> Offered()
        {
            var gids = new List<int>();
            for (int page = 0; page < view.picker.dragPage.MaxPageNum; page++)
            {
                view.picker.dragPage.SetCurrentPage(page);
                Game.Step(1);
                gids.AddRange(World.Root.GetAll<UICardPageItem>().FindAll(tile => Game.CanTouch(tile.Object))
                    .Select(tile => tile.GetInnerData()?.gid ?? 0));
            }

            return gids;
        }
    }

    [Fact]
    public void ChosenCardsKeepTheirPicturesWhileTheListIsTurned()
    {
        // More kinds than the pool of small cards has room for.
        var kinds = Server.World.Book<CardBook>().All.DistinctBy(card => card.ImageId).Take(130);
        var view = Enter<EnhanceView>(
            ApplicationFacade.MODULE_CARD_ENHANCE, [new() { Id = NineStars }, .. kinds.Select(card => new OwnedCard { Id = card.Id })]);
        Drop(First);
        Game.Tap(World.Root.GetAll<UICardPageItem>().First(tile => tile.GetData() != null && Game.CanTouch(tile.Object)));
        Game.Step(1);
        for (int page = 0; page < view.picker.dragPage.MaxPageNum; page++)
        {
            view.picker.dragPage.SetCurrentPage(page);
            Game.Step(1);
        }

        Assert.Single(view.SacrificesList.GetDeckItemGidList());
        Assert.DoesNotContain(view.Object.GetAll<Picture>(), picture => picture.Texture is { IsDiscarded: true });
    }

    [Theory]
    [InlineData(1, 12, 1)]
    [InlineData(1, 12, 4)]
    [InlineData(1, 55, 1)]
    [InlineData(2, 12, 2)]
    [InlineData(3, 12, 3)]
    public void AChainGivesWhatThePreviewShowedAndARefusedOneLosesNothing(int form, int level, int copies)
    {
        int golden = 2 * copies - (level == 55 ? 1 : 0);
        var view = Enter<EnhanceView>(ApplicationFacade.MODULE_CARD_ENHANCE,
        [
            new() { Id = form == 1 ? NineStars : NineStars * 10000 + form - 2, Level = level, IsFoil = true, FoilBonus = 7 },
            .. Enumerable.Range(0, copies).Select(i => new OwnedCard { Id = NineStars, Level = i == 0 ? 55 : 3 }),
            new() { Id = 1003, Locked = true },
            .. Enumerable.Range(0, golden).Select(_ => new OwnedCard { Id = 1003 }),
            .. Enumerable.Range(0, 220).Select(_ => new OwnedCard { Id = Defender, Level = 25 }),
        ]);
        Game.Carry(Tile(First), Bench with { Y = 130 });
        for (int i = 1; i <= copies; i++)
            Tap(First + i);
        Game.Tap("Next");
        Game.Step(0.5f);
        var promised = view.BaseCard.GetData()!;
        int offered = MergeProxy.allCards.Count, spent = copies + golden + view.SacrificesList.dataCount, stored = StoredGids().Count;
        int left = Gold - int.Parse(
            view.lb_costGold.Text, System.Globalization.NumberStyles.Number, System.Globalization.CultureInfo.InvariantCulture);

        Server.Trouble.Fail("CardService.autoEvolve", 14009, times: 1);
        Game.Tap("EnhanceButton");
        Game.Tap("ConfirmList");
        Answer("error.14009", "OK");
        Assert.Equal(offered, MergeProxy.allCards.Count);

        Game.Tap("EnhanceButton");
        Game.Tap("ConfirmList");
        Game.Step(0.5f);
        Assert.DoesNotContain(DataStr.getString("enhance.level.max"), Game.Texts);
        LeaveResult();
        var result = (CardMergeResultView)MainContainer.GetViewByName(ApplicationFacade.MODULE_CARD_MERGE_RESULT)!;
        Assert.Equal(Utils.IntToString(level), result.originLevel.Text);

        var got = view.hero!;
        Assert.Equal((promised.id, promised.level, promised.HP, promised.ATK, left), (got.id, got.level, got.HP, got.ATK, Gold));
        Assert.Equal(stored - spent, StoredGids().Count);
        Assert.Equal(offered - spent - 1, view.picker.GetCurrentVoCount());
        Assert.False(view.isAutoEvolve);
    }

    [Fact]
    public void EvolvingGivesWhatThePreviewShowedAndKeepsTheFirstCardsFoil()
    {
        var view = Enter<CardEvolveView>(ApplicationFacade.MODULE_EVOLVE_EVOLVE,
            new() { Id = Defender, Level = 25, IsFoil = true, FoilBonus = 20, SpeedLevel = 2 }, new() { Id = Defender, Level = 11 });
        Drop(First);
        Drop(First + 1);
        var promised = (view.NewCardInfoAnim.lb_HP!.Text, view.NewCardInfoAnim.lb_ATK!.Text);
        int left = Gold - int.Parse(
            view.lb_costGold!.Text, System.Globalization.NumberStyles.Number, System.Globalization.CultureInfo.InvariantCulture);

        Game.Tap("EvolveButton");
        LeaveResult();

        var got = DeckProxy.cardMap[First];
        Assert.Equal(promised, (Utils.IntToString(got.HP), Utils.IntToString(got.ATK)));
        Assert.Equal((2, 20, 2, left), (got.evolveLevel, got.foilBonus, got.speedlv, Gold));
        Assert.Equal([First], StoredGids());
        Assert.Null(view.hero);
    }

    [Fact]
    public void TheGridIsBackOnItsPageWhenTheFirstCardHasLeft()
    {
        const int page = 2;
        var kinds = Server.World.Book<CardBook>().All.Where(card => card is { EvolveLevel: 1, NextId: > 0, Star: < 4 }).Take(40);
        var view = Enter<CardEvolveView>(
            ApplicationFacade.MODULE_EVOLVE_EVOLVE,
            [.. kinds.SelectMany(card => new OwnedCard[] { new() { Id = card.Id }, new() { Id = card.Id } })]);
        view.picker.SetCurrentPage(page);
        Game.Step(1);
        DropFirst();
        Assert.Equal(0, view.picker.GetCurPage());

        Game.Carry(view.Object.GetAll<StorageItem_Card>().First(slot => slot.data?.gid == view.hero!.gid), new Vector2(900, 400));
        Game.Step(1);
        Assert.Equal((null, page), (view.hero, view.picker.GetCurPage()));

        DropFirst();
        DropFirst();
        Game.Tap("EvolveButton");
        LeaveResult();
        Game.Step(1);
        Assert.Equal((null, page), (view.hero, view.picker.GetCurPage()));

        void DropFirst()
        {
            Game.Carry(World.Root.GetAll<UICardPageItem>().First(tile => tile.GetData() != null && Game.CanTouch(tile.Object)), Bench);
            Game.Step(0.7f);
        }
    }

    [Fact]
    public void WhoIsNotToBeWarnedAgainTodayIsNotAfterARestartEither()
    {
        const int fiveStars = 32;
        var view = Enter<CardEvolveView>(
            ApplicationFacade.MODULE_EVOLVE_EVOLVE, [.. Enumerable.Range(0, 4).Select(_ => new OwnedCard { Id = fiveStars })]);
        Choose(First, First + 1);
        view.ConfirmDialog!.toggle_dontShow.IsChecked = true;
        Game.Tap(view.ConfirmDialog.ContinueButton);
        LeaveResult();

        Restart();
        WaitForHome();
        Open(ApplicationFacade.MODULE_EVOLVE_EVOLVE);
        Game.Step(1);
        Choose(First + 2, First + 3);
        LeaveResult();

        void Choose(int first, int second)
        {
            Drop(first);
            Drop(second);
            Game.Tap("EvolveButton");
            Game.Step(1);
        }
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_CARD_ENHANCE, "foil.enhance.foilTips")]
    [InlineData(ApplicationFacade.MODULE_EVOLVE_EVOLVE, "foil.sell.foilTips")]
    [InlineData(ApplicationFacade.MODULE_EVOLVE_SELL_CARD, "foil.sell.foilTips")]
    [InlineData(ApplicationFacade.MODULE_CARD_DECOMPOSE, "foil.sell.foilTips")]
    [InlineData(ApplicationFacade.MODULE_EVOLVE_EVOLVE, "foil.sell.foilTips", 0, 3)]
    [InlineData(ApplicationFacade.MODULE_EVOLVE_EVOLVE, "foil.sell.foilTips", 0, 0, true)]
    public void CancelTakesTheValuableCardBack(string module, string question, int speedLevel = 1, int foilPoints = 0, bool isFoil = false)
    {
        var view = Enter<WorkshopView>(
            module, new() { Id = Defender }, new() { Id = Defender, SpeedLevel = speedLevel, CommonPoints = foilPoints, IsFoil = isFoil });
        Drop(First);
        Drop(First + 1);

        Answer(question, "Cancel");

        var tables = view.Object.GetAll<StorageTable>();
        Assert.DoesNotContain(First + 1, tables.SelectMany(table => table.GetDeckItemGidList()));
        Assert.Equal(view is not CardDecomposeView, tables.Exists(table => table.GetDeckItemGidList().Contains(First)));
        Assert.False(Tile(First + 1).IsMarked);
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_CARD_ENHANCE, First + 1)]
    [InlineData(ApplicationFacade.MODULE_EVOLVE_EVOLVE, First + 1)]
    [InlineData(ApplicationFacade.MODULE_EVOLVE_SELL_CARD, First + 1)]
    [InlineData(ApplicationFacade.MODULE_CARD_DECOMPOSE, First)]
    [InlineData(ApplicationFacade.MODULE_CARD_ENHANCE, First, true)]
    [InlineData(ApplicationFacade.MODULE_EVOLVE_EVOLVE, First, true)]
    [InlineData(ApplicationFacade.MODULE_CARD_EMBED, First, true)]
    public void ACardThatIsLockedInItsProfileIsGivenUpNoMore(string module, int locked, bool isUpgraded = false)
    {
        var view = Enter<WorkshopView>(module, new() { Id = Defender }, new() { Id = Defender });
        Drop(First);
        if (locked != First)
            Drop(First + 1);
        LockInProfile(Slot(locked)!);

        Assert.True(view.Object.Shown);
        Assert.Equal(isUpgraded, Slot(locked) != null);
        Assert.Equal(locked != First, Slot(First) != null && !isUpgraded);
        if (isUpgraded)
            Game.Carry(Slot(locked)!, new Vector2(900, 400));
        Game.Step(1);
        Assert.Equal((true, false), (Tile(locked).GetInnerData()!.IsLocked, Tile(locked).IsMarked));

        StorageItem_Card? Slot(int gid) => view.Object.GetAll<StorageItem_Card>().Find(slot => slot.data?.gid == gid);
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_CARD_ENHANCE, "EnhanceButton")]
    [InlineData(ApplicationFacade.MODULE_EVOLVE_EVOLVE, "EvolveButton")]
    [InlineData(ApplicationFacade.MODULE_EVOLVE_SELL_CARD, "SellButton")]
    public void OnlyCardsThatAnotherWindowHasLockedOrSoldLeaveTheTrayWithTheRefusal(string module, string button)
    {
        const int locked = First + 1, sold = First + 2;
        var view = Enter<WorkshopView>(module, new() { Id = Defender }, new() { Id = Defender }, new() { Id = Defender });
        Drop(First);
        Refuse(locked, (cards, card) => card.Locked = true, "error.14001");
        Assert.True(Tile(locked).GetInnerData()!.IsLocked);
        Refuse(sold, (cards, card) => cards.Remove(card), "error.10916");
        Assert.DoesNotContain(view.picker.itemsVo!, item => item.data!.gid == sold);

        void Refuse(int gid, Action<List<OwnedCard>, OwnedCard> change, string reason)
        {
            Drop(gid);
            ChangePlayer(player => change(player.Section<CardCollection>().Cards, player.Section<CardCollection>()[gid]));
            Game.Tap(button);
            Answer(reason, "OK");
            Game.WaitFor(() => view.Object.GetAll<StorageItem_Card>().FindAll(slot => slot.data != null) is [{ data.gid: First }]);
        }
    }

    [Fact]
    public void AChainStaysWhenItsCardsAreLoadedAgain()
    {
        var view = Enter<EnhanceView>(ApplicationFacade.MODULE_CARD_ENHANCE,
        [
            new() { Id = NineStars }, new() { Id = NineStars }, new() { Id = 1003 }, new() { Id = 1003 }, new() { Id = 1003 },
            .. Enumerable.Range(0, 220).Select(_ => new OwnedCard { Id = Defender, Level = 25 }),
        ]);
        Game.Carry(Tile(First), Bench with { Y = 130 });
        Tap(First + 1);
        Open(ApplicationFacade.MODULE_DECK_MANAGER);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(2);
        Assert.True(Tile(First + 1).IsMarked);

        Game.Tap("Next");
        Game.Step(0.5f);
        int locked = view.SacrificesList.GetDeckItemGidList()[0], feeders = view.SacrificesList.dataCount;
        ChangePlayer(player => player.Section<CardCollection>()[locked]!.Locked = true);
        Game.Tap("EnhanceButton");
        Game.Tap("ConfirmList");
        Answer("error.14001", "OK");
        Game.Step(1);

        Assert.True(view.isAutoEvolve);
        Assert.Equal(feeders, view.SacrificesList.dataCount);
        Assert.DoesNotContain(locked, view.SacrificesList.GetDeckItemGidList());
        Game.Tap("EnhanceButton");
        Game.Tap("ConfirmList");
        LeaveResult();
        Assert.False(view.isAutoEvolve);
    }

    [Fact]
    public void AChainChoosesNoCardThatASavedPartyHasAPlaceFor()
    {
        const int golden = First + 2, feeder = First + 6;
        var view = Enter<EnhanceView>(
            player => player.Section<PartyBook>().Profiles = [new PartyProfile { Deck = [Party.NoCard, golden, feeder] }],
            ApplicationFacade.MODULE_CARD_ENHANCE,
            [
                new() { Id = NineStars }, new() { Id = NineStars },
                .. Enumerable.Range(0, 4).Select(_ => new OwnedCard { Id = 1003 }),
                .. Enumerable.Range(0, 220).Select(_ => new OwnedCard { Id = Defender, Level = 25 }),
            ]);
        Game.Carry(Tile(First), Bench with { Y = 130 });
        Tap(First + 1);
        Game.Tap("Next");
        Game.Step(0.5f);
        var feeders = view.SacrificesList.GetDeckItemGidList();
        Assert.Contains(feeder + 1, feeders);
        Assert.DoesNotContain(feeder, feeders);

        Game.Tap("EnhanceButton");
        Game.Tap("ConfirmList");
        LeaveResult();
        Assert.Equal(Json.Write(new[] { golden + 1, golden + 2, golden + 3 }), Assert.Single(Sent("CardService.autoEvolve"))["bonuses"]);
    }

    [Fact]
    public void ACopyThatIsLockedInItsProfileLeavesTheChain()
    {
        var chain =
            Enter<EnhanceView>(ApplicationFacade.MODULE_CARD_ENHANCE, new() { Id = NineStars }, new() { Id = NineStars }, new() { Id = NineStars })
            .enhanceViewController.autoEnhanceView;
        Game.Carry(Tile(First), Bench with { Y = 130 });
        Tap(First + 1);
        Tap(First + 2);

        LockInProfile(chain.storageLeader.GetSlot(0)!, isRare: true);

        Assert.Equal([First + 2], chain.storageLeader.GetDeckItemGidList());
        Assert.False(Tile(First + 1).IsMarked);
    }

    [Fact]
    public void AValuableCopyJoinsTheChainOnlyAfterAQuestion()
    {
        var chain = Enter<EnhanceView>(
            ApplicationFacade.MODULE_CARD_ENHANCE, new() { Id = NineStars }, new() { Id = NineStars, IsFoil = true, FoilBonus = 9 })
            .enhanceViewController.autoEnhanceView;
        Game.Carry(Tile(First), Bench with { Y = 130 });
        Tap(First + 1);
        Answer("foil.sell.foilTips", "Cancel");
        Assert.Equal((0, false, false), (chain.storageLeader.dataCount, chain.confirmBtn.isEnabled, Tile(First + 1).IsMarked));

        Tap(First + 1);
        Answer("foil.sell.foilTips", "OK");
        Assert.Equal([First + 1], chain.storageLeader.GetDeckItemGidList());
    }

    [Fact]
    public void TheBackKeyPutsACopyBackThatWasOnItsWayIntoTheChain()
    {
        var view = Enter<EnhanceView>(ApplicationFacade.MODULE_CARD_ENHANCE, new() { Id = NineStars }, new() { Id = NineStars });
        var chain = view.enhanceViewController.autoEnhanceView;
        Game.Carry(Tile(First), Bench with { Y = 130 });
        view.picker.sortSelector!.Toggle(true);
        var place = Tile(First + 1).Get<TouchBox>()!.ScreenBox.Center;
        foreach (int way in new[] { 0, 40, 80 })
        {
            Pointer.Feed(place - new Vector2(way, 0), true);
            Game.Step();
        }

        Game.Key(Key.Escape);
        Game.Step();

        Assert.True(view.Object.Shown);
        Assert.Equal(0, chain.storageLeader.dataCount);
    }

    [Fact]
    public void TheTableTakesNinetyNineCardsAndPaysWhatItShowed()
    {
        var view = Enter<SellCardView>(
            ApplicationFacade.MODULE_EVOLVE_SELL_CARD,
            [.. Enumerable.Range(0, 100).Select(i => new OwnedCard { Id = Defender, Level = 1 + i % 20 })]);
        foreach (var card in DeckProxy.cardMap.Values.Where(card => card.gid >= First))
            view.storage.SetStorageContent(card);
        int expected = Gold + int.Parse(
            view.lb_cost.Text, System.Globalization.NumberStyles.Number, System.Globalization.CultureInfo.InvariantCulture);

        Game.Tap("SellButton");
        Answer("upgrade.Sell.succeed", "OK");

        Assert.Equal((expected, 1, "-"), (Gold, StoredGids().Count, view.lb_cost.Text));
    }

    [Fact]
    public void FoilPointsCountOnlyOnceTheServerHasTakenThem()
    {
        var view = Enter<CardFoilView>(ApplicationFacade.MODULE_CARD_FOIL, new OwnedCard { Id = Defender });
        Drop(First);
        Game.Drag("CommonBar", new Vector2(200, 0));
        Assert.Equal(10, view.foilProgress.Count);

        Server.Trouble.Fail("FoilService.foil", 14004, times: 1);
        Game.Tap("FoilButton");
        Answer("error.14004", "OK");
        Assert.Equal(0, view.hero!.commonProgress);

        Game.Tap("FoilButton");
        Game.WaitFor(() => view.hero.commonProgress == 10);
        Game.Step(0.5f);
        Game.Drag("CommonBar", new Vector2(-200, 0));
        Assert.Equal(
            ("Progress 10/15", "0", false),
            (view.foilProgress.progressLabel.Text, view.foilProgress.remainLabel.Text, view.EvolveTrigger.isEnabled));
    }

    [Fact]
    public void DoubleItemsStayInUseFromStepToStepWhileThereAreAny()
    {
        var view = Enter<CardFoilView>(
            player => player.Give(Goods.Item(10213, 9), Goods.Item(10223, 9), Goods.Item(10233, 9), Goods.Item(DoubleItem, 3)),
            ApplicationFacade.MODULE_CARD_FOIL,
            new OwnedCard { Id = NineStars * 10000 + 2, IsFoil = true, FoilBonus = 8 });
        Drop(First);
        Game.Tap("DoubleItem");

        foreach ((int chosen, bool isLeft) in new[] { (2, true), (4, false) })
        {
            int points = view.hero!.rareProgress;
            view.foilProgressRare.slider.Value = (points + chosen + 0.5f) / view.hero.foilLimit[1];
            Assert.Equal((chosen, chosen / 2), (view.foilProgressRare.Count, view.foilProgressRare.DoubleCount));
            Game.Tap("FoilButton");
            Game.WaitFor(() => view.hero.rareProgress == points + chosen);
            Game.Step(0.5f);
            Assert.Equal((isLeft, isLeft), (view.checkDoubleItem.IsChecked, view.doubleHighlight.Shown));
        }
    }

    [Fact]
    public void MaterialsBoughtOnTheWayAddToThoseThatAreChosen()
    {
        var view = Enter<CardFoilView>(ApplicationFacade.MODULE_CARD_FOIL, new OwnedCard { Id = Defender });
        Drop(First);
        Game.Drag("CommonBar", new Vector2(200, 0));

        ReceiveOnTheWay(Goods.Item(10211, 2));
        Assert.Equal((10, "2"), (view.foilProgress.Count, view.foilProgress.remainLabel.Text));
        Assert.True(view.EvolveTrigger.isEnabled);
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_CARD_EMBED, "EmbedButton")]
    [InlineData(ApplicationFacade.MODULE_CARD_ENHANCE, "EnhanceButton")]
    [InlineData(ApplicationFacade.MODULE_EVOLVE_EVOLVE, "EvolveButton")]
    public void WhatComesInOnAVisitToTheBackpackCountsAtOnce(string module, string button)
    {
        Enter<WorkshopView>(
            player =>
            {
                player.Section<Purse>().Amounts[PlayerValue.Gold] = 0;
                player.Give(Goods.Item(Chest, 50));
            },
            module,
            new() { Id = Defender }, new() { Id = Defender });
        Drop(First);
        if (module != ApplicationFacade.MODULE_CARD_EMBED)
            Drop(First + 1);
        Assert.False(Game.Get<PictureButton>(button).isEnabled);

        Open(ApplicationFacade.MODULE_OPEN_PRIVATE_INVENTORY);
        Game.Step(1);
        Model<ItemProxy>()!.SellItem(Chest, 50);
        Game.Step(1);
        Model<ItemProxy>()!.BuyItems(SpeedStone, 3, ShopIndex.Items, ApplicationFacade.ITEM_LIST_UPDATED);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.True(Game.Get<PictureButton>(button).isEnabled);
    }

    [Fact]
    public void AfterAFusionPlusLeadsToTheMostThatTheStockStillMakes()
    {
        const int stone = 10061;
        var view = Enter<CardEmbedView>(player => player.Give(Goods.Item(stone, 29)), ApplicationFacade.MODULE_CARD_EMBED);
        Game.Tap("FuseButton");
        Game.Step(1);
        for (int fused = 1; fused < 5; fused++)
            Game.Tap("Plus");
        Game.Tap("FuseButton");
        Game.WaitFor(() => view.fuseResultView.Object.Shown);
        Game.Step(1);
        Game.Tap("OK");
        Game.Step(0.5f);
        Assert.Equal(("5", false), (view.labelFuseNum.Text, view.buttonFuse.isEnabled));

        Game.Tap("Plus");
        Assert.Equal(("2", true), (view.labelFuseNum.Text, view.buttonFuse.isEnabled));
        Assert.False(view.buttonPlus.Get<PictureButton>()!.isEnabled);
    }

    [Fact]
    public void StonesSoldInTheBackpackAreGoneFromTheDecomposersCount()
    {
        const int summonStone = 4;
        var view = Enter<CardDecomposeView>(player => player.Give(Goods.Item(summonStone, 3)), ApplicationFacade.MODULE_CARD_DECOMPOSE);
        Assert.Equal("3", view.labelItemCount.Text);
        Open(ApplicationFacade.MODULE_OPEN_PRIVATE_INVENTORY);
        Game.Step(1);
        Model<ItemProxy>()!.SellItem(summonStone, 1);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Equal("2", view.labelItemCount.Text);
    }

    [Fact]
    public void TheFoilLessonPresentsTheMaterialsAndPaysABell()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player => player.Section<Profile>().Tutorial &= ~(1 << 29));
        Restart();
        WaitForHome();
        int bells = Model<ItemProxy>()!.GetItemCount(24);

        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_CARD_FOIL);
        TapUntil(() => World.FindComponent<CardFoilFTEDialog>() != null);
        Game.Step(1);
        Game.Tap("CloseLesson");
        TapUntil(() => Model<ItemProxy>()!.GetItemCount(24) == bells + 1);

        void TapUntil(Func<bool> isThere) => Game.WaitFor(() =>
        {
            Game.Step(1);
            if (!isThere())
                Game.Tap(new Vector2(640, 690));
            return isThere();
        });
    }

    [Fact]
    public void TheRecastLessonPresentsItsMaterialsOnce()
    {
        var view = Enter<CardFoilView>(
            player => player.Section<Profile>().LaterTutorial = "111111111",
            ApplicationFacade.MODULE_CARD_FOIL,
            new OwnedCard { Id = NineStars * 10000 + 2, IsFoil = true, FoilBonus = 8 });
        Drop(First);
        Game.WaitFor(DataStr.getString("foil.fte.ascendSoul"));
        Game.Step(1);
        Game.Tap("CloseLesson");
        Open(ApplicationFacade.MODULE_CARD_FOIL);
        Game.Step(1);
        Drop(First);

        Assert.NotNull(view.hero);
        Assert.False(view.foilFTEDialog.Object.Shown);
        Assert.Single(Sent("UserService.completeFTE"));
    }

    [Fact]
    public void AProfileLeadsToEnhancing()
    {
        var view = Enter<EnhanceView>(ApplicationFacade.MODULE_CARD_ENHANCE, new OwnedCard { Id = Defender });
        Tap(First);
        Assert.False(view.Object.Shown);

        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MENU_OPTION_MERGE_WITH_HERO);

        Game.WaitFor(() => view.Object.Shown);
        Assert.Null(view.hero);
    }

    /// <summary>The party's screen marks all copies of a hero, for it takes only one of them.</summary>
    [Theory]
    [InlineData(ApplicationFacade.MODULE_CARD_ENHANCE)]
    [InlineData(ApplicationFacade.MODULE_EVOLVE_SELL_CARD)]
    public void BackFromThePartyOnlyTheCardsInUseAreMarked(string module)
    {
        Enter<WorkshopView>(module, new() { Id = Defender }, new() { Id = Defender });
        Open(ApplicationFacade.MODULE_DECK_MANAGER);
        Game.Step(1);
        ChangePlayer(player => player.Section<PartyBook>().Kept["camp"] = [First]);
        Game.Key(Key.Escape);
        Game.Step(2);

        Assert.Equal((true, false), (Tile(First).GetInnerData()!.IsParted, Tile(First + 1).GetInnerData()!.IsParted));
    }

    [Fact]
    public void ADecomposedCardBringsWhatWasShownAndUsesATime()
    {
        var view = Enter<CardDecomposeView>(ApplicationFacade.MODULE_CARD_DECOMPOSE, new OwnedCard { Id = NineStars });
        Drop(First);
        Game.Tap("DecomposeButton");
        Answer("decomposition.sacrifice.warning", "OK");
        OpenGift();
        Game.WaitFor(DataStr.getString("gift.tap.close"));
        Assert.Equal("0", view.labelItemCount.Text);
        Game.Tap("GiftChest");

        Game.WaitFor(() => view.labelItemCount.Text is "2" or "3" or "4");
        Assert.Contains("Left today: 2", Game.Texts);
        Assert.Empty(StoredGids());
    }

    [Fact]
    public void ExtractedCopiesLieAmongTheOtherCards()
    {
        var view = Enter<CardDecomposeView>(ApplicationFacade.MODULE_CARD_DECOMPOSE, new OwnedCard { Id = Defender * 10000 });
        Drop(First);
        Game.Tap("ExtractButton");
        Game.Tap("ExtractButton");
        Answer("decomposition.extract.warning", "OK");
        Game.WaitFor(() => view.picker.itemsVo!.Count(item => item.data!.id == Defender) == 2);
    }

    /// <summary>The vault, which lists what it has, may be visited after the chest.</summary>
    [Fact]
    public void ACardFromAChestThatWasOpenedOnTheWayIsOnOffer()
    {
        const int fine = 1003;
        var view = Enter<SellCardView>(player => player.Give(Goods.Item(fine)), ApplicationFacade.MODULE_EVOLVE_SELL_CARD);
        int offered = view.picker.GetCurrentVoCount();
        Open(ApplicationFacade.MODULE_OPEN_PRIVATE_INVENTORY);
        Game.Step(1);
        Model<ItemProxy>()!.UseInventoryItem(fine, 1);
        Game.WaitFor("The chest is open");
        Game.Step(1);
        Game.Tap("ChestOk");
        Game.Step(1);
        Open(ApplicationFacade.MODULE_OPEN_GLOBAL_INVENTORY);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.WaitFor(() => view.picker.GetCurrentVoCount() == offered + 1);
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_CARD_ENHANCE)]
    [InlineData(ApplicationFacade.MODULE_EVOLVE_SELL_CARD)]
    public void ACardInUseIsRefusedWithAWordWhenDraggedAndSilentlyWhenTapped(string module)
    {
        const int current = First + 1, saved = First + 2, camp = First + 3, locked = First + 4;
        Enter<WorkshopView>(module, [.. Enumerable.Range(First, 5).Select(gid => new OwnedCard { Id = Defender, Locked = gid == locked })]);
        ChangePlayer(player =>
        {
            var book = player.Section<PartyBook>();
            book.Deck![1] = current;
            book.Profiles = [new PartyProfile { Deck = [saved] }];
            book.Kept["camp"] = [camp];
        });
        Open(module);
        Game.Step(1);
        Drop(First);

        foreach (int gid in new[] { current, saved, camp, locked })
        {
            string reason = gid == locked ? "card.status.wasLocked" : "card.status.inParty";
            Drop(gid);
            Answer(reason, "OK");
            Tap(gid);
            Assert.DoesNotContain(DataStr.getString(reason), Game.Texts);
            Assert.False(Tile(gid).IsMarked);
        }
    }

    private static UICardPageItem Tile(int gid) => World.Root.GetAll<UICardPageItem>().First(tile => tile.GetInnerData()?.gid == gid);

    private T Enter<T>(string module, params OwnedCard[] cards) where T : WorkshopView => Enter<T>(_ => { }, module, cards);

    private T Enter<T>(Action<LocalServer.Players.Player> change, string module, params OwnedCard[] cards) where T : WorkshopView
    {
        GoHome();
        ChangePlayer(player =>
        {
            player.Give(Goods.Of(PlayerValue.Level, 14), Goods.Gold(1_000_000), Goods.Item(10211, 10));
            Parties.Arrange(player);
            var collection = player.Section<CardCollection>();
            collection.NextGid = First;
            foreach (var card in cards)
            {
                card.Gid = collection.NextGid++;
                collection.Cards.Add(card);
            }

            change(player);
        });
        Restart();
        WaitForHome();
        Open(module);
        Game.Step(1);
        return World.FindComponent<T>()!;
    }

    private void Drop(int gid)
    {
        Game.Carry(Tile(gid), Bench);
        Game.Step(0.7f);
    }

    private void Tap(int gid)
    {
        Game.Step(0.5f);
        Game.Tap(Tile(gid));
        Game.Step(0.5f);
    }

    /// <summary>A slot's tap opens the profile, which offers the lock. For a rare card it asks first.</summary>
    private void LockInProfile(StorageItem slot, bool isRare = false)
    {
        Game.Tap(slot);
        Game.Step(1);
        Open(ApplicationFacade.MENU_OPTION_CARD_BROWSER_LOCK);
        if (isRare)
            Game.Tap("OK");
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);
    }

    private void Answer(string question, string button)
    {
        Game.WaitFor(DataStr.getString(question));
        Game.Step(0.5f);
        Game.Tap(button);
        Game.Step(0.7f);
    }

    /// <summary>Taps the animation away, then the result.</summary>
    private void LeaveResult()
    {
        Game.WaitFor(() => World.FindComponent<UpgradeCardAnimView>() != null);
        for (int i = 0; i < 2; i++)
        {
            Game.Step(0.5f);
            Game.Tap(new Vector2(100, 60));
        }

        Game.Step(0.5f);
    }

    private List<int> StoredGids()
    {
        var gids = new List<int>();
        ChangePlayer(player => gids.AddRange(player.Section<CardCollection>().Cards.Select(card => card.Gid).Where(gid => gid >= First)));
        return gids;
    }
}
