namespace Game.Asleep.Platform;

/// <summary>Starts and ends the phone's sign-in to the social network. <see cref="ZFFacebook"/> hears the outcome.</summary>
public static class Facebook
{
    private const string ClassName = "com.zenfold.lab.facebook.Facebook";

    public static void Login() => ZAndroidTool.callStatic(ClassName, "login");

    public static void Logout() => ZAndroidTool.callStatic(ClassName, "logout");
}
