using System.Numerics;
using LocalServer.Inventory;
using LocalServer.Inventory.Equipment;
using LocalServer.Players;
using Tour.Inventory;

namespace Game.Tests.Inventory.Equipment;

public sealed class EquipmentScreenTests : ClientTest
{
    private const int RangersHat = 9;

    [Fact]
    public void WhatIsDraggedOnAndOffIsSavedOnTheWayHome()
    {
        var view = Enter();
        // Saving without leaving, as a way out that leads nowhere does, replaces the stored list.
        EquipmentProxy.Instance.RequestFitEquipments(ApplicationFacade.NOTIFICATION_FTE_EQUIPMENT_CLOSE_PREVIEW);
        Game.Step(1);

        EquipmentStops.Carry(Game, 1, view.fitTableDetector);
        EquipmentStops.Carry(Game, RangersHat, view.fitTableDetector);
        EquipmentStops.Carry(Game, 6, view.pages.panel.Object.Find("Ground")!.Get<TouchBox>()!);
        Assert.Equal([1, null, 7, 8], view.fitTable.slotList.Select(slot => slot.data?.gid));
        Assert.Equal(("+24", "+27"), (view.previewRestriction.lb_number!.Text, view.previewResistance.lb_number!.Text));
        Game.Key(Key.Escape);
        WaitForHome();

        Assert.Equal("1,7,8,", Sent("EquipmentService.upPartyEquip")[^1]["gid"]);
        ChangePlayer(player => Assert.Equal([1, 7, 8], Outfit.Worn(player).Select(piece => piece.Gid)));
    }

    [Fact]
    public void WhatIsWornIsKeptWhenTheGameIsClosed()
    {
        var view = Enter();
        EquipmentStops.Carry(Game, 1, view.fitTableDetector);
        World.Quit();
        Web.Settle(TimeSpan.FromSeconds(1));
        ChangePlayer(player => Assert.Contains(1, Outfit.Worn(player).Select(piece => piece.Gid)));
    }

    [Fact]
    public void WhatIsWornIsKeptWhenTheGemShopLeadsHome()
    {
        var view = Enter();
        EquipmentStops.Carry(Game, 1, view.fitTableDetector);
        Game.Tap("btnBuyMore");
        Game.WaitFor(() => World.FindComponent<PaymentPanelView>() != null);
        Game.Step(1);
        World.FindComponent<BillBoardView>()!.HideView();
        Game.WaitFor(() => Model<ModuleStackProxy>()!.StackModuleCount() == 1);
        Game.Step(1);
        ChangePlayer(player => Assert.Contains(1, Outfit.Worn(player).Select(piece => piece.Gid)));
    }

    /// <summary>Else every way out would try to save it again.</summary>
    [Fact]
    public void AfterTheRefusalOfAPieceThatAnotherWindowHasResolvedTheScreenCanBeLeft()
    {
        var view = Enter();
        EquipmentStops.Carry(Game, 1, view.fitTableDetector);
        ChangePlayer(player => player.Section<Armoury>().Pieces.RemoveAll(piece => piece.Gid == 1));
        Game.Key(Key.Escape);
        Game.WaitFor(DataStr.getString("error.10916"));
        Game.Step(0.5f);
        Game.Tap("OK");
        Game.WaitFor(() => view.fitTable.slotList.TrueForAll(slot => slot.data?.gid != 1));
        Game.Step(0.5f);
        Game.Key(Key.Escape);
        WaitForHome();
    }

    /// <summary>The disk may be full.</summary>
    [Fact]
    public void WhatIsNeverStoredHoldsThePlayerOnce()
    {
        var view = Enter();
        EquipmentStops.Carry(Game, 1, view.fitTableDetector);
        Server.Trouble.Fail("EquipmentService.upPartyEquip", ServerErrorCode.NOT_STORED);
        Leave();
        Assert.Equal(ApplicationFacade.MODULE_EQUIPMENT, Model<ModuleStackProxy>()!.PeekModule());
        Leave();
        Game.WaitFor(() => Model<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_HOME);
        Assert.Equal(2, Sent("EquipmentService.upPartyEquip").Count);

        void Leave()
        {
            Game.Key(Key.Escape);
            Game.WaitFor(DataStr.getString("error.10904"));
            Game.Step(1);
            Game.Tap("OK");
            Game.Step(1);
        }
    }

    [Fact]
    public void EachRequestLeadsWhereItsOwnCallerWanted()
    {
        GoHome(StartingState.Rich);
        EquipmentProxy.Instance.RequestPlayersEquipments(ApplicationFacade.MODULE_EQUIPMENT_UPGRADE_REPLY);
        EquipmentProxy.Instance.RequestPlayersEquipments(ApplicationFacade.NOTIFICATION_ENTER_EQUIPMENT_RESOLVE_REPLY);
        Game.Step(2);

        Assert.Equal(
            [ApplicationFacade.MODULE_ENTER_EQUIPMENT_RESOLVE, ApplicationFacade.MODULE_EQUIPMENT_UPGRADE],
            Model<ModuleStackProxy>()!.moduleStack.Take(2).Select(module => module.GetModuleName()));
    }

    [Fact]
    public void ALevelIsFilledInTwoStepsAndTheEquipmentScreenShowsIt()
    {
        var fitting = Enter();
        Send(ApplicationFacade.MODULE_EQUIPMENT_UPGRADE_FROM_FIT);
        Game.WaitFor("Upgrade equipment");
        var view = World.Root.GetAll<EquipmentUpgradeView>()[0];
        EquipmentStops.Carry(Game, 6, view.fitTableDetector);
        Assert.False(view.upgradeBtn.isEnabled);

        Fill(view.commonProgress);
        Assert.False(view.upgradeResultDialog.Object.Active);
        Assert.False(view.upgradeBtn.isEnabled);
        Fill(view.rareProgress);
        Assert.Equal(("Lv 4", "Lv 5"), (view.upgradeResultDialog.labelCurrentLevel.Text, view.upgradeResultDialog.labelNextLevel.Text));
        Game.Tap("OK");
        Game.Key(Key.Escape);

        Game.WaitFor(() => fitting.fitTable.slotList[1].data is global::Game.Inventory.Equipment.EquipmentData { level: 5 });

        void Fill(ProgressItem bar)
        {
            Game.Drag(bar.sliProgress, new Vector2(200, 0));
            Game.Tap("Raise");
            Game.Step(1);
        }
    }

    [Fact]
    public void MaterialBoughtOnTheWayAddsToThatWhichIsChosen()
    {
        Enter();
        Send(ApplicationFacade.MODULE_EQUIPMENT_UPGRADE_FROM_FIT);
        Game.WaitFor("Upgrade equipment");
        var view = World.Root.GetAll<EquipmentUpgradeView>()[0];
        EquipmentStops.Carry(Game, 6, view.fitTableDetector);
        Game.Drag(view.commonProgress.sliProgress, new Vector2(60, 0));
        int chosen = view.commonProgress.ItemUsed;
        Assert.NotEqual(0, chosen);

        ReceiveOnTheWay(Goods.Item(Outfit.CommonMaterial, 1_000));
        Assert.Equal((chosen, Utils.IntToString(10_999 - chosen)), (view.commonProgress.ItemUsed, view.commonProgress.itemCountLabel.Text));
        Assert.True(view.upgradeBtn.isEnabled);
    }

    [Fact]
    public void AFinePieceIsTakenApartOnlyAfterAQuestion()
    {
        Enter(player => player.Section<Armoury>()[2].Level = 2);
        Send(ApplicationFacade.MODULE_EQUIPMENT_RESOLVE_FROM_FIT);
        Game.WaitFor("Decompose equipment");
        var view = World.Root.GetAll<EquipmentResolveView>()[0];
        Assert.DoesNotContain(World.Root.GetAll<StorageItem>(), slot => slot.data?.gid == 5);
        EquipmentStops.Carry(Game, 1, view.tray.area);
        EquipmentStops.Carry(Game, 2, view.tray.area);
        Assert.Equal("9999[00FF00] +18", view.lb_RawMaterialA.Text);

        Game.Tap("TakeApart");
        Game.WaitFor("Cancel");
        Assert.Empty(Sent("EquipmentService.resolveEquip"));
        Game.Tap("OK");
        Game.WaitFor("Nails gained: 18. Stubborn gems gained: 2.");
        Game.Tap("OK");

        Assert.Equal("10017", view.lb_RawMaterialA.Text);
        Assert.Equal(0, view.SacrificesTable.GetFilledSlotNum());
    }

    [Fact]
    public void ASacrificeBringsWhatWasPromisedEvenWhenLeftByTheBackKeyAndACleanUpTakesItAway()
    {
        var view = Enter(player => player.Section<Armoury>()[5].Level = 5);
        Game.Tap("OpenSacrifice");
        Game.Step(1);
        Assert.Equal("38", World.Root.GetAll<EquipmentSacrifyAttriChanged>()[0].mNextResistanceValue.Text);
        Game.Tap("Burn");
        Game.WaitFor("A torch is lit");
        Game.Key(Key.Escape);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.WaitFor(() => view.torchResistance.lb_number!.Text == "+38" && view.previewResistance.lb_number!.Text == "+12");

        Game.Tap("OpenCleanUp");
        Game.Step(1);
        Game.Tap("PutOut");
        Game.WaitFor("OK");
        Game.Tap("OK");

        Game.WaitFor(() => view.torchResistance.lb_number!.Text == "+0");
        ChangePlayer(player => Assert.Equal(9_999 + 180 + 336, player.Section<Backpack>()[Outfit.CommonMaterial]));
    }

    [Fact]
    public void BelowItsLevelTheScreenAsksNothingOfTheServer()
    {
        GoHome();
        GDSProxy.Instance.gdsVO!.unlockLv = "equip:99";
        Send(ApplicationFacade.MODULE_EQUIPMENT);
        Game.WaitFor("Equipment opens at level 99.");
        Assert.Empty(Sent("EquipmentService.getEquips"));
    }

    [Theory]
    [InlineData(300, 200, 150, 100)]
    [InlineData(-300, -200, -150, -100)]
    [InlineData(0, 0, 150, 100)]
    public void ATipOpensTowardsTheMiddle(float x, float y, float tipX, float tipY) =>
        Assert.Equal(new Vector2(tipX, tipY), EquipmentTip.PlaceOf(new Vector2(x, y), 50, new Vector2(300, 100), new Vector2(1280, 720)));

    private EquipmentFitView Enter(Action<LocalServer.Players.Player>? change = null)
    {
        GoHome(StartingState.Rich);
        ChangePlayer(EquipmentStops.Dress + change);
        Open(ApplicationFacade.MODULE_EQUIPMENT);
        Game.Step(1);
        return World.Root.GetAll<EquipmentFitView>()[0];
    }
}
