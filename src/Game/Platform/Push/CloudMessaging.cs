namespace Game.Platform.Push;

/// <summary>The device's service for messages from outside.</summary>
public static class CloudMessaging
{
    public const string ClassName = "lab.gcm.CloudMessaging";

    /// <summary>Asks for the device's token, which comes later if at all. The game goes on without one.</summary>
    public static void Register(Action<string> tokenReceived)
    {
        try
        {
            ZAndroidTool.callStatic(ClassName, "register", LabConfig.ZGlobal.GCM_SENDER_ID, tokenReceived);
        }
        catch (Exception exception)
        {
            Log.Error("[GCM Exception] ex: " + exception.Message);
        }
    }
}
