using System.Collections;

namespace Game.Vip.Ladder;

/// <summary>The rules and the levels in a list, and what the chosen one gives.</summary>
public sealed class VIPSwitchTabItem_Intro : VIPSwitchTabItem
{
    public const int MAX_VIP_LV = 9;

    private const float EntryHeight = 80;
    private const float ListHeight = 310;
    private const float SpringStrength = 13;
    private const float GiftHeight = 115;
    private const int LongestStillTitle = 39;
    private const float RollStep = 30;
    private const float RollPause = 0.05f;

    public Table ListRootTable = null!;
    public VIPIntroItem ListItemPrefab = null!;
    public ScrollPanel dragPanel = null!;
    public Label Details = null!;
    public OTA_Texture WeeklyGiftImg = null!;
    public Label WeeklyGiftTitle = null!;

    /// <summary>Lets a long title pass by.</summary>
    public TweenPosition ScrollTitleAnim = null!;

    /// <summary>The picture and the title.</summary>
    public ViewObject ContentTitleObj = null!;

    public ViewObject GiftItemContainer = null!;
    public RewardStrip WeeklyGiftItems = null!;
    public ViewObject ExpandBenefitsButton = null!;
    public CollapsibleTable BenefitMiniTable = null!;

    private readonly List<VIPIntroItem> Items = [];

    public VIPIntroItem? CurrentSelectedItem { get; private set; }

    private static int PlayerLevel => PlayerInfoProxy.GetPlayerInfo()?.VIPLV ?? 0;

    /// <summary>How far the list scrolls to bring an entry to its middle.</summary>
    public static float OffsetOf(int index, int count) =>
        Math.Clamp((index + 0.5f) * EntryHeight - ListHeight / 2, 0, Math.Max(0, count * EntryHeight - ListHeight));

    public override void SetContent(object? obj)
    {
        if (obj is not VIPIntroVO intro)
            return;

        ContentRoot.Active = true;
        for (int level = 0; level <= MAX_VIP_LV; level++)
        {
            if (level == Items.Count)
                Items.Add(ListItemPrefab.Copy(ListRootTable.Object));
            Items[level].SetContent(this, level);
            Items[level].giftData = intro.WeeklyPacks?.Packs?.ElementAtOrDefault(level - 1);
        }

        ListRootTable.Reposition();
        FocusOnListItem(Math.Max(PlayerLevel, 0));
        Tabs.HighlightGift(intro.CanClaimGift);
    }

    public override void Release()
    {
        Items.ForEach(item => item.Object.DestroyNow());
        Items.Clear();
        CurrentSelectedItem = null;
    }

    public void SelectNextItem() => FocusOnListItem(Math.Clamp(PlayerLevel + 1, 1, MAX_VIP_LV));

    public void OnSelectItem(VIPIntroItem item)
    {
        CurrentSelectedItem?.Highlight.Active = false;
        CurrentSelectedItem = item;
        item.Highlight.Active = true;
        Details.Text = item.Description;

        bool isTable = item.VIPLV == VIPIntroItem.Benefits;
        ShowBenefitMiniWindow(isTable);
        ContentTitleObj.Active = !isTable;
        ExpandBenefitsButton.Active = item.VIPLV <= VIPIntroItem.Rules;
        if (!isTable)
        {
            string level = Utils.IntToString(item.VIPLV);
            bool isRules = item.VIPLV == VIPIntroItem.Rules;
            WeeklyGiftImg.SetMiscRes("vip_weekly_gift_bg_" + (isRules ? "rules" : level));
            ShowTitle(DataStr.getString(isRules ? "vip.gift.title.rules" : "vip.gift.title.level" + level));
        }

        bool hasGift = item.giftData != null;
        if (hasGift != GiftItemContainer.Active)
            Details.LocalPosition += new Vector3(0, hasGift ? -GiftHeight : GiftHeight, 0);
        GiftItemContainer.Active = hasGift;
        WeeklyGiftItems.SetRewards(item.giftData?.Items);
    }

    /// <summary>The tutorial rolls through all levels.</summary>
    public void startScroll()
    {
        FocusOnListItemEnd();
        BlockTouches();
        StartRoutine(RollToEnd());
    }

    /// <summary>The player may rise while the list is open.</summary>
    protected override void Created()
    {
        base.Created();
        Follow(static () => PlayerLevel, _ =>
        {
            Items.ForEach(static item => item.ShowWhetherReached());
            if (CurrentSelectedItem != null)
                Details.Text = CurrentSelectedItem.Description;
        });
    }

    protected override void Enter()
    {
        InfoRoot.Active = true;
        VIPProxy.Instance.GetVIPIntrosList();
    }

    private void FocusOnListItem(int index)
    {
        if (index >= Items.Count)
            return;
        BlockTouches();
        dragPanel.ResetPosition();
        dragPanel.SpringTo(dragPanel.LocalPosition + new Vector3(0, OffsetOf(index, Items.Count), 0), SpringStrength, FocusOnListItemEnd);
        OnSelectItem(Items[index]);
    }

    private void FocusOnListItemEnd()
    {
        dragPanel.StopSpring();
        MainContainer.ShowScreenMask(false);
    }

    /// <summary>Until the list stands still, or is hidden.</summary>
    private void BlockTouches() => MainContainer.ShowScreenMask(true, defaultAlpha: 0, owner: dragPanel);

    private IEnumerator RollToEnd()
    {
        dragPanel.ResetPosition();
        for (float way = OffsetOf(MAX_VIP_LV, Items.Count); way > 0; way -= RollStep)
        {
            yield return Wait.Seconds(RollPause);
            dragPanel.MoveRelative(new Vector3(0, Math.Min(way, RollStep), 0));
        }

        if (Items is [.., var last])
            OnSelectItem(last);
        yield return Wait.Seconds(1);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_vip_start2");
        yield return Wait.Seconds(0.1f);
        MainContainer.ShowScreenMask(false);
    }

    private void ShowTitle(string title)
    {
        WeeklyGiftTitle.Text = title;
        ScrollTitleAnim.ResetToStart();
        if (title.Length > LongestStillTitle)
            ScrollTitleAnim.PlayForward();
    }

    private void ShowBenefitMiniWindow(bool isShown)
    {
        BenefitMiniTable.SetActive(isShown);
        if (isShown && BenefitsTable.Small.Configure(PlayerLevel) is { } content)
            BenefitMiniTable.SetContent(content);
    }

    private void OnExpandBenefitTable() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_VIP_PRIVILEGE);
}
