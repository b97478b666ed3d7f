namespace Game.Vip.Ladder;

/// <summary>Asks the server for all that the VIP screen shows and does, and passes each reply on.</summary>
[StartupModel(43)]
public sealed class VIPProxy() : Proxy(NAME)
{
    public const string NAME = "VIPProxy";

    /// <summary>A turn of the wheel was refused or got no answer.</summary>
    public const string SUMMON_FAILED = "notification_vip_summon_failed";

    private string? gachaId;
    private string targetId = "";

    public static VIPProxy Instance => ProxyManager.GetProxy<VIPProxy>()!;

    public void GetVIPPacksList() =>
        Ask<VIPPacksVO>("GameService.getVIPPacks", [], reply => SendNotification(ApplicationFacade.NOTIFICATION_GET_VIP_PACKS_REPLY, reply));

    public void GetVIPGiftsList() =>
        Ask<VIPGiftPacksVO>("GameService.vipGiftInfo", [], reply => SendNotification(ApplicationFacade.NOTIFICATION_GET_VIP_GIFTS_REPLY, reply));

    public void GetVIPIntrosList() =>
        Ask<VIPIntroVO>("GameService.vipIntroInfo", [], reply => SendNotification(ApplicationFacade.NOTIFICATION_GET_VIP_INTROS_REPLY, reply));

    public void GetVIPGachaList() => Ask<VIPGachaVO>(
        "GachaService.enterVipSummon", [], reply => SendNotification(ApplicationFacade.NOTIFICATION_GET_VIP_GACHA_REPLY, reply));

    /// <summary>Names the offer and the marked card of the turns to come.</summary>
    public void SetSummonId(string? gachaId, string targetId) => (this.gachaId, this.targetId) = (gachaId, targetId);

    public void VipSummon() => Ask<VIPGachaResultVO>(
        "GachaService.doVipSummon", new() { ["gachaId"] = gachaId, ["targetId"] = targetId },
        reply => SendNotification(ApplicationFacade.NOTIFICATION_VIP_SUMMON_REPLY, reply),
        failed: () => SendNotification(SUMMON_FAILED));

    public void VipGachaRetry(DeckItemVO card, string targetId) => Ask<GachaResultVO>(
        "GachaService.doVipGachaRetry",
        new() { ["UDID"] = ApplicationVO.UDID, ["cardId"] = Utils.IntToString(card.id), ["targetId"] = targetId },
        reply => SendNotification(ApplicationFacade.NOTIFICATION_VIP_GACHA_RETRY_REPLY, reply));

    public void VipSummonHistory() => Ask<VipGachaEventsVO>(
        "GachaService.vipSummonHistory", [], reply => SendNotification(ApplicationFacade.NOTIFICATION_VIP_SUMMON_HISTORY_REPLY, reply));

    public void VipExchange(int exchangeIndex) => Ask<BaseVO>(
        "GachaService.vipExchange",
        new() { ["exchangeId"] = Utils.IntToString(exchangeIndex) },
        _ => SendNotification(ApplicationFacade.NOTIFICATION_VIP_EXCHANGE_REPLY));

    public void BuyVIPPack(int packId) =>
        BuyVip<ItemsVO>(packId, isUse: false, reply => SendNotification(ApplicationFacade.NOTIFICATION_BUY_VIP_PACK_REPLY, reply));

    public void OnUseVIPItem(int itemId) =>
        BuyVip<BaseVO>(itemId, isUse: true, _ => SendNotification(ApplicationFacade.NOTIFICATION_USE_VIP_ITEM_REPLY));

    public void ClaimVIPWeeklyGifts() =>
        Ask<BaseVO>("GameService.vipDrawWeeklyGift", [], _ => SendNotification(ApplicationFacade.NOTIFICATION_CLAIM_WEEKLY_GIFT_REPLY));

    public void ClaimVIPMonthlyGift() =>
        Ask<VIPGiftPacksVO>(
            "GameService.vipDrawMonthlyGift", [], reply => SendNotification(ApplicationFacade.NOTIFICATION_CLAIM_MONTHLY_GIFT_REPLY, reply));

    private static void BuyVip<T>(int itemId, bool isUse, CompleteCallBack<T> bought) where T : BaseVO =>
        Ask("GameService.vipBuyVip", new() { ["itemId"] = Utils.IntToString(itemId), ["isUse"] = isUse ? "1" : "0" }, bought);
}
