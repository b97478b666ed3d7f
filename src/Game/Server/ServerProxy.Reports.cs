using System.Text.RegularExpressions;

namespace Game.Server;

/// <summary>What the game tells its server about its own trouble.</summary>
public partial class ServerProxy
{
    internal const string ClientErrorAction = "GameService.clientError";

    private const int LongestReport = 5120;

    /// <summary>The exception's message, or all that there is to say about it.</summary>
    public static void ReportClientException(Exception? exception, string type, bool bNeedRestart = true, bool bAllMsg = false)
    {
        string? text = bAllMsg ? exception?.ToString() : exception?.Message;
        ReportClientError(text ?? "NO EXCEPTION CONTENT", type, bNeedRestart);
    }

    public static void ReportClientError(string? message, string? type, bool bNeedRestart = true)
    {
        if (string.IsNullOrEmpty(message) || string.IsNullOrEmpty(type))
            return;

        string text = Describe(message, type);
        if (text.Length > LongestReport)
            text = text[..LongestReport] + "[TOOLONG]";
        if (text.Contains("Unterminated JSON"))
            type = ClientErrorType.FATAL_ERROR_UNTERMINATED_JSON;

        var report = new Dictionary<string, string?>
        {
            ["msg"] = text,
            ["type"] = type,
            ["reportErrorToServer"] = "false",
            ["version"] = Versions.game_version,
        };
        Ask<ErrorVO>(ClientErrorAction, report, inBackground: true);
        if (bNeedRestart)
            Restart(type);
    }

    /// <summary>Tells the server that the player has read its warnings.</summary>
    public static void ReportClientWarning(List<WarningVO> warnings) =>
        Ask<BaseVO>("WarningConfirmService.confirmWarning", new() { ["warnings"] = Json.Write(warnings) });

    /// <summary>Begins the game anew because of an error, with the text for its code.</summary>
    internal static void Restart(string code) =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.RESTART_GAME, ErrorText.OfRestart(code));

    private static string Describe(string message, string type)
    {
        bool isIllegal = type == ClientErrorType.FATAL_ERROR_BAD_JSON;
        string text = isIllegal ? $"({message})" : message;
        bool namesAction = Utils.NumberOf(type) is not > 999;
        if (namesAction && !string.IsNullOrEmpty(DServerConnection.mLastAction))
            text = $"[{DServerConnection.mLastAction}]{text}";

        if (isIllegal)
            text += Json.LastError;
        bool quotesAnswer = type is ClientErrorType.FATAL_ERROR_RECEIVE_DATA_HANDLE or ClientErrorType.FATAL_ERROR_BEFORE_DATA_HANDLE
            || (isIllegal && text.Contains("Illegal JSON"));
        return quotesAnswer ? text + WithoutSecrets(DServerConnection.lastReplyData ?? "") : text;
    }

    /// <summary>Reports are read by people, who mustn't be able to sign in as the player.</summary>
    private static string WithoutSecrets(string answer) => Secrets().Replace(answer, "$1\"*\"");

    [GeneratedRegex("""("(?:loginToken|access_token|token|email|signMsg|playerCertificate)"\s*:\s*)(?:"(?:[^"\\]|\\.)*"?|[^\s",}]+)""")]
    private static partial Regex Secrets();
}
