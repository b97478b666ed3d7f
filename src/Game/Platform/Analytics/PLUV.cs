namespace Game.Platform.Analytics;

/// <summary>The bridge to the maker's analytics: who signs in, grows and pays.</summary>
public static class PLUV
{
    public const string ClassName = "com.zenfold.lab.pluv.PLUV";

    public const int OrderPaid = 0;
    public const int OrderFailed = 1;

    /// <summary>Registers the device for messages.</summary>
    public static void InitGCM() => CloudMessaging.Register(RegisterDeviceToken);

    public static void RegisterDeviceToken(string token) => Reports.Send(ClassName, "registDeviceToken", token);

    public static void PLUVLogin(string morvaId, string loginType) => Reports.Send(ClassName, "morvaLogin", morvaId, loginType);

    public static void RoleCreate(string accountId, string serverId) => Reports.Send(ClassName, "roleCreate", accountId, serverId);

    public static void RoleLogin(string accountId, string serverId, int levelId) =>
        Reports.Send(ClassName, "roleLogin", accountId, serverId, levelId);

    public static void RoleLogout(string? accountId) => Reports.Send(ClassName, "roleLogout", accountId);

    public static void SetLevel(string? accountId, int levelId) => Reports.Send(ClassName, "setLevel", accountId, levelId);

    public static void OnRecharge(
        string? transactionId, string? goodsId, string? currencyAmount, string? currencyType, string payChannel, int orderStatus) =>
        Reports.Send(ClassName, "onRecharge", transactionId, goodsId, currencyAmount, currencyType, payChannel, orderStatus);
}
