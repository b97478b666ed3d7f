namespace Game.Platform.Overlay;

/// <summary>Reaches the overlay through the native layer, which may as well log the calls or lack the overlay altogether.</summary>
public sealed class NativeStrategy : IStrategy
{
    public const string Session = "com.zenfold.plix.tessel.TesselZenfoldSession";
    public const string Activity = "com.zenfold.plix.PlixActivity";

    private string? version;

    public string? Version => version ??= ZAndroidTool.callStatic<string>(Session, "getVersion") is { } text ? "Android " + text : null;

    public void Init(string viewObjectName)
    {
        Call("init", null, null);
        Call("setReceiverObjectName", viewObjectName);
    }

    public void ShowUI() => ZAndroidTool.callStatic(Activity, "startActivity");

    public void Configure(
        string clientId, string mobileKey, string wskeUrl, string tesselVersion, string zenfoldPlixTesselVersion, bool increaseLogging) =>
        Call("config", clientId, mobileKey, wskeUrl, tesselVersion, zenfoldPlixTesselVersion, increaseLogging);

    public void Login(string playerId, string playerCertificate, string? languageCode, string? countryCode)
    {
        if (string.IsNullOrEmpty(languageCode) || string.IsNullOrEmpty(countryCode))
        {
            var device = ZPlatform.getDeviceInfo();
            (languageCode, countryCode) = (device.systemLanguage, device.country_code);
            Log.Info($"Got locale from Android: {languageCode}_{countryCode}");
        }

        Call("login", playerId, playerCertificate, $"{languageCode}_{countryCode}");
    }

    public void LogRevenue(ZenfoldTransactionData data) => Call("createRevenueEvent", Json.Write(new Dictionary<string, string?>
    {
        ["packageName"] = data.PackageName,
        ["orderId"] = data.OrderId,
        ["productId"] = data.ProductId,
        ["developerPayload"] = data.DeveloperPayload,
        ["purchaseTime"] = data.PurchaseTime,
        ["purchaseState"] = data.PurchaseState,
        ["purchaseToken"] = data.PurchaseToken,
    }));

    public void FulfillReward(string transactionId) => Call("fulfillReward", transactionId);

    public void SetRewardPayload(string payload) => Call("setRewardPayload", payload);

    public void ShowZenfoldAccountUI() => Call("showZenfoldAccountUI");

    public void SetZenfoldAccount(string authToken) => Call("setZenfoldAccount", authToken);

    public void Logout() => Call("logout");

    public void ZenfoldAccountLogin(bool showLoginUI) => Call("zenfoldAccountLogin", showLoginUI);

    private static void Call(string method, params object?[] arguments) => ZAndroidTool.callStatic(Session, method, arguments);
}
