using System.Globalization;

namespace Game.Server;

/// <summary>
/// The game's one way to its server, for which whoever has a question calls <see cref="Proxy.Ask"/>. It gets a map of parameters, whose
/// "action" says what is wanted, and brings the typed reply on a later frame. On the way every reply passes
/// <see cref="connectSuccessCallBack"/>. When no answer comes, the player is asked to try again.
/// </summary>
public sealed partial class DServerConnection
{
    private const string TestGateway = "gateway1.php";

    /// <summary>Off from the moment a restart begins until the first scene is back: nothing is sent or heard then.</summary>
    public static bool connectionEnabled = true;

    private static DServerConnection? _instance;

    /// <summary>Checks all replies; <see cref="ServerProxy"/> puts itself here.</summary>
    public ConnectSuccessCallback? connectSuccessCallBack;

    /// <summary>The number of the last request. The server may set it.</summary>
    public double requestNo;

    private DServerConnection()
    {
    }

    public static DServerConnection instance => _instance ??= new DServerConnection();

    /// <param name="path">From the server's base address on, such as "api/mail/getnotification.php".</param>
    /// <param name="parameters">The action and its own parameters; the common ones are added to a copy.</param>
    /// <param name="callback">Gets the reply when all is well.</param>
    /// <param name="errorCallBack">Hears when the server refuses; the player has been told by then.</param>
    /// <param name="noAnswer">
    /// Hears that the request has ended without an answer: with "ignoreRetry" when the line breaks or the time is up, otherwise when
    /// the offer to try again goes unanswered. Only one of the three callbacks runs.
    /// </param>
    /// <param name="timeLimit">Seconds to wait; a later answer is dropped.</param>
    public void Post<T>(
        string path, Dictionary<string, string?> parameters, CompleteCallBack<T>? callback = null, ErrorCallBack? errorCallBack = null,
        Action? noAnswer = null, float? timeLimit = null)
        where T : BaseVO =>
        PostCore(path, parameters, new SimpleServerReceiver<T>(callback, errorCallBack, noAnswer, timeLimit));

    public void PostCore<T>(string path, Dictionary<string, string?> parameters, IServerResponse<T> receiver)
    {
        if (Versions.isDevelop && DevelopFeatureManager.Setting.EnableTrace)
            parameters = new Dictionary<string, string?>(parameters) { ["StackTrace"] = Environment.StackTrace };
        if (Versions.isDevelop && ApplicationVO.bProdTest)
        {
            path = TestGateway;
            parameters = new Dictionary<string, string?>(parameters) { ["code_version"] = ApplicationVO.prod_code_version };
        }

        SendRequest(path, parameters, DRequestMethodType.POST, receiver);
    }

    public void SendRequest<T>(
        string path, Dictionary<string, string?>? parameters = null, DRequestMethodType method = DRequestMethodType.GET,
        IServerResponse<T>? receiver = null)
    {
        if (!connectionEnabled)
            return;

        var all = new Dictionary<string, string?>(parameters ?? []);
        RequestParameters.AddCommon(all, NextNumber);
        if (enableFTEServer && !PassesTutorial(all, receiver))
            return;

        var form = new RequestForm(all);
        if (method is DRequestMethodType.PUT or DRequestMethodType.DELETE)
            form.Add("_method", method.ToString());
        Send(method == DRequestMethodType.GET
            ? new ServerRequest<T>($"{path}?{form}", null, all, receiver)
            : new ServerRequest<T>(path, form, all, receiver));
    }

    private string NextNumber() => (++requestNo).ToString(CultureInfo.InvariantCulture);
}
