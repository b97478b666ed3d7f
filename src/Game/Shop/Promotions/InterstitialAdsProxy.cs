namespace Game.Shop.Promotions;

/// <summary>Asks for promotional pop-ups and reports what the player did with them.</summary>
[StartupModel(41)]
public sealed class InterstitialAdsProxy() : Proxy(NAME)
{
    public const string NAME = "interstitialads_proxy";

    public void GetInterstitialAd(int triggers) =>
        Announce("GameService.getInterstitialAd", triggers, inBackground: true);

    public void GetTrigger(int triggers) => Announce("GameService.getTrigger", triggers, inBackground: false);

    public void TrackClick(InterstitialAdsVO popUp, bool justView) => Ask<BaseVO>(
        "GameService.trackInterstitialAdClick",
        new()
        {
            ["campaignId"] = Utils.IntToString(popUp.campaignId),
            ["creativeId"] = Utils.IntToString(popUp.creativeId),
            ["justView"] = justView ? "1" : "0",
        },
        inBackground: true);

    public void RecordTrigger(string triggerID) =>
        Ask<BaseVO>("GameService.recordBiTrigger", new() { ["triggerID"] = triggerID == "" ? "0" : triggerID }, inBackground: true);

    private void Announce(string action, int triggers, bool inBackground) => Ask<InterstitialAdsVO>(
        action,
        new() { ["triggerType"] = Utils.IntToString(triggers) },
        reply => SendNotification(ApplicationFacade.MODULE_INTERSTITIAL_ADS, reply),
        inBackground: inBackground);
}
