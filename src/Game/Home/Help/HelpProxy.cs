namespace Game.Home.Help;

/// <summary>Speaks for the help screen's widgets; it holds nothing.</summary>
[StartupModel(26)]
public sealed class HelpProxy() : Proxy("HelpProxy")
{
    public static void callSendNotification(string name, object? body = null) => ApplicationFacade.Instance.SendNotification(name, body);
}
