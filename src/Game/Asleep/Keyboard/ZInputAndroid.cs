namespace Game.Asleep.Keyboard;

/// <summary>The text field that the platform draws over the game.</summary>
public sealed class ZInputAndroid
{
    public const string JAVA_CLASS = "lab.newInput.ZInputAndroid";

    public ZInputAndroid() => ZAndroidTool.initJavaObject(null, JAVA_CLASS, ZBaseMgr.GET_INSTANCE);

    /// <summary>The platform has such a field.</summary>
    public bool IsAvailable => ZAndroidTool.getJObject(JAVA_CLASS) != null;

    /// <summary>The open field's settings.</summary>
    public ZInputParameter? inputParameter { get; private set; }

    public IZInputTarget? currentTarget { get; set; }

    public void updateInput(ZInputParameter param)
    {
        inputParameter = param;
        ZAndroidTool.callJFunc(JAVA_CLASS, "updateInput", param.jsonString());
    }

    public void closeInput() => ZAndroidTool.callJFunc(JAVA_CLASS, "closeInput");

    public string getInputText() => ZAndroidTool.callJFunc<string>(JAVA_CLASS, "getInputText") ?? "";

    public void handleNativeResult(string str)
    {
        // The text isn't logged: it can be a password.
        if (Json.Read<ZInputResult>(str) is { } result)
            currentTarget?.handleResut(result);
        else
            ZDebug.Log("handleNativeResult : no result");
    }
}
