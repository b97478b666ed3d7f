namespace Game.Vip.Gifts;

/// <summary>The card of the month. For those who may have it, the paper that covers it burns away.</summary>
public sealed class VIPMonthlyGift : Component
{
    private const float BurnSeconds = 4;

    /// <summary>A server whose month doesn't turn is asked no more often than this.</summary>
    private const float SecondsBetweenRequests = 30;

    public Card card = null!;
    public Label EndTime = null!;
    public PictureButton ClaimTrigger = null!;
    public ClipPlayer MonthCardFadeEffect = null!;
    public Label MonthLabel = null!;
    public DownCounting CountdownObj = null!;
    public ViewObject paperLabelPanel = null!;
    public Label monthGiftRequireLabel = null!;

    private float nextRequest;

    public void SetContent(VIPGiftPacksData? gift)
    {
        var pack = gift?.Packs?.FirstOrDefault();
        var shown = (pack?.ItemsNext?.FirstOrDefault() ?? pack?.Items?.FirstOrDefault())?.card;
        bool isEntitled = GDSProxy.Instance.IsVipMonthlyGiftEnabled(PlayerInfoProxy.GetPlayerInfo());

        CancelCalls();
        EndTime.SetActive(false);
        MonthCardFadeEffect.SetActive(shown != null && isEntitled);
        paperLabelPanel.Active = !isEntitled;
        card.SetActive(shown != null);
        card.TouchToOpenCardProfile = isEntitled;
        card.SetContent(shown, null, callback: isEntitled ? OnCardLoadComplete : null);

        ClaimTrigger.isEnabled = pack is { bClaimed: false } && isEntitled;
        MonthLabel.Text = DataStr.getString(pack is { bClaimed: true } ? "vip.gift.title.nextMonth" : "vip.gift.title.month");
        monthGiftRequireLabel.Text = DataStr.getString("vip.gift.btn.required", GDSProxy.Instance.GetVipMonthlyGiftRequiredLevel());
        CountdownObj.timeSecs = gift?.LeftTimeInSecs ?? 0;
    }

    protected override void Created() => CountdownObj.updateHandler += (_, _) => OnBeat(CountdownObj.timeSecs);

    private void OnBeat(int secondsLeft)
    {
        if (secondsLeft >= 1)
        {
            // A minute that has begun counts as a whole one.
            EndTime.Text = Utils.FormatDowncount(secondsLeft + 59);
        }
        else if (Clock.RealTime >= nextRequest)
        {
            nextRequest = Clock.RealTime + SecondsBetweenRequests;
            VIPProxy.Instance.GetVIPGiftsList();
        }
    }

    private void OnCardLoadComplete(Texture? art)
    {
        SoundHelper.PlaySFX(SoundName.VIP_GACHA_PAPERBURN);
        MonthCardFadeEffect.Play(art != null ? "VipGiftMonthCardEffect_Animation" : "VipGiftMonthCardEffect_Animation_0");
        if (art == null)
            return;
        EndTime.SetActive(true);
        CallLater(() => MonthCardFadeEffect.SetActive(false), BurnSeconds);
    }

    private void OnClaim()
    {
        VIPProxy.Instance.ClaimVIPMonthlyGift();
        ClaimTrigger.isEnabled = false;
        SoundHelper.PlaySFX(SoundName.VIP_GACHA_CLAIM);
    }
}
