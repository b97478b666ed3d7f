namespace Game.Platform.Push;

/// <summary>Hands reminders to the device, which shows them while the game isn't running. A device without them ignores them.</summary>
public static class PushMgr
{
    public const string ClassName = "com.zenfold.lab.gcm.ZCommonUtilities";

    public static void localPush(PushVO reminder) => localPush(reminder.body, reminder.date, reminder.userInfo);

    public static void localPush(string body, DateTimeOffset date, Dictionary<string, object?>? userInfo = null) =>
        localPush(body, (int)(date - Clock.Now).TotalSeconds, userInfo);

    public static void localPush(string body, int delay, Dictionary<string, object?>? userInfo = null) =>
        ZAndroidTool.callStatic(ClassName, "localPushFromTessel", body, delay, userInfo == null ? "" : Json.Write(userInfo));

    public static void clearAllLocalPush() => ZAndroidTool.callStatic(ClassName, "CancelAllNotification");

    public static void Notify(string tag, int id, string message, int time) => ZAndroidTool.callStatic(ClassName, "Notify", tag, id, message, time);

    public static void CancelNotification(string tag, int id) => ZAndroidTool.callStatic(ClassName, "CancelNotification", tag, id);
}
