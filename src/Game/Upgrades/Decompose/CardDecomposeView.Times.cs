namespace Game.Upgrades.Decompose;

// How often and when the player may take a card apart, and the ways to one more time.
public partial class CardDecomposeView
{
    private const float CountDownX = 200;

    /// <summary>Beside the advert's button.</summary>
    private const float CountDownBesideAdvertX = 240;

    public CountDown countdown = null!;
    public Label lab_DecomposeLeftTimes = null!;
    public ViewObject watchAdObj = null!;
    public Label adTitleLabel = null!;
    public Label adCountLabel = null!;

    private DecomposeTimes? times;

    // In seconds since the game's start.
    private int refreshEnd;
    private int extractionEnd;

    private int SecondsLeft =>
        Math.Max(0, (curType == ViewType.Extract ? extractionEnd : times?.leftTimes <= 0 ? refreshEnd : 0) - (int)Clock.RealTime);

    private static int EndOf(int seconds) => seconds + (int)Clock.RealTime;

    private static void Reload() => Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_CARD_DECOMPOSE);

    private static void AskForTimes(string action, string successText) =>
        Proxy.Ask<BaseVO>(action, [], _ => ShowTip(successText, Reload));

    private static void AskForAdvertTime() =>
        AskForTimes("AdServingService.watchAdAddSacrifice", "ads_watch_success");

    private void SetTimes(DecomposeTimes? fresh)
    {
        if (fresh != null && fresh != times)
            refreshEnd = EndOf(fresh.refreshCountDown);
        times = fresh;
    }

    private void UpdateTimeCountDown()
    {
        bool isDecomposing = curType == ViewType.Decompose;
        lab_DecomposeLeftTimes.SetActive(isDecomposing && times?.leftTimes > 0);
        watchAdObj.Active = isDecomposing && times is { IsAdActive: true };
        if (times != null)
        {
            lab_DecomposeLeftTimes.Text = DataStr.getString("CardSacrifice.Tips.1", times.leftTimes);
            adTitleLabel.Text = DataStr.getString(times.IsHaveWeekCard ? "ads_times_add" : "ads_play");
            adCountLabel.Text = FormattableString.Invariant($"{times.leftWatchCount}/{times.watchMax}");
        }

        countdown.LocalPosition = countdown.LocalPosition with { X = times is { IsAdActive: true } ? CountDownBesideAdvertX : CountDownX };
        countdown.SetActive(SecondsLeft > 0);
        if (SecondsLeft > 0)
            countdown.SetString(DataStr.getString("decomposition.cooldown") + "  ", "").SetCountDown(SecondsLeft, _ => OnCardStorageUpdate());
    }

    private void OnClickAd()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        if (times is { IsHaveWeekCard: true, IsClaimWeekCardReward: true })
            ShowTip("error.10995");
        else if (times is { IsHaveWeekCard: true })
            AskForTimes("AdServingService.claimSacrificeCount", "ads_recieve3");
        else if (times is not { IsWatchAdOver: false })
            ShowTip("error.10994");
        else if (VideoAdsManager.Instance.IsRewardedVideoAvailable())
            CurtainContainer.Instance?.ShowAnimation(() => VideoAdsManager.Instance.ShowRewardedVideo(AskForAdvertTime));
        else
            ShowTip("ads_no_ad");
    }
}
