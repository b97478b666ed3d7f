namespace Game.Platform;

/// <summary>Hands reminders to the device, which shows them while the game isn't running. A device without them ignores them.</summary>
public static class PushMgr
{
    private const string ClassName = "com.zenfold.lab.gcm.ZCommonUtilities";

    public static void localPush(PushVO reminder) => ZAndroidTool.callStatic(
        ClassName, "localPushFromTessel", reminder.body, (int)(reminder.date - Clock.Now).TotalSeconds,
        reminder.userInfo == null ? "" : Json.Write(reminder.userInfo));

    public static void clearAllLocalPush() => ZAndroidTool.callStatic(ClassName, "CancelAllNotification");
}
