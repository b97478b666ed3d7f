using System.Collections;
using System.Text.Json;

namespace Game.Server;

/// <summary>Answers on their way to whoever asked.</summary>
public partial class DServerConnection
{
    /// <summary>Finds the art that replies need. While there is none, replies are shown without waiting for art.</summary>
    public static IArtBundles? artBundles;

    /// <summary>The last answer and its action, for error reports.</summary>
    public static string? lastReplyData;

    public static string? mLastAction;

    private void SuccessReceiveData<T>(string answer, ServerRequest<T> request)
    {
        // Whatever is wrong with the answer to an error report, it must not lead to the next report.
        if (request.Action == ServerProxy.ClientErrorAction)
            return;

        Remember(answer, request.Action);
        var type = request.Receiver is RawServerReceiver ? typeof(BaseVO) : typeof(T);
        if (Json.Read(answer, type) is not BaseVO reply)
        {
            ServerProxy.ReportClientError(Complaint(answer), ClientErrorType.FATAL_ERROR_BAD_JSON);
            return;
        }

        try
        {
            Accept(reply, answer, request);
        }
        catch (Exception exception)
        {
            Fail(exception, answer, request.Action);
        }
    }

    private void Accept<T>(BaseVO reply, string answer, ServerRequest<T> request)
    {
        if (reply is UpgradeVO { gds.context: not null })
            KeepStaticData(answer);
        if (reply.requsettime != 0)
            requestNo = reply.requsettime;
        reply.ResponseTime = Clock.RealTime;
        reply.reload = request.Receiver?.Reload;

        if (connectSuccessCallBack?.Invoke(reply) == false)
            request.Receiver?.OnErrorResponse(reply);
        else
            MainContainer.instance?.StartRoutine(DelayCompleteCallBack(reply, MissingArt(reply), answer, request));
    }

    private IEnumerator DelayCompleteCallBack<T>(BaseVO reply, List<OTABundleVO> missing, string answer, ServerRequest<T> request)
    {
        ReportEvents(reply);
        if (missing.Count > 0)
        {
            yield return Wait.Until(() => !artBundles!.IsDownloading);
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.GAME_DOWNLOAD_INGAME_OTA_RESOURCE, missing);
            yield return Wait.Until(() => !artBundles!.IsDownloading);
        }

        try
        {
            doCallBack(request.Receiver, reply, answer);
        }
        catch (Exception exception)
        {
            Fail(exception, answer, request.Action);
        }
    }

    /// <summary>Passes on what a reply has to tell the platform's services.</summary>
    private static void ReportEvents(BaseVO reply)
    {
        foreach (var happened in reply.googleEvents ?? [])
            ZGoogleService.getInstance().SubmitEvent(happened.eventId, happened.count);
        if (reply.fbEventName != null)
            SocialEventLogger.logEvent("Gem_Spend", reply.fbEventValue, new() { ["uid"] = PlayerInfoProxy.GetPlayerInfo()?.uid });
    }

    private static void doCallBack<T>(IServerResponse<T>? receiver, BaseVO reply, string answer)
    {
        if (receiver is RawServerReceiver raw)
            raw.OnServerResponse(WithoutPlayer(answer));
        else
            receiver?.OnServerResponse((T)(object)reply);
    }

    private static List<OTABundleVO> MissingArt(BaseVO reply) => reply.images == null || artBundles == null
        ? []
        : artBundles.Find(reply.images).Where(bundle => !DownloadCache.IsCached(bundle.url!, bundle.version)).ToList();

    /// <summary>The player's record is big and the game has taken it in already.</summary>
    private static string WithoutPlayer(string answer)
    {
        if (Json.ReadTree(answer) is not Dictionary<string, object?> members || !members.Remove(nameof(BaseVO.playerInfo)))
            return answer;
        return Json.Write(members);
    }

    /// <summary>The static data is stored as the server wrote it.</summary>
    private static void KeepStaticData(string answer)
    {
        using var document = JsonDocument.Parse(answer);
        GDSProxy.lastGdsString = document.RootElement.GetProperty("gds").GetProperty("context").GetRawText();
    }

    private static string Complaint(string answer)
    {
        if (Json.LastError == null)
            return "reply decoded to nothing";
        bool isCut = answer.TrimStart().StartsWith('{') && !answer.TrimEnd().EndsWith('}');
        return isCut ? "Unterminated JSON" : "Illegal JSON";
    }

    private static void Fail(Exception exception, string answer, string? action)
    {
        // Others may have come in since.
        Remember(answer, action);
        Log.Exception(exception, $"The reply to {action}");
        ServerProxy.ReportClientException(exception, ClientErrorType.FATAL_ERROR_RECEIVE_DATA_HANDLE, bAllMsg: true);
    }

    private static void Remember(string answer, string? action)
    {
        lastReplyData = answer;
        mLastAction = action;
    }
}
