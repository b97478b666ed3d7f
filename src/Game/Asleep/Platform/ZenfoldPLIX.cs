namespace Game.Asleep.Platform;

/// <summary>The bridge to the overlay with the maker's accounts and rewards, for a scene that wants one. It hears the overlay's messages.</summary>
public class ZenfoldPLIX : Component
{
    private const string zenfoldPlixTesselVersion = "2.0.1";

    private IStrategy? _strategy;

    public IStrategy Strategy => _strategy ??= new NativeStrategy();

    public string Version => Strategy.Version ?? "Unknown";

    private static string EngineVersion => typeof(Component).Assembly.GetName().Version?.ToString(3) ?? "";

    public void PLIXConfig(string clientId, string mobileKey, string wskeUrl, bool increaseLogging) =>
        Strategy.Configure(clientId, mobileKey, wskeUrl, EngineVersion, zenfoldPlixTesselVersion, increaseLogging);

    public void PLIXInit() => Strategy.Init(Object.Name);

    public void PLIXStartGUI() => Strategy.ShowUI();

    public void PLIXLogin(string playerId, string playerCertificate, string? languageCode = null, string? countryCode = null) =>
        Strategy.Login(playerId, playerCertificate, languageCode, countryCode);

    public void PLIXLogRevenue(ZenfoldTransactionData data) => Strategy.LogRevenue(data);

    public void PLIXFulfillReward(string transactionId) => Strategy.FulfillReward(transactionId);

    public void PLIXSetRewardPayload(string payload) => Strategy.SetRewardPayload(payload);

    public void ZenfoldAccountStartGUI() => Strategy.ShowZenfoldAccountUI();

    public void SetZenfoldAccount(string authToken) => Strategy.SetZenfoldAccount(authToken);

    public void Logout() => Strategy.Logout();

    public void ZenfoldAccountLogin(bool showLoginUI) => Strategy.ZenfoldAccountLogin(showLoginUI);

    public virtual void PLIXOnReward(string message) => Log.Info("A reward of the overlay was redeemed: " + message);

    public virtual void PLIXOnVisibilityChange(string message)
    {
        bool isVisible = Json.ReadTree(message) is Dictionary<string, object?> state && state.GetValueOrDefault("visible") is true;
        foreach (var entry in Object.GetAll<ZenfoldPLIXBomb>())
            entry.PLIXOnVisibilityChange(isVisible);
    }

    public virtual void PLIXOnCertificateExpired(string message) => Log.Info("The player's certificate for the overlay has expired");

    // These two may carry the account's token, so only the fact is logged.
    public virtual void OnZenfoldLogin(string message) => Log.Info("The overlay has signed an account in");

    public virtual void OnZenfoldAccountError(string message) => Log.Warning("The overlay couldn't sign an account in");
}
