using System.Numerics;
using LocalServer.Players;

namespace Game.Tests.Decks;

/// <summary>Cards between the editor's grid and its squad.</summary>
public sealed class DeckEditorTests : DeckScreenTest
{
    private static readonly Vector2 ToGrid = new(450, 0);

    private static List<StorageItem> Squad => Editor.storage.slotList;

    private static int[] InOrder => [.. Editor.cardPage.curItemsVo!.Select(item => item.data!.gid)];

    private static int[] Offered => [.. InOrder.Order()];

    [Fact]
    public void CardsAreReplacedSwappedTakenOutAndSaved()
    {
        Edit(StartingState.Settled);
        int[] start = Slots;
        var spare = Tile(card => !card.IsParted);
        int newcomer = spare.GetInnerData()!.gid;

        Drag(spare, Squad[1]);
        Assert.Contains(start[1], Offered);
        Assert.DoesNotContain(newcomer, Offered);
        Drag(Squad[0], Squad[3]);
        Drag(Squad[2], ToGrid);
        Assert.Contains(start[2], Offered);
        Menu("normal");
        Assert.Equal(Slots[0], Manager.deckTable.GetSlots()[0].data!.gid);
        Menu("back.normal");

        Assert.Equal([start[3], newcomer, -1, start[0]], Stored().Gids[..4]);
    }

    [Fact]
    public void TheBackKeyPutsADraggedCardBack()
    {
        Edit(StartingState.Settled);
        int[] start = Slots;
        var place = PlaceOf(Squad[1]);
        Hold(place);
        Hold(place + ToGrid / 2);
        Hold(place + ToGrid);

        Game.Key(Key.Escape);
        Hold(place + ToGrid);
        Pointer.Feed(place + ToGrid, false);
        Game.Step(2);

        Assert.Equal(ApplicationFacade.MODULE_DECK_MANAGER, TopModule);
        Assert.Equal(start, Slots);
    }

    [Fact]
    public void AnEmptiedSquadsCardsReturnAtOnce()
    {
        Edit(StartingState.Settled);
        int[] start = Slots;
        int[] offered = Offered;
        Menu("clean");

        Assert.Equal(offered.Concat(start[..4]).Order(), Offered);
        Assert.All(start[..4], gid => Assert.False(Tile(card => card.gid == gid).GetInnerData()!.IsParted));
        Drag(Tile(card => card.gid == start[2]), Squad[0]);
        Assert.Equal([start[2], -1, -1, -1, .. start[4..]], Slots);

        Menu("clean");
        int[] shown = InOrder;
        Tap("Squad1");
        Assert.Equal(InOrder, shown);
    }

    [Fact]
    public void AHeroStandsOnlyOnceButMayTakeTheirOwnPlace()
    {
        Edit(StartingState.Rich);
        int[] start = Slots;
        var twin = Tile(card => card.IsParted);
        var card = twin.GetInnerData()!;
        int place = DeckProxy.cardSlots.FindIndex(member => member!.baseId == card.baseId);
        Tap($"Squad{place / 4 + 1}");

        Drag(twin, Squad[(place + 1) % 4]);
        Game.WaitFor(DataStr.getString("deck.editTip.duplicated"));
        Tap("OK");
        Drag(Tile(other => !other.IsParted), Editor.squadTabs[1]);
        Game.WaitFor(DataStr.getString("deck.editTip.full"));
        Tap("OK");
        Assert.Equal(start, Slots);

        Drag(Tile(other => other == card), Squad[place % 4]);
        Assert.Equal(card.gid, Slots[place]);
    }

    [Fact]
    public void TheFinderNarrowsTheGridToAComboAndMakesWayForTheSideBar()
    {
        Edit(StartingState.Settled);
        var combo = Editor.storage.GetSquadCombos()[0];
        Drag(Squad.Find(slot => slot.data == combo.deckItems[^1])!, ToGrid);
        Menu("sort");
        Menu("sort");
        Game.Tap(World.Root.GetAll<ComboEditorView>().Single().Object.GetAll<ComboItemView>().Single(icon => icon.data?.skill == combo.skill));
        Game.Step(1);
        Assert.Equal(combo.cards.Order(), Offered);

        var beside = Editor.cardPage.PingFirstItem()!.Get<TouchBox>()!.ScreenBox.Center;
        Pointer.Feed(beside, true);
        Game.Step();
        Assert.NotEqual(ApplicationFacade.MODULE_NEW_DECK_EDITOR, TopModule);
        Pointer.Feed(beside, false);
        Game.Step();
        Assert.Equal(ApplicationFacade.MODULE_NEW_DECK_EDITOR, TopModule);
        Menu("sort");
        Menu("sort");
        Menu("normal");
        Assert.Equal(ApplicationFacade.MODULE_DECK_MANAGER, TopModule);
    }

    [Theory]
    [InlineData(DeckEditMode.Normal, "clean inventory normal sort")]
    [InlineData(DeckEditMode.DuelFight, "clean normal sort")]
    [InlineData(DeckEditMode.RandomArena, "3v3.save clean sort")]
    [InlineData(DeckEditMode.Arena3v3, "3v3.back 3v3.save clean sort")]
    public void EachModeHasItsButtonsAndMayLockSquads(DeckEditMode mode, string tags)
    {
        GoHome();
        Model<DeckProxy>()!.LoadOpenParty([], new DeckItemVO?[DeckProxy.nTeamSize]);
        Send(ApplicationFacade.MODULE_NEW_DECK_EDITOR, new DeckEditVO { editMode = mode, editor = 1, locked = [true, false, true] });
        Game.Step(1);

        Assert.Equal(
            tags.Split(' '), MainContainer.instance!.toolBarPanel!.Tools.Where(tool => tool.Object.Shown).Select(tool => tool.data!.tag).Order());
        Game.Tap(Editor.squadTabs[0].Get<TouchBox>()!.ScreenBox.Center);
        Assert.Equal(1, Editor.editor.GetSquadIndex());
    }

    [Fact]
    public void AfterTheVaultThePartyIsFetchedAgain()
    {
        Edit(StartingState.Settled);
        Menu("inventory");
        Assert.Single(Sent("CardService.setDeck"));
        Game.WaitFor(() => TopModule == ApplicationFacade.MODULE_GLOBAL_INVENTORY);
        Game.Step(2);
        Menu("back");
        Assert.Equal((ApplicationFacade.MODULE_DECK_MANAGER, 2), (TopModule, Sent("CardService.getCards").Count));
    }

    [Fact]
    public void WhenItCannotBeFetchedAfterTheVaultTheScreenBeneathComesBack()
    {
        Edit(StartingState.Settled);
        Menu("inventory");
        Game.WaitFor(() => TopModule == ApplicationFacade.MODULE_GLOBAL_INVENTORY);
        Game.Step(2);
        Server.Trouble.Fail("CardService.getCards", 10354);
        Menu("back");

        Assert.True(World.FindComponent<HomePanelView>() is { Object.Shown: true });
    }

    [Fact]
    public void FromTheVaultTheWayLeadsThroughThePartyBackToTheFight()
    {
        GoHome();
        Send(ApplicationFacade.GET_BOSS_LIST);
        Game.WaitFor(() => World.FindComponent<BossListItemView>() is { Object.Shown: true });
        Game.Step(1);
        Game.Tap(World.Root.GetAll<BossListItemView>()[0].btn_battle);
        Game.WaitFor(() => TopModule == ApplicationFacade.MODULE_VERSUS_ANIM);
        Game.Step(3);
        Menu("versus.party");
        Menu("edit");
        Menu("inventory");
        Game.Step(2);
        Assert.Equal(ApplicationFacade.MODULE_GLOBAL_INVENTORY, TopModule);

        Menu("back");
        Game.Step(2);
        Assert.Equal(ApplicationFacade.MODULE_DECK_MANAGER, TopModule);
        Menu("back.normal");
        Game.Step(3);
        Assert.Equal((ApplicationFacade.MODULE_VERSUS_ANIM, 3), (TopModule, Model<ModuleStackProxy>()!.StackModuleCount()));
    }

    [Fact]
    public void AVaultThatLiesUnderAnotherScreenLeadsBackToo()
    {
        Edit(StartingState.Settled);
        Menu("inventory");
        Send(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.WHEEL_WAR);
        while (Model<ModuleStackProxy>()!.moduleStack.Any(module => module is NewDeckEditPanelMediator))
            Send(ApplicationFacade.POP_MODULE_STACK);
        Game.Step(2);

        Assert.Equal((ApplicationFacade.MODULE_DECK_MANAGER, 2), (TopModule, Sent("CardService.getCards").Count));
    }

    [Fact]
    public void WhatIsOpenedDuringTheSlideOutStaysOpen()
    {
        Edit(StartingState.Settled);
        Game.Tap(MainContainer.instance!.toolBarPanel!.FindToolBarItemByTag("normal")!.button);
        Send(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.WHEEL_WAR);
        Game.Step(2);
        Assert.Equal((ApplicationFacade.MODULE_FEATURE_HELP, 3), (TopModule, Model<ModuleStackProxy>()!.StackModuleCount()));

        Game.Key(Key.Escape);
        Game.Step(2);
        Menu("edit");
        Assert.Equal(ApplicationFacade.MODULE_NEW_DECK_EDITOR, TopModule);
    }

    [Fact]
    public void AScriptOpensTheEditorOnCardsOfItsChoice()
    {
        GoHome();
        LuaUtils.ShowEditMedia([17, 24, 42], [2, -1, 0, -1]);
        Game.Step(1);

        Assert.Equal([42, null, 17, null], Squad.Select(slot => (slot.data as DeckItemVO)?.id));
        Assert.Equal([1], Offered);
    }

    [Fact]
    public void TheClassicEditorPutsACardIntoTheFirstFreeSlot()
    {
        NewDeckEditPanelMediator.useOldDeckEdit = true;
        Edit(StartingState.Settled);
        var classic = (DeckEditPanelView)MainContainer.GetViewByName(ApplicationFacade.MODULE_DECK_EDITOR)!;
        Drag(classic.storage.slotList[1], new Vector2(0, -300));
        Assert.Equal(-1, Slots[1]);

        var first = classic.picker.grid.elements[0].Get<CardListItem>()!;
        int chosen = first.data!.gid;
        Drag(first, new Vector2(0, 200));
        Assert.Equal(chosen, Slots[1]);
    }

    private void Edit(StartingState player)
    {
        GoHome(player);
        OpenParty();
        Menu("edit");
    }
}
