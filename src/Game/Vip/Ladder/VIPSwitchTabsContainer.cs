namespace Game.Vip.Ladder;

/// <summary>The tabs of the VIP screen, in the order of <see cref="EVIPTab"/>.</summary>
public sealed class VIPSwitchTabsContainer : SwitchTabsContainer
{
    /// <summary>Blinks on the tab while a gift waits.</summary>
    public TweenAlpha GiftTabHighlight = null!;

    public VIPSwitchTabItem_Buy Buy => (VIPSwitchTabItem_Buy)GetTab((int)EVIPTab.Buy);

    public VIPSwitchTabItem_Intro Intro => (VIPSwitchTabItem_Intro)GetTab((int)EVIPTab.Intro);

    public VIPSwitchTabItem_Gift Gift => (VIPSwitchTabItem_Gift)GetTab((int)EVIPTab.Gift);

    public VIPSwitchTabItem_Gacha Gacha => (VIPSwitchTabItem_Gacha)GetTab((int)EVIPTab.Gacha);

    public override void OnSelected(SwitchTabItem tab)
    {
        base.OnSelected(tab);
        if (tab == Gift)
            HighlightGift(false);
    }

    public void HighlightGift(bool isWaiting) => GiftTabHighlight.SetActive(isWaiting && !TutorialState.IsRunning);
}
