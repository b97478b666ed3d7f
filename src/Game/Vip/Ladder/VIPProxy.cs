namespace Game.Vip.Ladder;

/// <summary>Asks the server for all that the VIP screen shows and does, and passes each reply on.</summary>
[StartupModel(43)]
public class VIPProxy() : BaseProxy(NAME)
{
    public const string NAME = "VIPProxy";

    /// <summary>A turn of the wheel was refused or got no answer.</summary>
    public const string SUMMON_FAILED = "notification_vip_summon_failed";

    private string? gachaId;
    private string targetId = "";

    public static VIPProxy Instance => ProxyManager.GetProxy<VIPProxy>()!;

    public void GetVIPPacksList() => Ask<VIPPacksVO>(GameForm("GameService.getVIPPacks"), ApplicationFacade.NOTIFICATION_GET_VIP_PACKS_REPLY);

    public void GetVIPGiftsList() => Ask<VIPGiftPacksVO>(GameForm("GameService.vipGiftInfo"), ApplicationFacade.NOTIFICATION_GET_VIP_GIFTS_REPLY);

    public void GetVIPIntrosList() => Ask<VIPIntroVO>(GameForm("GameService.vipIntroInfo"), ApplicationFacade.NOTIFICATION_GET_VIP_INTROS_REPLY);

    public void GetVIPGachaList() => Ask<VIPGachaVO>(
        GenDic("GachaService.enterVipSummon", "api/gacha/entervipsummon.php"), ApplicationFacade.NOTIFICATION_GET_VIP_GACHA_REPLY);

    /// <summary>Names the offer and the marked card of the turns to come.</summary>
    public void SetSummonId(string? gachaId, string targetId) => (this.gachaId, this.targetId) = (gachaId, targetId);

    public void VipSummon()
    {
        Dictionary<string, string?> form = GenDic("GachaService.doVipSummon", "api/gacha/dovipsummon.php");
        form["gachaId"] = gachaId;
        form["targetId"] = targetId;
        Post<VIPGachaResultVO>(
            form,
            reply => SendNotification(ApplicationFacade.NOTIFICATION_VIP_SUMMON_REPLY, reply),
            _ =>
            {
                SendNotification(SUMMON_FAILED);
                return true;
            },
            noAnswer: () => SendNotification(SUMMON_FAILED));
    }

    public void VipGachaRetry(DeckItemVO card, string targetId)
    {
        Dictionary<string, string?> form = GenDic("GachaService.doVipGachaRetry", "api/gacha/dogacha.php");
        form["UDID"] = ApplicationVO.UDID;
        form["cardId"] = Utils.IntToString(card.id);
        form["targetId"] = targetId;
        Ask<GachaResultVO>(form, ApplicationFacade.NOTIFICATION_VIP_GACHA_RETRY_REPLY);
    }

    public void VipSummonHistory() => Ask<VipGachaEventsVO>(
        GenDic("GachaService.vipSummonHistory", "api/gacha/vipsummonhistory.php"), ApplicationFacade.NOTIFICATION_VIP_SUMMON_HISTORY_REPLY);

    public void VipExchange(int exchangeIndex)
    {
        Dictionary<string, string?> form = GenDic("GachaService.vipExchange", "api/gacha/vipexchange.php");
        form["exchangeId"] = Utils.IntToString(exchangeIndex);
        Do(form, ApplicationFacade.NOTIFICATION_VIP_EXCHANGE_REPLY);
    }

    public void BuyVIPPack(int packId) => Ask<ItemsVO>(PackForm(packId), ApplicationFacade.NOTIFICATION_BUY_VIP_PACK_REPLY);

    public void OnUseVIPItem(int itemId) => Do(PackForm(itemId), ApplicationFacade.NOTIFICATION_USE_VIP_ITEM_REPLY);

    public void ClaimVIPWeeklyGifts() => Do(GameForm("GameService.vipDrawWeeklyGift"), ApplicationFacade.NOTIFICATION_CLAIM_WEEKLY_GIFT_REPLY);

    public void ClaimVIPMonthlyGift() => Ask<VIPGiftPacksVO>(GameForm("GameService.vipDrawMonthlyGift"), ApplicationFacade.NOTIFICATION_CLAIM_MONTHLY_GIFT_REPLY);

    private Dictionary<string, string?> GameForm(string action) => GenDic(action, RequestConsts.Gateway);

    private Dictionary<string, string?> PackForm(int itemId)
    {
        Dictionary<string, string?> form = GameForm("GameService.vipBuyVip");
        form["itemId"] = Utils.IntToString(itemId);
        return form;
    }

    private void Ask<T>(Dictionary<string, string?> form, string answer) where T : BaseVO, new() => Post<T>(form, reply => SendNotification(answer, reply));

    private void Do(Dictionary<string, string?> form, string done) => Post<BaseVO>(form, _ => SendNotification(done));
}
