namespace Game.Platform.StandIns;

/// <summary>A game service in which nobody can sign in, unless a host gives it a profile.</summary>
public sealed class LocalGameService() : StandIn("game services")
{
    private bool isSignedIn;

    public (string Name, string Token)? Profile { get; set; }

    /// <summary>Sends a message as the service would, such as "12:Well done".</summary>
    public static void Report(string message) => Tell(ZGoogleService.Receiver, ZBaseMgr.CALL_BACK_FUNC, message);

    public override object? Call(string method, params object?[] arguments)
    {
        switch (method, arguments)
        {
            case ("IsAvailable", _):
                return Profile != null;
            case ("IsSignInGameServices", _):
                return isSignedIn;
            case ("GetAccountName", _):
                return isSignedIn ? Profile?.Name : null;
            case ("GetAccessToken", _):
                return isSignedIn ? Profile?.Token : null;
            case (ZBaseMgr.CALL_ACTION, [ZGoogleService.CALL_LoginGameServices, ..]):
                isSignedIn = Profile != null;
                Report("2:" + isSignedIn);
                return null;
            case (ZBaseMgr.CALL_ACTION, [ZGoogleService.CALL_LogoutGameServices, ..]):
                isSignedIn = false;
                Report("1:" + Utils.IntToString(ZGoogleService.STATE_DISCONNECTED));
                return null;
            default:
                return base.Call(method, arguments);
        }
    }
}
