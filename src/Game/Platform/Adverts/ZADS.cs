namespace Game.Platform.Adverts;

/// <summary>The few things that the maker's advertising class does for the game.</summary>
public static class ZADS
{
    public const string ClassName = "com.zenfold.lab.ads.ZADS";

    public const int INIT_FACEBOOK = 1003;
    public const int OPEN_APPRATE = 1005;

    private static ZBaseMgr? adsMgr;

    private static ZBaseMgr Native => adsMgr ??= ZBaseMgr.creatMgr(ClassName);

    public static void InitFacebook() => Native.CallNativeAction(INIT_FACEBOOK, LabConfig.SocialNetwork.appId);

    /// <summary>Opens the store's page for rating the game.</summary>
    public static void OpenAppRating() => Native.CallNativeAction(OPEN_APPRATE);

    public static void LogAttributedPurchase(string? price, string? currency, int quantity) =>
        Reports.Send(ClassName, "_logAttributedPurchase", price, currency, quantity);
}
