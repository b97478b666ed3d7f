namespace Game.Inventory.Vaults;

// Taking a stack, a page or everything out of the vault, and what the tutorial points at on the way.
public partial class InventoryGlobalView
{
    private const string PlusButtonOfCard = "module_global_inventory_plus_button_";
    private const string PlusButtonOfLesson = PlusButtonOfCard + "2410";
    private const string CollectButton = "module_global_inventory_collect_button";

    /// <summary>The stacks that the last request has named.</summary>
    private List<QuestRewardNewVO> askedFor = [];

    /// <summary>Stacks as item strings; neighbours of one kind are written as one.</summary>
    public static string ContentOf(IEnumerable<QuestRewardNewVO?> stacks)
    {
        var groups = new List<BaseItemVO>();
        foreach (var stack in stacks.Where(IsCollectable).OfType<QuestRewardNewVO>())
        {
            var next = stack.Thing is { } thing
                ? new BaseItemVO { type = TypeOf(thing), subtype = thing.subtype, specialType = 0, count = stack.count }
                : stack.ConvertByQuestRewardNewVO();
            if (groups is [.., var last] && (last.type, last.subtype, last.specialType) == (next.type, next.subtype, next.specialType))
                last.count += next.count;
            else
                groups.Add(next);
        }

        return string.Join(',', groups);
    }

    public void CollectItem()
    {
        int count = NumberAdjustment.CurrentValue;
        if (CurrentSelectedData is not { } stack || (stack.card is { canExceed: 0 } && !HasRoomFor(count)))
            return;
        if (TutorialState.IsRunning && !TutorialState.IsFirstStageOver)
        {
            CollectItemCompleted(count);
            Send(ApplicationFacade.FTE_COMMAND_MSG, "fte_inventory_collect_complete");
            return;
        }

        StartCoolDown();
        if (stack.card is { } card)
            Items?.CollectGlobalInventoryItem(GDS_TYPE.T_CARD, card.id, count, card.level);
        else if (stack.Thing is { } thing)
            Items?.CollectGlobalInventoryItem(TypeOf(thing), thing.subtype, count, 0);
    }

    /// <summary>All cards of the page or nothing.</summary>
    public void CollectPage() => Collect(PageIndexes.Select(index => StackData[index]));

    public void CollectPageCompleted(int taken) => Completed(askedFor, taken);

    /// <summary>What a filter hides stays. Without one nothing is named, for a full vault makes a list without end.</summary>
    public void CollectAll()
    {
        if (isFiltered)
            Collect(StackData);
        else if (HasRoomFor(CardsIn(stackDataCache)))
            Items?.CollectAllGlobalInventoryItems();
    }

    public void CollectAllItemsCompleted(int taken)
    {
        if (Completed([.. stackDataCache.Where(IsCollectable)], taken))
            Reset();
    }

    /// <summary>Selects the card that a name ends in, and gives the button that it names; null for other names.</summary>
    public ViewObject? GetPingObjectByName(string name)
    {
        if (name.StartsWith(PlusButtonOfCard, StringComparison.Ordinal))
            PingCard(name[PlusButtonOfCard.Length..]);
        return name switch
        {
            PlusButtonOfLesson => NumberAdjustment.PlusButton?.Object,
            CollectButton => LootTrigger.Object,
            _ => null,
        };
    }

    private void Collect(IEnumerable<QuestRewardNewVO?> stacks)
    {
        askedFor = [.. stacks.Where(IsCollectable).OfType<QuestRewardNewVO>()];
        if (askedFor.Count > 0 && HasRoomFor(CardsIn(askedFor)))
            Items?.CollectGlobalInventoryPage(ContentOf(askedFor));
    }

    /// <summary>Without room for everything, the vault is asked what it has kept.</summary>
    private bool Completed(IReadOnlyCollection<QuestRewardNewVO> askedFor, int taken)
    {
        bool isAll = taken >= askedFor.Sum(stack => stack.count);
        if (isAll)
            RemoveMultiItem(askedFor);
        else
            Items?.GetGlobalInventory();
        return isAll;
    }

    /// <summary>The record of a piece of equipment calls itself an item.</summary>
    private static int TypeOf(RewardItemVO thing) => thing is EquipmentData ? GDS_TYPE.T_EQUIPMENT : thing.type;

    private static int CardsIn(IEnumerable<QuestRewardNewVO> stacks) => stacks.Where(stack => stack.card != null).Sum(stack => stack.count);

    /// <summary>Warns the player when there isn't.</summary>
    private static bool HasRoomFor(int cards)
    {
        if (cards == 0 || PlayerInfoProxy.Instance?.WarnCardFull(false, cards) != true)
            return true;
        Send(ApplicationFacade.NOTIFICATION_FULL_DECK_WARNING_STOP);
        return false;
    }

    private void PingCard(string cardId)
    {
        int index = StackData.FindIndex(stack => stack?.card is { } card && Utils.IntToString(card.id) == cardId);
        if (index < 0)
        {
            CleanCurrentSelected();
        }
        else if (StackData[index] != CurrentSelectedData)
        {
            DraggablePages.SetCurrentPage(index / PageSize);
            CurrentPage?.SelectItem(StackData[index]!);
        }
    }
}
