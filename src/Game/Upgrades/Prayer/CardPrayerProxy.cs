namespace Game.Upgrades.Prayer;

/// <summary>The player's prayer. After its own requests it adjusts its copy, and after a refusal it asks anew.</summary>
[StartupModel(66)]
public sealed class CardPrayerProxy() : Proxy(ApplicationFacade.MODULE_PRAYER)
{
    private PrayCardsVo? prayCards;

    public PrayerDataVo? prayerDataVo { get; private set; }

    public void GetCardPrayerData() => Load(inBackground: false);

    /// <summary>The player goes on meanwhile.</summary>
    public void LookAgain() => Load(inBackground: true);

    public void GetPrayerCards()
    {
        if (prayCards != null)
            SendNotification(ApplicationFacade.MODULE_PRAYER_GET_CARDS, prayCards, NotificationType.SERVER_RESPONSE);
        else
            Ask<PrayCardsVo>(
                "PrayService.getCards", [],
                reply => SendNotification(ApplicationFacade.MODULE_PRAYER_GET_CARDS, prayCards = reply, NotificationType.SERVER_RESPONSE));
    }

    public void GetInviteList() => Ask<InviteMembersVo>(
        "GuildService.getMembersFromUid", [],
        reply => SendNotification(ApplicationFacade.MODULE_PRAYER_GET_INVITE_LIST, reply, NotificationType.SERVER_RESPONSE));

    public void SendChooseCard(PrayCardItemVo card) => Change(
        "PrayService.sendPrayerCard", new() { ["cardId"] = Utils.IntToString(card.cardId) },
        prayer => (prayer.prayCardId, prayer.candleMax, prayer.candleCur, prayer.prayDays) = (card.cardId, card.candleMax, 0, 1));

    public void SendInviteInfo(PrayerMembers member) => Ask<InviteSuccessVo>(
        "PrayService.sendInvite", new() { ["playerId"] = Utils.IntToString(member.uid) },
        reply => Refresh(prayer => prayer.inviteTimes = reply.inviteTimes),
        refused: _ => AfterTheMessage(() =>
        {
            GetCardPrayerData();
            GetInviteList();
        }));

    public void StopPrayer()
    {
        if (prayerDataVo.IsPraying())
            Change("PrayService.sendStop", [], CleanPrayerCardData);
    }

    public void GetReward()
    {
        if (!prayerDataVo.IsPraying())
            return;
        var result = new GachaResultVO { drop = new DropVO { cardList = GDSProxy.Instance.gds_GetMulitCard([prayerDataVo.prayCardId]) } };
        Ask<BaseVO>("PrayService.getReward", [], _ =>
        {
            Refresh(CleanPrayerCardData);
            SendNotification(ApplicationFacade.MODULE_GACHA_SUMMARY_ONLYSHOW, result, NotificationType.SERVER_RESPONSE);
        }, refused: _ => AfterTheMessage(GetCardPrayerData));
    }

    public void SendPrayerForOther(int inviteId) => Change("PrayService.sendPray", new() { ["inviteId"] = Utils.IntToString(inviteId) }, prayer =>
    {
        Array.Find(prayer.inviteInfo, request => request.inviteId == inviteId && request.inviteState == InviteInfoVo.Open)?.inviteState =
            InviteInfoVo.Answered;
        prayer.prayTimes--;
        OneWaitsLess();
    });

    public void Release() => (prayerDataVo, prayCards) = (null, null);

    private static void CleanPrayerCardData(PrayerDataVo prayer)
    {
        if (prayer.candleCur >= prayer.candleMax)
            OneWaitsLess();
        (prayer.prayCardId, prayer.candleMax, prayer.prayDays) = (0, 0, 0);
    }

    // The home screen may be shown again from the data that it has.
    private static void OneWaitsLess()
    {
        if (ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO is { prayBeInvited: > 0 } home)
            home.prayBeInvited--;
    }

    private void Load(bool inBackground) => Ask<PrayerData>("PrayService.enter", [], reply =>
    {
        prayerDataVo = reply.prayData;
        SendNotification(ApplicationFacade.MODULE_PRAYER_GET_DATA, prayerDataVo, bool.FalseString);
    }, inBackground: inBackground);

    private void Change(string action, Dictionary<string, string?> parameters, Action<PrayerDataVo> change) =>
        Ask<BaseVO>(action, parameters, _ => Refresh(change), refused: _ => AfterTheMessage(GetCardPrayerData));

    private void Refresh(Action<PrayerDataVo> change)
    {
        if (prayerDataVo != null)
            change(prayerDataVo);
        SendNotification(ApplicationFacade.MODULE_PRAYER_GET_DATA, prayerDataVo, bool.TrueString);
    }

    /// <summary>Loads something anew once the player has read why a request was refused.</summary>
    private void AfterTheMessage(Action reload) => SendNotification(ApplicationFacade.LISTENER_CONFIRMATION, new ConfirmCallback(isOk =>
    {
        if (isOk)
            reload();
    }));
}
