namespace Game.App;

/// <summary>Newer modules use one notification name for a request and its reply and tell them apart by the type.</summary>
public static class NotificationType
{
    public const string SEND_REQUEST = "send_request";
    public const string SERVER_RESPONSE = "server_response";

    public static bool IsServerResponse(INotification? notification) => notification?.Type == SERVER_RESPONSE;
}
