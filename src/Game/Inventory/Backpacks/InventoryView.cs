namespace Game.Inventory.Backpacks;

/// <summary>The backpack: the player's items, to use, to sell and to buy more of.</summary>
[StartupView(84, ApplicationFacade.MODULE_INVENTORY, KeepsDepth = true)]
public sealed partial class InventoryView : StackPagesView
{
    private const int MostPageMarks = 8;

    public PictureButton UseItemTrigger = null!;
    public PictureButton SellItemTrigger = null!;
    public PictureButton BuyItemTrigger = null!;
    public ChestRewardsDialog ChestAdditionalRewardsDialog = null!;
    public GemsConfirm addPromote = null!;

    private Dictionary<string, int>? slotCost;
    private int slotNum;

    protected override string SpaceText => "chrome.inventorySpace.confirmationNew";

    private static ItemProxy? Items => CommonProxyProvider.ItemProxy;

    /// <summary>What can be done with the selected stack; null for cards and subscription boxes.</summary>
    private ItemVO? SelectedConfig =>
        CurrentSelectedData is { extra: { } item } stack && !IsSubscriptionBox(stack) ? Items?.GetItemConfig(item.subtype) : null;

    private int PageCount => StackData.Count == 0 ? 1 : PagesFor(Math.Max(StackData.Count, slotNum));

    public void SetContent(InventoryVO? reply)
    {
        TakeStacks(reply);
        if (reply != null)
            (slotNum, slotCost) = (reply.slotNum, reply.slotCost);
    }

    public void Reset() => BuildPages(PageCount, MostPageMarks);

    /// <summary>Potions are asked about first, for they would be wasted on somebody who lacks nothing.</summary>
    public void UseItem()
    {
        switch (CurrentSelectedData?.extra?.subtype)
        {
            case CommonItemConstants.ID_ITEM_BP:
                ABP.TryToUseBPItem(false, true, DoUseAPBPCallback, true, QuestMode.EQM_Normal);
                break;
            case CommonItemConstants.ID_ITEM_BP_NIGHTMARE:
                ABP.TryToUseBPItem(false, true, DoUseAPBPCallback, true, QuestMode.EQM_Nightmare);
                break;
            case CommonItemConstants.ID_ITEM_AP:
                ABP.TryToUseAPItem(false, true, DoUseAPBPCallback, true, QuestMode.EQM_Normal);
                break;
            case CommonItemConstants.ID_ITEM_AP_NIGHTMARE:
                ABP.TryToUseAPItem(false, true, DoUseAPBPCallback, true, QuestMode.EQM_Nightmare);
                break;
            default:
                DoUseItem(NumberAdjustment.CurrentValue);
                break;
        }
    }

    /// <summary>What came out of a chest changes other stacks too, so the backpack is loaded anew once the player has seen it.</summary>
    public void UseItemCompleted(ItemUsedResponseVO reply)
    {
        if (reply.added is not { Count: > 0 } || CurrentSelectedData?.extra is not { } chest)
        {
            TakeFromSelected(NumberAdjustment.CurrentValue);
            return;
        }

        ChestAdditionalRewardsDialog.SetActive(true);
        ChestAdditionalRewardsDialog.SetContent(chest.subtype, reply.added);
        ChestAdditionalRewardsDialog.onOKClick = OnReceivedNewItemsAfterUsingClosed;
        MainContainer.ShowScreenMask(true, owner: ChestAdditionalRewardsDialog);
    }

    public void SellItemCompleted() => TakeFromSelected(sellBox.SellCount);

    /// <summary>The selected subscription box has nothing more to claim.</summary>
    public void CloseRedAlert()
    {
        if (!IsSubscriptionBox(CurrentSelectedData))
            return;
        CurrentSelectedData.extra!.param1 = 0;
        CurrentSelectedItem.OrNone()?.Refresh();
    }

    public void RequestUnlockPages()
    {
        if (slotCost == null || slotNum <= 0)
            return;
        if (slotCost.TryGetValue(Utils.IntToString(slotNum), out int price) && price >= 0)
            addPromote.SetContent(price, DataStr.getString("unlock.gem.confirmation"), () => Items?.UnlockNewPage());
        else
            new ConfirmationVO(DataStr.getString("unlock.feedback.failedNomore"), "", ConfirmationVO.BUTTON_OK, ignoreMask: true).ShowConfirmView();
    }

    public void UnlockPages(int pages)
    {
        slotNum += pages * PageSize;
        DraggablePages.SetMaxPageNum(PageCount);
        UpdateStatusBar();
    }

    protected override string? NameOf(QuestRewardNewVO stack) => stack.card is { } card ? Names.OfSkill(card.skillId) : stack.extra?.fix_name;

    protected override string Describe(QuestRewardNewVO stack) => OriginsOf(stack) + PlainLine
        + (stack.card is { } card ? DataStr.getString("skill.desc." + Utils.IntToString(card.skillId)) : stack.extra?.fix_desc);

    protected override int MostAtOnce(QuestRewardNewVO stack) => Math.Min(stack.count, SelectedConfig?.inventoryUse ?? 1);

    protected override void Selected(QuestRewardNewVO stack, bool onlySelect)
    {
        if (stack.extra is not { } item)
            return;
        if (!onlySelect && IsSubscriptionBox(stack))
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_MODULE_SUBSCRIPTION_REWARD, Utils.IntToString(item.gId));
        PlayInventorySFX(SFX_SELECT, item.subtype);
    }

    protected override void UpdateButtons()
    {
        var item = TriggerCDTimer <= 0 ? SelectedConfig : null;
        UseItemTrigger.isEnabled = item is { inventoryUse: not 0 };
        SellItemTrigger.isEnabled = item is { price: > 0 };
        BuyItemTrigger.isEnabled = item?.GetPriceNormal() > 0;
    }

    protected override void FirstShown() => TopBar.ShowTitle(true, DataStr.getString("inventory.backpack.title"));

    protected override void Disabled()
    {
        base.Disabled();
        addPromote.SetActive(false);
    }

    private void SellItem()
    {
        if (CurrentSelectedData is { } stack)
            sellBox.SetContent(stack, NumberAdjustment.CurrentValue, ItemSellView.ITEM_SALE);
    }

    private void BuyItem()
    {
        if (SelectedConfig is { } item)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(item.itemId));
    }

    private void DoUseAPBPCallback(bool yes)
    {
        if (yes)
            DoUseItem(NumberAdjustment.CurrentValue);
    }

    private void DoUseItem(int count)
    {
        if (CurrentSelectedData?.extra is not { } item)
            return;
        StartCoolDown();
        Items?.UseInventoryItem(item.subtype, count);
        PlayInventorySFX(SFX_USE, item.subtype);
    }

    private void OnReceivedNewItemsAfterUsingClosed()
    {
        SetContent(null);
        Reset();
        emptyHint.Active = false;
        MainContainer.ShowScreenMask(false);
        Items?.GetPrivateInventory();
    }
}
