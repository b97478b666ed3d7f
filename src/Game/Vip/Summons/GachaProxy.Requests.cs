namespace Game.Vip.Summons;

// What is asked of the server. The offer that a request is about travels with it, so that requests may overlap.
public partial class GachaProxy
{
    /// <summary>Requests go to a path for each action, else all to one gateway.</summary>
    public static bool GACHA_SERVICE_POST = true;

    /// <param name="focusGachaId">The offer to scroll to; <see cref="NoFocus"/> for none.</param>
    public void GetGacha(string? focusGachaId) => Ask<GachaListVO>("GachaService.getGacha", [], reply =>
    {
        gachaList = reply;
        (reply.focusGachaId, reply.resetPosition) = (focusGachaId, resetPosition);
        SendNotification(ApplicationFacade.GET_GACHA_OK, reply);
    });

    /// <param name="targetId">The marked card; empty for none.</param>
    public void DoGacha(string? gachaId, string targetId = "") =>
        Ask<GachaResultVO>("GachaService.doGacha", new(Offer(gachaId)) { ["targetId"] = targetId }, OnSummoned, ForgetBoard, OnRefused);

    public void DoBoxGacha(string? gachaId)
    {
        Ask<GachaResultVO>("GachaService.doBoxGacha", Box(gachaId), OnSummoned, ForgetBoard, OnRefused);

        // The box holds less now, so the screen has to fetch its offers anew.
        SendNotification(ApplicationFacade.REFRESH_GACHA_PANEL, true);
    }

    /// <summary>Fills a box again.</summary>
    public void ResetGacha(string? gachaId) => Ask<BaseVO>(
        "GachaService.resetBoxGacha", Box(gachaId), _ => SendNotification(ApplicationFacade.REFRESH_GACHA_PANEL_IMMEDIATELY, true));

    public void GetBoxGachaReward(GachaItemVO offer) =>
        Ask<BoxGachaRewardVO>("GachaService.getBoxGachaReward", new() { ["boxgachaId"] = offer.gachaId }, reply =>
        {
            reply.gachaItem = offer;
            reply.BuildDeck();
            SendNotification(ApplicationFacade.SHOW_BOX_GACHA, reply);
        });

    public void GetGachaEvent() => Ask<GachaEventsVO>(
        "GachaService.getGachaEvent", [], reply => SendNotification(ApplicationFacade.GET_GACHA_EVENT, reply));

    /// <summary>Exchanges a summoned card for another one.</summary>
    public void DoGachaVipRetry(DeckItemVO card, string targetId = "") => Ask<GachaResultVO>(
        "GachaService.doVipGachaRetry",
        new() { ["UDID"] = ApplicationVO.UDID, ["cardId"] = Utils.IntToString(card.id), ["targetId"] = targetId },
        ShowResult);

    /// <summary>Opens the choice of the card that comes more often.</summary>
    public void GetTargetGacha(GachaItemVO offer) => Ask<TargetGachaVO>("GachaService.getTargetGacha", Offer(offer.gachaId), reply =>
    {
        reply.fixData(offer.gachaId, offer.addRate, offer.TargetId, offer.stars);
        reply.isInVipGacha = offer.isInVipGacha;
        SendNotification(ApplicationFacade.MODULE_TARGET_GACHA_RET, reply);
    });

    private void OnSummoned(GachaResultVO result)
    {
        ShowResult(result);
        SocialEventLogger.logEvent("gacha_plays", 1, new() { ["uid"] = PlayerInfoProxy.GetPlayerInfo()?.uid, ["gachaId"] = result.curGachaId });
    }

    /// <summary>The offer may be over, or another window has used it.</summary>
    private void OnRefused(BaseVO refusal) => SendNotification(ApplicationFacade.REFRESH_GACHA_PANEL_IMMEDIATELY, true);

    /// <summary>No result is coming, and what else is revealed needs no board.</summary>
    private void ForgetBoard() => isMultiShow = false;

    private void ShowResult(GachaResultVO result)
    {
        (gachaCanRetry, gachaRetryCount) = (result.gachaCanRetry, result.gachaRetryCount);
        SendNotification(ApplicationFacade.DO_GACHA_OK, result);
    }

    private static Dictionary<string, string?> Offer(string? gachaId) => new() { ["gachaId"] = gachaId, ["UDID"] = ApplicationVO.UDID };

    private static Dictionary<string, string?> Box(string? gachaId) => new(Offer(gachaId)) { ["mobileId"] = ApplicationVO.mobileId };
}
