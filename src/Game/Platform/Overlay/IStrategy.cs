namespace Game.Platform.Overlay;

/// <summary>How a platform reaches the overlay with the maker's accounts and rewards.</summary>
public interface IStrategy
{
    string? Version { get; }

    /// <param name="viewObjectName">The object that hears the overlay's messages.</param>
    void Init(string viewObjectName);

    void ShowUI();

    void Configure(string clientId, string mobileKey, string wskeUrl, string tesselVersion, string zenfoldPlixTesselVersion, bool increaseLogging);

    void Login(string playerId, string playerCertificate, string? languageCode, string? countryCode);

    void LogRevenue(ZenfoldTransactionData data);

    void FulfillReward(string transactionId);

    void SetRewardPayload(string payload);

    void ShowZenfoldAccountUI();

    void SetZenfoldAccount(string authToken);

    void Logout();

    void ZenfoldAccountLogin(bool showLoginUI);
}
