using System.Text.RegularExpressions;

namespace Game.Server;

/// <summary>In the tutorial some answers are written beforehand, so that every player sees the same.</summary>
public partial class DServerConnection
{
    /// <summary>The tutorial answers; other requests wait until it is over.</summary>
    public static bool enableFTEServer;

    /// <summary>The answers of the running stage as JSON, by the player's clan and the action.</summary>
    public static Dictionary<string, Dictionary<string, string>>? fteServerData;

    /// <summary>Those of the running step, which come first.</summary>
    public static Dictionary<string, Dictionary<string, string>>? fteServerData_step;

    /// <summary>Whether a request goes to the server. If not, it has been answered here or is dropped.</summary>
    private bool PassesTutorial<T>(Dictionary<string, string?> parameters, IServerResponse<T>? receiver)
    {
        if (parameters.GetValueOrDefault(RequestConsts.ParameterConsts.Action) is not { } action)
            return false;
        if ((FindAnswer(fteServerData_step, action) ?? FindAnswer(fteServerData, action)) is not { } answer)
        {
            if (parameters.IsOn("ignoreFakeServer"))
                return true;
            MainContainer.instance?.CallLater(() => receiver?.OnNoAnswer(), 0);
            return false;
        }

        try
        {
            Serve(TextKey().Replace(answer, key => Json.Write(DataStr.getString(key.Groups[1].Value))), receiver);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"The tutorial's answer to {action}");
        }

        return false;
    }

    /// <summary>The answers are the same in every language, so the names in them are keys of texts.</summary>
    [GeneratedRegex("\"@([^\"]+)\"")]
    private static partial Regex TextKey();

    private void Serve<T>(string answer, IServerResponse<T>? receiver)
    {
        var type = receiver is RawServerReceiver ? typeof(BaseVO) : typeof(T);
        if (Json.Read(answer, type) is not BaseVO reply)
            throw new FormatException(Json.LastError);

        connectSuccessCallBack?.Invoke(reply);
        doCallBack(receiver, reply, answer);
    }

    private static string? FindAnswer(Dictionary<string, Dictionary<string, string>>? answers, string action) =>
        answers?.GetValueOrDefault(Utils.IntToString(FTEProxy.factionID))?.GetValueOrDefault(action);
}
