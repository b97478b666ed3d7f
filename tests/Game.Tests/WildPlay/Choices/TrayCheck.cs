using LocalServer.Players;
using Tour;

namespace Game.Tests.WildPlay.Choices;

/// <summary>
/// Finds where trays, grids and the player's collection contradict each other: a card that is chosen and still on offer, or that has gone.
/// </summary>
internal static class TrayCheck
{
    /// <summary>What has been sold or fed leaves the screen when the player has closed the message about it.</summary>
    public static IEnumerable<string> Contradictions(Visit visit) => World.FindComponent<ConfirmDialogView>() != null
        ? []
        :
        [
            .. WrongSlots(), .. WrongTables(), .. WrongMarks(), .. WrongTargets(), .. WrongStacks(),
            .. LostCards(visit), .. LockedCards(visit), .. WrongLocks(visit),
        ];

    /// <summary>The tile shows one of the cards that its grid has now.</summary>
    public static bool IsOnOffer(UICardPageItem tile) =>
        tile.GetData() is { data: not null } item && tile.cardPage.curItemsVo?.Contains(item) == true;

    private static IEnumerable<string> WrongSlots()
    {
        foreach (var slot in World.Root.GetAll<StorageItem_Card>().Where(slot => slot.storage != null))
        {
            int? drawn = slot.Card is { Object.Shown: true, mData: { } card } ? card.gid : null;
            if (drawn != slot.data?.gid)
                yield return $"A slot of {slot.storage!.Object} draws card {drawn} and holds {slot.data?.gid}";
        }

        foreach (var slot in World.Root.GetAll<StorageItem_Equipment>().Where(slot => slot.storage != null))
        {
            int? drawn = slot.equipment.Data?.Thing?.subtype, held = (slot.data as EquipmentData)?.subtype;
            if (drawn != held)
                yield return $"A slot of {slot.storage!.Object} draws equipment {drawn} and holds {held}";
        }

        foreach ((int part, var slot) in World.Root.GetAll<EquipmentFitView>().SelectMany(view => view.fitTable.slotList.Index()))
        {
            if (slot.data is EquipmentData piece && (int)piece.part != part)
                yield return $"The slot of {(EquipmentPart)part} holds the {piece.part} {piece.gid}";
        }
    }

    /// <summary>A table with a list of contents shows a window of it.</summary>
    private static IEnumerable<string> WrongTables()
    {
        foreach (var table in World.Root.GetAll<StorageTable>())
        {
            var gids = table.GetDeckItemGidList();
            int[] shown = [.. table.slotList.Select(slot => slot.data?.gid).OfType<int>()];
            if (gids.Where(IsOwn).Distinct().Count() != gids.Count(IsOwn))
                yield return $"{table.Object} has something twice: {string.Join(' ', gids)}";
            if (table.maxContent > 0 && !shown.SequenceEqual(gids.SkipWhile(gid => gid != shown.FirstOrDefault()).Take(shown.Length)))
                yield return $"{table.Object} shows {string.Join(' ', shown)} and has {string.Join(' ', gids)}";
        }
    }

    private static IEnumerable<string> WrongMarks()
    {
        var chosen = World.Root.GetAll<StorageTable>().Where(table => table.slotList is [StorageItem_Card, ..])
            .SelectMany(table => ChosenIn(table).Select(gid => (Screen: ScreenOf(table.Object), Gid: gid)))
            .ToLookup(one => one.Screen, one => one.Gid);
        return from tile in World.Root.GetAll<UICardPageItem>()
               where IsOnOffer(tile) && tile.cardPage.CurDraggingItem == null && IsOwn(tile.GetInnerData()!.gid)
               let card = tile.GetInnerData()!
               let isChosen = chosen[ScreenOf(tile.Object)].Contains(card.gid)
               where isChosen ? !tile.IsMarked && !card.IsParted : tile.IsMarked
               select $"The tile of card {card.gid} is {(isChosen ? "chosen and on offer" : "marked and not chosen")}";
    }

    /// <summary>The kinds of card among which one is marked for a summon.</summary>
    private static IEnumerable<string> WrongTargets() =>
        from view in World.Root.GetAll<TargetGachaView>()
        from tile in view.cardPage.Object.GetAll<UICardPageItem>()
        where IsOnOffer(tile)
            && tile.IsMarked != (view.showCard is { Object.Active: true, mData: { } target } && target.id == tile.GetInnerData()!.id)
        select $"The tile of card kind {tile.GetInnerData()!.id} is {(tile.IsMarked ? "marked and not chosen" : "chosen and not marked")}";

    /// <summary>Backpack and vault light the stack that they describe, unless the player marks several for a sale.</summary>
    private static IEnumerable<string> WrongStacks() =>
        from view in World.Root.GetAll<StackPagesView>()
        where view is not InventoryGlobalView { ItemClick: not null }
        from cell in view.DraggablePages.Object.GetAll<CommonReward>()
        where cell.highlight is { Object.Active: true } && cell.Data != view.CurrentSelectedData
        select $"The stack of {cell.name?.Text} is lit, and {view.ItemPreviewObj.name?.Text} is chosen";

    private static IEnumerable<string> LostCards(Visit visit)
    {
        UICardPage[] grids =
        [
            .. World.Root.GetAll<WorkshopView>().Select(view => view.picker),
            .. World.Root.GetAll<NewDeckEditPanelView>().Where(view => view.Mode.EditsSavedParties).Select(view => view.cardPage),
        ];
        if (grids.Length == 0)
            return [];
        var owned = visit.Ask(turn => turn.Other(visit.Uid).Section<CardCollection>().Cards.Select(card => card.Gid).ToHashSet());
        return from tile in World.Root.GetAll<UICardPageItem>()
               where grids.Contains(tile.cardPage) && IsOnOffer(tile) && !owned.Contains(tile.GetInnerData()!.gid)
               select $"The player has no card {tile.GetInnerData()!.gid} any more, and a tile offers it";
    }

    private static IEnumerable<string> LockedCards(Visit visit)
    {
        StorageTable[] trays =
        [
            .. World.Root.GetAll<SellCardView>().Where(view => view is not MultiCardSelectView).Select(view => view.storage),
            .. World.Root.GetAll<EnhanceView>().Select(view => view.SacrificesList),
            .. World.Root.GetAll<CardEvolveView>().Select(view => view.SacrificeCard).OfType<StorageTable>(),
            .. World.Root.GetAll<CardDecomposeView>().Select(view => view.cardStorage),
            .. World.Root.GetAll<MagicBoatMergeView>().Select(view => view.table),
        ];
        int[] chosen = [.. trays.SelectMany(ChosenIn)];
        if (chosen.Length == 0)
            return [];
        var locked = visit.Ask(turn => turn.Other(visit.Uid).Section<CardCollection>().Cards
            .Where(card => card.IsLockedAt(turn.Now)).Select(card => card.Gid).ToHashSet());
        return chosen.Where(locked.Contains).Select(gid => $"The locked card {gid} is chosen to be given up");
    }

    /// <summary>A profile offers to lock the very card that it shows, which has to be the player's own.</summary>
    private static IEnumerable<string> WrongLocks(Visit visit)
    {
        if (World.Root.GetAll<CardBrowser>() is not [{ data: { gid: > 0 } card }, ..]
            || !World.Root.GetAll<ToolBarTemplate>().Exists(tool => tool is { data.tag: "card_lock", button.isEnabled: true }))
            return [];
        int? own = visit.Ask(turn => turn.Other(visit.Uid).Section<CardCollection>().Cards.FirstOrDefault(one => one.Gid == card.gid)?.Id);
        return own == card.id ? [] : [$"The profile of {card.Name} offers to lock card {card.gid}, which is of kind {own}"];
    }

    /// <summary>Kinds of card and stored copies have no own id.</summary>
    private static bool IsOwn(int gid) => gid > 0;

    /// <summary>The boat's rows show a part of what is chosen.</summary>
    private static IEnumerable<int> ChosenIn(StorageTable table) => table.GetInParents<MagicBoatMergeView>() == null
        ? table.GetDeckItemGidList()
        : table.SlotContents?.OfType<DeckItemVO>().Select(card => card.gid) ?? [];

    private static ViewObject ScreenOf(ViewObject thing)
    {
        while (thing.Parent is { Name: not "Root" } parent)
            thing = parent;
        return thing;
    }
}
