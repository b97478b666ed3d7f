namespace Game.Server;

/// <summary>
/// Sees every reply before whoever asked for it: spreads what any reply may carry, and decides what becomes of refusals.
/// </summary>
[StartupModel(2)]
public sealed partial class ServerProxy : Proxy
{
    public const string NAME = "ServerProxy";

    private const string SignInAction = "UserService.signin";

    /// <summary>Seconds until the game asks again when the server doesn't say how long it takes.</summary>
    private const int MaintenanceGuess = 60;

    /// <summary>Whoever sends these deals with a refusal too.</summary>
    private static readonly string[] mRequestFilters =
    [
        "UserService.signupZenfold",
        "UserService.loginZenfold",
        SignInAction,
        "ArenaService.enterSmallArena",
        "UserService.changeName",
        "CastleService.garrison",
        "MessageService.getMsg",
    ];

    public ServerProxy() : base(NAME) => DServerConnection.instance.connectSuccessCallBack = connectSuccessCallBack;

    /// <summary>Whether a reply goes on to its completion callback; else the request's failure handler gets it.</summary>
    public bool connectSuccessCallBack(object data)
    {
        try
        {
            var reply = (BaseVO)data;
            return reply.success ? Spread(reply) : Refuse(reply);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "The check of a reply");
            ReportClientException(exception, ClientErrorType.FATAL_ERROR_BEFORE_DATA_HANDLE, bAllMsg: true);
            return false;
        }
    }

    private bool Spread(BaseVO reply)
    {
        if (reply.limitOpInfo != null)
        {
            SendNotification(ApplicationFacade.MODULE_VERIFYCODE_SHOW, reply.limitOpInfo);
            return false;
        }

        if (reply.chatInfo != null)
        {
            ApplicationVO.chatInfo = reply.chatInfo;
            SendNotification(ChatConstants.CHAT_SIGN_MSG_UPDATED);
        }

        if (HasTaken(reply))
            Pointer.NotePayment();
        if (reply.playerInfo != null)
            SendNotification(ApplicationFacade.USER_INFO_UPDATE, reply.playerInfo);
        if (reply.warnings?.Count > 0)
            SendNotification(ApplicationFacade.RESULT_WARNING, reply);
        if (reply.action == SignInAction)
            return true;

        if (reply.track != null)
            SendNotification(ApplicationFacade.GAME_TRACK, reply);
        if (reply.tip?.Count > 0)
            SendNotification(ApplicationFacade.SERVER_MSG_TO_CLIENT, reply.tip);
        UpdateItems(reply);
        SendNotification(ApplicationFacade.SERVER_RESPONSE_OK);
        return true;
    }

    /// <summary>Whether the player has less of anything now than the models know.</summary>
    private static bool HasTaken(BaseVO reply) =>
        (reply.playerInfo is { } player && PlayerInfoProxy.GetPlayerInfo() is { } before && player.IsPoorerThan(before))
        || reply.items_changed?.Exists(static item => item.itemCount < CommonProxyProvider.ItemProxy?.GetItemCount(item.itemId)) == true;

    private static void UpdateItems(BaseVO reply)
    {
        var items = CommonProxyProvider.ItemProxy;
        if (reply.items_new?.Count > 0)
            items?.UpdateItemList(reply.items_new);
        if (reply.items_changed?.Count > 0)
            items?.UpdateItemChangedList(reply.items_changed);
    }

    private bool Refuse(BaseVO reply)
    {
        if (ServerErrorCode.GetErrorLevel(reply.code) == ErrorLevel.Fatal)
        {
            if (reply.isMaintainance)
                reply.extra ??= new ExtraVO { maintainanceRemain = MaintenanceGuess };
            SendNotification(ApplicationFacade.RESULT_ERROR, reply);
            return false;
        }

        if (reply.action is { } action && (mRequestFilters.Contains(action) || action.Contains("BIService")))
            return true;
        if (reply.reload?.TryPutOff() == true)
            return false;

        switch (reply.code)
        {
            case ServerErrorCode.TIPS:
                break;
            case ServerErrorCode.ENDURANCE_NOT_ENOUGH:
                SendNotification(ApplicationFacade.NOTIFICATION_ENDURANCE_NOT_ENOUGH);
                break;
            default:
                SendNotification(ApplicationFacade.RESULT_ERROR_POP, reply);
                if (reply.code == ServerErrorCode.FEATURE_CLOSE)
                    SendNotification(ApplicationFacade.FTE_BREAK_CURRENT_STAGE);
                break;
        }

        return false;
    }
}
