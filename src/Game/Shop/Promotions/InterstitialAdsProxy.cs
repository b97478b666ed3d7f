namespace Game.Shop.Promotions;

/// <summary>Asks for promotional pop-ups and reports what the player did with them.</summary>
[StartupModel(41)]
public sealed class InterstitialAdsProxy() : Proxy(NAME)
{
    public const string NAME = "interstitialads_proxy";

    private const string TriggerPath = "api/game/gettriggerinfo.php";

    public void GetInterstitialAd(int triggers) => Ask(
        "api/game/getinterstitialad.php",
        new() { ["action"] = "GameService.getInterstitialAd", ["ignoreRetry"] = "true", ["triggerType"] = Utils.IntToString(triggers) });

    public void GetTrigger(int triggers) => Ask(TriggerPath, new() { ["action"] = "GameService.getTrigger", ["triggerType"] = Utils.IntToString(triggers) });

    public void TrackClick(InterstitialAdsVO popUp, bool justView) => Tell("api/game/trackinterstitialadclick.php", new()
    {
        ["action"] = "GameService.trackInterstitialAdClick",
        ["campaignId"] = Utils.IntToString(popUp.campaignId),
        ["creativeId"] = Utils.IntToString(popUp.creativeId),
        ["justView"] = justView ? "1" : "0",
    });

    public void RecordTrigger(string triggerID) =>
        Tell(TriggerPath, new() { ["action"] = "GameService.recordBiTrigger", ["triggerID"] = triggerID == "" ? "0" : triggerID });

    private static void Tell(string path, Dictionary<string, string?> form)
    {
        form["ignoreRetry"] = "true";
        DServerConnection.instance.Post<BaseVO>(ApplicationProxy.PathOr(path), form);
    }

    private void Ask(string path, Dictionary<string, string?> form) => DServerConnection.instance.Post<InterstitialAdsVO>(
        ApplicationProxy.PathOr(path), form, reply => SendNotification(ApplicationFacade.MODULE_INTERSTITIAL_ADS, reply));
}
