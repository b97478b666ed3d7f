namespace Game.Shop.Promotions;

/// <summary>Asks for promotional pop-ups and reports what the player did with them.</summary>
[StartupModel(41)]
public sealed class InterstitialAdsProxy() : Proxy(NAME)
{
    public const string NAME = "interstitialads_proxy";

    public void GetInterstitialAd(int triggers) =>
        Announce("GameService.getInterstitialAd", new() { ["ignoreRetry"] = "true", ["triggerType"] = Utils.IntToString(triggers) });

    public void GetTrigger(int triggers) => Announce("GameService.getTrigger", new() { ["triggerType"] = Utils.IntToString(triggers) });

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

    private void Announce(string action, Dictionary<string, string?> parameters) =>
        Ask<InterstitialAdsVO>(action, parameters, reply => SendNotification(ApplicationFacade.MODULE_INTERSTITIAL_ADS, reply));
}
