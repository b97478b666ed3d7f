namespace Game.Platform.StandIns;

/// <summary>
/// Answers for a service of the phone that a desktop lacks. By itself it only logs that it was called, never with what:
/// arguments may be tokens. Nothing leaves the machine.
/// </summary>
public class StandIn(string service) : INativeObject
{
    /// <summary>What a desktop has in place of the phone's services, by the names of their classes.</summary>
    public static Dictionary<string, INativeObject> All() => new()
    {
        [ZPayGoogle.ClassName] = new ToyTill(),
        [VideoAdsManager.ClassName] = new Placards(),
        [ZGoogleService.JavaClass] = new LocalGameService(),
        [DeepLink.CLASS_NAME] = new StartLink(),
        [ZPush.JavaClass] = new StandIn("push"),
        [PushMgr.ClassName] = new DesktopReminders(),
        [CloudMessaging.ClassName] = new StandIn("messaging"),
        [PushMarketingAdapter.ClassName] = new StandIn("push marketing"),
        [NativeStrategy.Session] = new StandIn("overlay"),
        [NativeStrategy.Activity] = new StandIn("overlay"),
        [ZADS.ClassName] = new StoreLink(),
        [Attribution.ClassName] = new StandIn("attribution"),
        [PLUV.ClassName] = new StandIn("analytics"),
        [EventAnalyticsAPI.ClassName] = new StandIn("event analytics"),
    };

    public virtual object? Call(string method, params object?[] arguments)
    {
        Log.Info($"Stand-in for {service}: {method}");
        return method == ZBaseMgr.GET_INSTANCE ? this : null;
    }

    /// <summary>Sends a message to an object of the game, on a later frame as the phone would.</summary>
    protected static void Tell(string receiver, string method, string text) =>
        FPSDisplay.SetTimeout(1, () => World.Find(receiver)?.Send(method, text));

    /// <summary>Lays a view over all of the game. It belongs to the device, so it takes touches while the game waits.</summary>
    protected static T? Present<T>() where T : Component
    {
        MainContainer.ShowConnecting(false);
        return MainContainer.instance?.AddView("Views/" + typeof(T).Name, keepsDepth: true)?.Get<T>();
    }
}
