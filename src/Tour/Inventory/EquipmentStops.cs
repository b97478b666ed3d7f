using LocalServer.Inventory;
using LocalServer.Inventory.Equipment;
using LocalServer.Players;

namespace Tour.Inventory;

public sealed class EquipmentStops
{
    private const int LessonStage = 27;

    /// <summary>Carries the piece of this gid from wherever it lies onto the target, slowly enough not to be a fling.</summary>
    public static void Carry(GameHost game, int gid, TouchBox target)
    {
        var from = SlotOf(gid).Get<TouchBox>()!.ScreenBox.Center;
        var to = target.ScreenBox.Center;
        foreach (var point in new[] { from, from + new Vector2(MathF.CopySign(40, to.X - from.X), 0), to + Vector2.One, to })
        {
            Pointer.Feed(point, true);
            game.Step(0.1f);
        }

        Pointer.Feed(to, false);
        game.Step(0.5f);
    }

    public static StorageItem SlotOf(int gid) => World.Root.GetAll<StorageItem_Equipment>().First(slot => slot.data?.gid == gid);

    /// <summary>The rich player's pieces 5 to 8 are the warrior's fine set.</summary>
    public static void Dress(LocalServer.Players.Player player)
    {
        Outfit.Fit(player, [5, 6, 7, 8]);
        Outfit.Worn(player).ForEach(piece => piece.Level = 4);
        player.Section<Armoury>().Torches[1] = new Torches(Lit: 3, Suppress: 20, Resist: 24, Refund: 180);
    }

    [Stop("equipment")]
    private static void Dressed(Visit visit) => visit.Given(Dress).Menu("equipment").See<EquipmentFitView>().Wait(2);

    [Stop("equipment.lesson", Player = StartingState.Settled)]
    private static void Lesson(Visit visit)
    {
        visit.Given(player =>
        {
            player.Section<Progress>().Level = 20;
            player.Section<Profile>().Tutorial &= ~(1 << LessonStage);
        });
        visit.Menu("equipment").WaitFor("@fte.equipment.fit").Wait(5).Tap("@fte.equipment.fit").WaitFor("@fte.equipment.sums").Wait(5);
        visit.LeaveBy(() => visit.Tap("@fte.equipment.sums").Wait(1));
    }

    [Stop("equipment.tooltip")]
    private static void Tooltip(Visit visit)
    {
        Dressed(visit);
        visit.Tap(() => SlotOf(6)).See<EquipmentPreview>().Wait(1);
    }

    [Stop("equipment.tip")]
    private static void Tip(Visit visit)
    {
        Dressed(visit);
        visit.Tap("WornInfo").See<EquipmentSacrifyTips>();
    }

    [Stop("equipment.sort")]
    private static void Sort(Visit visit) => visit.Menu("equipment").See<EquipmentFitView>().Menu("sort").Wait(1);

    [Stop("equipment.sacrifice")]
    private static void Sacrifice(Visit visit)
    {
        Dressed(visit);
        visit.Tap("OpenSacrifice").See<EquipmentSacrifyView>();
    }

    [Stop("equipment.sacrifice.done")]
    private static void Sacrificed(Visit visit)
    {
        Sacrifice(visit);
        visit.Tap("Burn").See<EquipmentSacrifyResultView>();
    }

    [Stop("equipment.cleanup")]
    private static void CleanUp(Visit visit)
    {
        Dressed(visit);
        visit.Tap("OpenCleanUp").See<EquipmentCleanUpView>().Wait(1);
    }

    [Stop("equipment.upgrade")]
    private static void Upgrade(Visit visit)
    {
        Dressed(visit);
        visit.Menu("upgrade").See<EquipmentUpgradeView>().Wait(1);
    }

    [Stop("equipment.upgrade.piece")]
    private static void UpgradePiece(Visit visit)
    {
        Upgrade(visit);
        var view = visit.Find<EquipmentUpgradeView>();
        Carry(visit.Game, 8, view.fitTableDetector);
        visit.Game.Drag(view.commonProgress.sliProgress, new Vector2(200, 0));
        visit.Game.Drag(view.rareProgress.sliProgress, new Vector2(200, 0));
    }

    [Stop("equipment.upgrade.done")]
    private static void Upgraded(Visit visit)
    {
        UpgradePiece(visit);
        visit.Tap("Raise").WaitFor("@eq.upgrade.done");
    }

    [Stop("equipment.resolve")]
    private static void Resolve(Visit visit)
    {
        Dressed(visit);
        visit.Menu("resolve").See<EquipmentResolveView>().Wait(1);
        foreach (int gid in new[] { 1, 2 })
            Carry(visit.Game, gid, visit.Find<EquipmentResolveView>().tray.area);
    }

    [Stop("equipment.resolve.done")]
    private static void Resolved(Visit visit)
    {
        Resolve(visit);
        visit.Tap("TakeApart").WaitFor("@eq.disenchant.result.title").Wait(1);
    }
}
