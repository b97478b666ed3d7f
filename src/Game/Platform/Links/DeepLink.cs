namespace Game.Platform.Links;

/// <summary>The bridge for links from outside that open a place in the game.</summary>
public static class DeepLink
{
    public const string CLASS_NAME = "com.zenfold.activity.DeepLinkBaseActivity";

    private static DeepLinkReceiver? _receiver;

    public static void SetReceiveCallback(Action<string>? callback) => DeepLinkReceiver._onReceive = callback;

    /// <summary>Asks the platform for the link that started the game. It comes later, if there is one.</summary>
    public static void Initialize()
    {
        _receiver = _receiver.OrNone() ?? ZBaseMgr.createInstance<DeepLinkReceiver>(nameof(DeepLinkReceiver));
        ZAndroidTool.callStatic(CLASS_NAME, "SendDeepLink");
    }
}
