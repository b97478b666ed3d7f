using System.Collections;

namespace Game.Vip.Gifts;

/// <summary>The weekly gifts of all levels side by side. One button claims those that the player has reached.</summary>
public sealed class VIPWeeklyGift : Component, ISetByPlayer
{
    private const float ScrollDelay = 0.15f;
    private const float ScrollPause = 0.05f;
    private const float ScrollStep = 45;
    private const int FewPacks = 2;
    private const float ManyPacksY = 10;

    public Table PacksRoot = null!;
    public VIPWeeklyGiftPack PackPrefab = null!;
    public ScrollPanel DraggablePanel = null!;
    public Label EndTime = null!;
    public PictureButton ClaimTrigger = null!;

    private readonly List<VIPWeeklyGiftPack> GiftItems = [];

    /// <summary>Nothing is claimed while the list moves by itself.</summary>
    public bool isDoneScroll { get; private set; } = true;

    [SetByCode, NotCopied] public bool IsHeld { get; set; }

    private static int PlayerLevel => PlayerInfoProxy.GetPlayerInfo()?.VIPLV ?? 0;

    public void SetContent(VIPGiftPacksData? gifts)
    {
        ClearContent();
        var packs = gifts?.Packs ?? [];
        foreach (var pack in packs)
        {
            GiftItems.Add(PackPrefab.Copy(PacksRoot.Object));
            GiftItems[^1].SetContent(PlayerLevel, pack);
        }

        if (gifts?.Packs != null)
            EndTime.Text = Utils.ts2DHM(gifts.LeftTimeInSecs);
        ClaimTrigger.isEnabled = packs.Exists(pack => !pack.bClaimed && pack.LV <= PlayerLevel)
            && PlayerInfoProxy.GetPlayerInfo() is { VIPLeftSecs: > 0 };

        PacksRoot.LocalPosition = PacksRoot.LocalPosition with { Y = packs.Count > FewPacks ? ManyPacksY : 0 };
        PacksRoot.Reposition();
        DraggablePanel.ResetPosition();
        if (packs.FindLastIndex(pack => pack.LV == PlayerLevel) is > 0 and int own && Object.Shown && !IsHeld)
            StartRoutine(ScrollToProperLevel(own));
    }

    public void ClearContent()
    {
        StopRoutines();
        isDoneScroll = true;
        GiftItems.ForEach(pack => pack.Object.DestroyNow());
        GiftItems.Clear();
        DraggablePanel.momentum = Vector3.Zero;
    }

    public void OnClaimed() => GiftItems.ForEach(pack => pack.OnClaimed(PlayerLevel));

    protected override void Disabled() => isDoneScroll = true;

    private IEnumerator ScrollToProperLevel(int index)
    {
        isDoneScroll = false;
        yield return Wait.Seconds(ScrollDelay);
        float toEnd = DraggablePanel.bounds.Width - DraggablePanel.ClipSize.X;
        float toGift = GiftItems[index].LocalPosition.X - GiftItems[0].LocalPosition.X - DraggablePanel.FadeWidth;
        for (float way = Math.Min(toGift, toEnd); way > 0; way -= ScrollStep)
        {
            yield return Wait.Seconds(ScrollPause);
            DraggablePanel.MoveRelative(new Vector3(-Math.Min(way, ScrollStep), 0, 0));
        }

        isDoneScroll = true;
    }

    private void OnClaim()
    {
        if (!isDoneScroll)
            return;
        VIPProxy.Instance.ClaimVIPWeeklyGifts();
        ClaimTrigger.isEnabled = false;
    }
}
