namespace Game.Inventory.Vaults;

/// <summary>Borrows the vault's view: taps mark stacks there, and the marked cards are sold together after a review.</summary>
[InitView]
public sealed class MultiSellMediator : BaseMediator
{
    /// <summary>By the stack itself, so that marks follow it when the vault is sorted.</summary>
    private readonly HashSet<QuestRewardNewVO> m_markList = [];

    /// <summary>The cards of the last review.</summary>
    private List<QuestRewardNewVO> m_sell_list = [];

    public override bool DestroyWhenPopup => false;

    private static InventoryGlobalView Vault => (InventoryGlobalView)MainContainer.GetViewByName(ApplicationFacade.MODULE_GLOBAL_INVENTORY)!;

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        ToolBarPanelHelper.SetToolBarPanel("multi_editor");
        Vault.ItemClick = (_, index, _) => Toggle(Vault.StackData[index]!);
        Vault.PageChanged = _ => ShowMarks();
        Vault.CleanCurrentSelected();
        Vault.markingHint.Active = true;
        ShowMarks();
    }

    public override void OnModuleSwitchedOut()
    {
        Vault.ItemClick = null;
        Vault.PageChanged = null;
        Vault.markingHint.Active = false;
        ClearMarks();
    }

    [Hears(ApplicationConstants.MODULE_GLOBAL_INVENTORY_MULTI_SELL)]
    private void Begin()
    {
        BindView(ApplicationFacade.MODULE_GLOBAL_INVENTORY);
        SafePush();
        ClearMarks();
    }

    [Hears(ApplicationConstants.MULTI_EDITOR_SELL_PAGE)]
    private void MarkPage()
    {
        if (!isActive)
            return;
        m_markList.UnionWith(Vault.PageIndexes.Select(index => Vault.StackData[index]).OfType<QuestRewardNewVO>());
        ShowMarks();
    }

    [Hears(ApplicationConstants.MULTI_EDITOR_CLEAN_MARK)]
    private void UnmarkAll()
    {
        if (isActive)
            ClearMarks();
    }

    [Hears(ApplicationConstants.MULTI_EDITOR_SELL_SUCCESS)]
    private void TakeSold()
    {
        Vault.RemoveMultiItem(m_sell_list);
        ClearMarks();
    }

    private void Toggle(QuestRewardNewVO stack)
    {
        if (!m_markList.Add(stack))
            m_markList.Remove(stack);
        InventoryView.PlayInventorySFX(InventoryView.SFX_SELECT, -1);
        Vault.CleanCurrentSelected();
        ShowMarks();
    }

    private void ClearMarks()
    {
        m_markList.Clear();
        ShowMarks();
    }

    private void ShowMarks() => Vault.MarkMultiItem(m_markList);

    [Hears(ApplicationConstants.MULTI_EDITOR_SELL_SELECTED)]
    private void Review()
    {
        if (!isActive)
            return;
        m_sell_list = [.. m_markList.Where(stack => stack.card != null)];
        BaseItemVO[] cards = [.. m_sell_list.Select(stack => stack.ConvertByQuestRewardNewVO())];
        string gold = Utils.IntToString(m_sell_list.Sum(stack => (long)stack.card!.gold * stack.count));
        string hint = cards.Length == 0 ? "" : DataStr.getString("inventory.review.hint", gold);
        SendNotification(ApplicationConstants.TOTAL_LIST_ENTER, new TotalListVO(cards, hint, Sell));

        void Sell()
        {
            if (cards.Length > 0)
                CommonProxyProvider.ItemProxy?.SellMultiGlobalInventoryItem(cards.Select(card => card.ToString()));
        }
    }
}
