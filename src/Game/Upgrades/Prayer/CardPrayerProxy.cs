namespace Game.Upgrades.Prayer;

/// <summary>The player's prayer. After its own requests it adjusts its copy, and after a refusal it asks anew.</summary>
[StartupModel(66)]
public class CardPrayerProxy() : BaseProxy(ApplicationFacade.MODULE_PRAYER)
{
    /// <summary>The type of a notification that brings an answer.</summary>
    public const string Answer = "server_response";

    /// <summary>The type of a notification that asks for one.</summary>
    public const string Question = "send_request";

    private PrayCardsVo? prayCards;

    public PrayerDataVo? prayerDataVo { get; private set; }

    public void GetCardPrayerData() => Post<PrayerData>(GenDic("PrayService.enter", "api/pray/getpraydata.php"), reply =>
    {
        prayerDataVo = reply.prayData;
        SendNotification(ApplicationFacade.MODULE_PRAYER_GET_DATA, prayerDataVo, bool.FalseString);
    });

    public void GetPrayerCards()
    {
        if (prayCards != null)
            SendNotification(ApplicationFacade.MODULE_PRAYER_GET_CARDS, prayCards, Answer);
        else
            Post<PrayCardsVo>(GenDic("PrayService.getCards", "api/pray/getpraycards.php"),
                reply => SendNotification(ApplicationFacade.MODULE_PRAYER_GET_CARDS, prayCards = reply, Answer));
    }

    public void GetInviteList() => Post<InviteMembersVo>(
        GenDic("GuildService.getMembersFromUid", "api/guild/getmembers.php"),
        reply => SendNotification(ApplicationFacade.MODULE_PRAYER_GET_INVITE_LIST, reply, Answer));

    public void SendChooseCard(PrayCardItemVo card) => Change(
        Form("PrayService.sendPrayerCard", "api/pray/sendPrayerCard.php", "cardId", card.cardId),
        prayer => (prayer.prayCardId, prayer.candleMax, prayer.candleCur, prayer.prayDays) = (card.cardId, card.candleMax, 0, 1));

    public void SendInviteInfo(PrayerMembers member) => Post<InviteSuccessVo>(
        Form("PrayService.sendInvite", "api/pray/sendInviteInfo.php", "playerId", member.uid),
        reply => Refresh(prayer => prayer.inviteTimes = reply.inviteTimes),
        AfterTheMessage(GetInviteList));

    public void StopPrayer()
    {
        if (prayerDataVo.IsPraying())
            Change(GenDic("PrayService.sendStop", "api/pray/sendStopInfo.php"), CleanPrayerCardData);
    }

    public void GetReward()
    {
        if (!prayerDataVo.IsPraying())
            return;
        var result = new GachaResultVO { drop = new DropVO { cardList = GDSProxy.Instance.gds_GetMulitCard([prayerDataVo.prayCardId]) } };
        Post<BaseVO>(GenDic("PrayService.getReward", "api/pray/getReward.php"), _ =>
        {
            Refresh(CleanPrayerCardData);
            SendNotification(ApplicationFacade.MODULE_GACHA_SUMMARY_ONLYSHOW, result, Answer);
        }, AfterTheMessage(GetCardPrayerData));
    }

    public void SendPrayerForOther(int inviteId) => Change(Form("PrayService.sendPray", "api/pray/sendPrayInfo.php", "inviteId", inviteId), prayer =>
    {
        Array.Find(prayer.inviteInfo, request => request.inviteId == inviteId && request.inviteState == InviteInfoVo.Open)?.inviteState = InviteInfoVo.Answered;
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

    private Dictionary<string, string?> Form(string action, string path, string name, int value)
    {
        Dictionary<string, string?> form = GenDic(action, path);
        form[name] = Utils.IntToString(value);
        return form;
    }

    private void Change(Dictionary<string, string?> form, Action<PrayerDataVo> change) =>
        Post<BaseVO>(form, _ => Refresh(change), AfterTheMessage(GetCardPrayerData));

    private void Refresh(Action<PrayerDataVo> change)
    {
        if (prayerDataVo != null)
            change(prayerDataVo);
        SendNotification(ApplicationFacade.MODULE_PRAYER_GET_DATA, prayerDataVo, bool.TrueString);
    }

    /// <summary>Loads something anew once the player has read why a request was refused.</summary>
    private ErrorCallBack AfterTheMessage(Action reload) => _ =>
    {
        SendNotification(ApplicationFacade.LISTENER_CONFIRMATION, new ConfirmCallback(isOk =>
        {
            if (isOk)
                reload();
        }));
        return true;
    };
}
