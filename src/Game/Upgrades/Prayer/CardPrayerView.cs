namespace Game.Upgrades.Prayer;

/// <summary>The chapel: the card that the player prays for above its candles, and beside it what guild mates ask for.</summary>
[StartupView(146, ApplicationFacade.MODULE_PRAYER, Template = "Views/Upgrades/Prayer")]
public sealed class CardPrayerView : Component
{
    private const int Rows = 8;

    // Where the altar stands, from the screen's middle.
    private const float BesideRequests = -288, Middle = -76;

    public TopStatusBar topStatusBar = null!;
    public Card cardView = null!;

    /// <summary>Stands in the card's place while no prayer runs.</summary>
    public ViewObject defaultCard = null!;

    /// <summary>The further the prayer has come, the more of these burn.</summary>
    public ViewObject[] flames = [];

    public Label lab_candleCounts = null!;
    public Label lab_prayerDays = null!;
    public Label lab_inviteTimes = null!;
    public PictureButton imgBtn_collectCard = null!;
    public PictureButton imgBtn_invite = null!;
    public RecyclingList inviteListWrapContent = null!;
    public ViewObject inviteInfoPrefab = null!;
    public ViewObject requests = null!;
    public ViewObject noRequests = null!;

    /// <summary>Beside the requests, or in the middle while there are none.</summary>
    public ViewObject altar = null!;

    public ViewObject go_mask = null!;
    public PrayerCardsView cardsModuleView = null!;
    public PrayerInviteView inviteView = null!;

    private PrayerDataVo prayerDataVo = new();
    private IShowView? secondView;

    /// <param name="refresh">The requests are the same as before, and the list stays where it is.</param>
    public void SetContent(PrayerDataVo? prayer, bool refresh)
    {
        bool isPraying = prayer.IsPraying();
        prayerDataVo = prayer ??= new PrayerDataVo();
        lab_candleCounts.Text = isPraying ? FormattableString.Invariant($"{prayer.candleCur} / {prayer.candleMax}") : " 0 / 0";
        lab_prayerDays.Text = DataStr.getString(LocalizationKey.PRAYER_INFO_DAYS, prayer.prayDays);
        lab_inviteTimes.Text = CountText(LocalizationKey.PRAYER_INFO_REQUEST_TIMES, prayer.inviteTimes);
        defaultCard.Active = !isPraying;
        cardView.SetActive(isPraying);
        cardView.SetDecorator(isPraying ? GDSProxy.Instance.gds_GetDeckItemVO(prayer.prayCardId) : null);
        // The first burns from the first candle on, the last one only with the last candle.
        for (int i = 0; i < flames.Length; i++)
            flames[i].Active = isPraying && i * (prayer.candleMax - 1) <= (prayer.candleCur - 1) * (flames.Length - 1);
        imgBtn_collectCard.isEnabled = isPraying && prayer.candleCur >= prayer.candleMax;
        imgBtn_invite.isEnabled = isPraying;
        inviteView.InviteTimes = prayer.inviteTimes;

        requests.Active = prayer.inviteInfo.Length > 0;
        noRequests.Active = !requests.Active;
        altar.LocalPosition = altar.LocalPosition with { X = requests.Active ? BesideRequests : Middle };
        if (!refresh)
            ResetRequests();
        foreach (var row in inviteListWrapContent.GetItemListComponents<PrayerInviteListItemView>() ?? [])
            row.SetContent(row.Request, prayer.prayTimes > 0);
    }

    public void ShowSecondView(PrayCardsVo cards)
    {
        Show(cardsModuleView);
        cardsModuleView.SetContent(cards, prayerDataVo.IsPraying());
    }

    public void ShowSecondView(InviteMembersVo members)
    {
        Show(inviteView);
        inviteView.SetContent(members);
    }

    /// <summary>Closes the open window.</summary>
    public void ResetView() => secondView?.ShowView(false);

    internal static string CountText(string key, int count) => DataStr.getString(key) + " : " + Utils.IntToString(count);

    protected override void FirstShown()
    {
        topStatusBar.HideAll();
        cardsModuleView.SetButtonLabel(DataStr.getString("pray.title.pray"));
        cardsModuleView.OnPrayerClick = card =>
        {
            SoundHelper.PlaySFX(SoundName.ON_ITEMANIM);
            Send(ApplicationFacade.MODULE_PRAYER_CHOOSE_CARD, card);
            return true;
        };
        cardsModuleView.OnShow = inviteView.OnShow = isShown => go_mask.Active = isShown;
        inviteListWrapContent.OnItemCreate = row => row.Get<PrayerInviteListItemView>()!.OnPrayerClick = OnInviteItemPrayer;
        inviteListWrapContent.OnItemCreateDone = ResetRequests;
        inviteListWrapContent.OnItemMoved = FillRow;
        inviteListWrapContent.InitItem(inviteInfoPrefab, Rows);
        SetContent(null, refresh: true);
    }

    protected override void Enabled()
    {
        topStatusBar.ShowTitle(true, DataStr.getString("pray.title.pray"));
        topStatusBar.TakeBackKey(true);
    }

    protected override void Disabled() => topStatusBar.TakeBackKey(false);

    private static void Send(string notification, object? body = null, string? type = null) =>
        ApplicationFacade.Instance.SendNotification(notification, body, type);

    private void Show(IShowView window)
    {
        ResetView();
        secondView = window;
        window.ShowView(true);
    }

    private void ResetRequests()
    {
        inviteListWrapContent.SetMaxCount(prayerDataVo.inviteInfo.Length);
        inviteListWrapContent.ResetPosition(true);
        for (int i = 0; i < inviteListWrapContent.ItemList.Count; i++)
            FillRow(inviteListWrapContent.ItemList[i], i);
    }

    private void FillRow(ViewObject row, int index) =>
        row.Get<PrayerInviteListItemView>()!.SetContent(prayerDataVo.inviteInfo.ElementAtOrDefault(index), prayerDataVo.prayTimes > 0);

    private void OnInviteItemPrayer(PrayerInviteListItemView row)
    {
        if (prayerDataVo.prayTimes < 1)
            return;
        int inviteId = row.PlayerUid;
        string question = DataStr.getString("pray.tips.help") + "\n\n" + CountText("pray.Information.helpTimes", prayerDataVo.prayTimes);
        new ConfirmationVO(question, "", ConfirmationVO.BUTTON_OK_CANCEL).SetOkClickHandler(() =>
        {
            row.imgBtn_Invite.SetActive(false);
            SoundHelper.PlaySFX(SoundName.ON_ITEMANIM);
            Send(ApplicationFacade.MODULE_PRAYER_PRAYER_FOR_OTHER, inviteId);
        }).ShowConfirmView();
    }

    private void OnCardClick()
    {
        if (prayerDataVo.IsPraying())
            Send(ApplicationFacade.SHOW_CARD_BROWSER, cardView.mData);
        else
            Send(ApplicationFacade.MODULE_PRAYER_GET_CARDS, type: NotificationType.SEND_REQUEST);
    }

    private void OnInviteClick() => Send(ApplicationFacade.MODULE_PRAYER_GET_INVITE_LIST, type: NotificationType.SEND_REQUEST);

    private void OnCollectClick() => Send(ApplicationFacade.MODULE_PRAYER_COLLECT_CARD);
}
