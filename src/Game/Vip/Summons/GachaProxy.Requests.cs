namespace Game.Vip.Summons;

// What is asked of the server. The offer that a request is about travels with it, so that requests may overlap.
public partial class GachaProxy
{
    private const string ListPath = "api/gacha/getgacha.php";
    private const string SummonPath = "api/gacha/dogacha.php";

    /// <summary>Requests go to a path for each action, else all to one gateway.</summary>
    public static bool GACHA_SERVICE_POST = true;

    /// <param name="focusGachaId">The offer to scroll to; <see cref="NoFocus"/> for none.</param>
    public void GetGacha(string? focusGachaId) => Post<GachaListVO>(Form("GachaService.getGacha", ListPath), reply =>
    {
        gachaList = reply;
        (reply.focusGachaId, reply.resetPosition) = (focusGachaId, resetPosition);
        SendNotification(ApplicationFacade.GET_GACHA_OK, reply);
    });

    /// <param name="targetId">The marked card; empty for none.</param>
    public void DoGacha(string? gachaId, string targetId = "")
    {
        Dictionary<string, string?> form = OfferForm("GachaService.doGacha", gachaId);
        form["targetId"] = targetId;
        Post<GachaResultVO>(form, OnSummoned, OnRefused, noAnswer: ForgetBoard);
    }

    public void DoBoxGacha(string? gachaId)
    {
        Post<GachaResultVO>(BoxForm("GachaService.doBoxGacha", gachaId), OnSummoned, OnRefused, noAnswer: ForgetBoard);

        // The box holds less now, so the screen has to fetch its offers anew.
        SendNotification(ApplicationFacade.REFRESH_GACHA_PANEL, true);
    }

    /// <summary>Fills a box again.</summary>
    public void ResetGacha(string? gachaId) => Post<BaseVO>(
        BoxForm("GachaService.resetBoxGacha", gachaId), _ => SendNotification(ApplicationFacade.REFRESH_GACHA_PANEL_IMMEDIATELY, true));

    public void GetBoxGachaReward(GachaItemVO offer)
    {
        Dictionary<string, string?> form = Form("GachaService.getBoxGachaReward", ListPath);
        form["boxgachaId"] = offer.gachaId;
        Post<BoxGachaRewardVO>(form, reply =>
        {
            reply.gachaItem = offer;
            reply.BuildDeck();
            SendNotification(ApplicationFacade.SHOW_BOX_GACHA, reply);
        });
    }

    public void GetGachaEvent() => Post<GachaEventsVO>(
        Form("GachaService.getGachaEvent", "api/gacha/getgachaevent.php"), reply => SendNotification(ApplicationFacade.GET_GACHA_EVENT, reply));

    /// <summary>Exchanges a summoned card for another one.</summary>
    public void DoGachaVipRetry(DeckItemVO card, string targetId = "")
    {
        Dictionary<string, string?> form = Form("GachaService.doVipGachaRetry", SummonPath);
        form["UDID"] = ApplicationVO.UDID;
        form["cardId"] = Utils.IntToString(card.id);
        form["targetId"] = targetId;
        Post<GachaResultVO>(form, ShowResult);
    }

    /// <summary>Opens the choice of the card that comes more often.</summary>
    public void GetTargetGacha(GachaItemVO offer) => Post<TargetGachaVO>(OfferForm("GachaService.getTargetGacha", offer.gachaId), reply =>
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
    private bool OnRefused(object reply)
    {
        ForgetBoard();
        SendNotification(ApplicationFacade.REFRESH_GACHA_PANEL_IMMEDIATELY, true);
        return false;
    }

    /// <summary>No result is coming, and what else is revealed needs no board.</summary>
    private void ForgetBoard() => isMultiShow = false;

    private void ShowResult(GachaResultVO result)
    {
        (gachaCanRetry, gachaRetryCount) = (result.gachaCanRetry, result.gachaRetryCount);
        SendNotification(ApplicationFacade.DO_GACHA_OK, result);
    }

    private Dictionary<string, string?> Form(string action, string path) => GenDic(action, GACHA_SERVICE_POST ? path : RequestConsts.Gateway);

    private Dictionary<string, string?> OfferForm(string action, string? gachaId)
    {
        Dictionary<string, string?> form = Form(action, SummonPath);
        form["gachaId"] = gachaId;
        form["UDID"] = ApplicationVO.UDID;
        return form;
    }

    private Dictionary<string, string?> BoxForm(string action, string? gachaId)
    {
        Dictionary<string, string?> form = OfferForm(action, gachaId);
        form["mobileId"] = ApplicationVO.mobileId;
        return form;
    }
}
