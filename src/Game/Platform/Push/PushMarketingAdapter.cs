namespace Game.Platform.Push;

/// <summary>Registers the device with the service that writes to players who have stayed away. Idle until it is started.</summary>
public static class PushMarketingAdapter
{
    public const string ClassName = "lab.push.PushMarketing";

    public static bool isDev = true;

    /// <summary>By which the service knows the player.</summary>
    public static string? puid;

    private static PushMarketingBehaviour? behaviour;

    public static void Init()
    {
        if (behaviour.IsAlive())
            return;
        ZAndroidTool.callStatic(ClassName, "setAppKey", isDev ? LabConfig.PushMarketing.Dev_appKey : LabConfig.PushMarketing.Dis_appKey);
        behaviour = ZBaseMgr.createInstance<PushMarketingBehaviour>(nameof(PushMarketingAdapter));
        ZAndroidTool.callStatic(ClassName, "setTrackingId", puid);
        CloudMessaging.Register(RegisterDevice);
        behaviour.tokenRegistedAction = RegisterDevice;
    }

    private static void RegisterDevice(string token) => ZAndroidTool.callStatic(ClassName, "registerDevice", puid, token);
}
