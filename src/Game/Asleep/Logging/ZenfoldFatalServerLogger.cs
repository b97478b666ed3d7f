using System.Collections;
using System.Globalization;

namespace Game.Asleep.Logging;

/// <summary>Collects fatal errors in a file, a line each, and sends them to a log server now and then, each at most once.</summary>
public sealed class ZenfoldFatalServerLogger : Component
{
    /// <summary>Sent before the next line when it has grown beyond this, two for each character.</summary>
    public int CacheSize = 16_000;

    /// <summary>Seconds between two sendings.</summary>
    public int SendInterval = 120;

    public string LogFileName = "ZenfoldFatalServerLog.log";
    public string LogServerUrl = "";
    public string GameId = "";
    public string UserId = "";
    public string FrontendVersion = "";

    private static ZenfoldFatalServerLogger? _instance;

    private int _fileSize;
    private bool isOpen;

    private static ZenfoldFatalServerLogger Instance =>
        _instance.OrNone() ?? (_instance = World.FindComponent<ZenfoldFatalServerLogger>() ?? Make());

    public static void Fatal(ErrorType messageType, int errorCode, string messageBody) =>
        Instance.Keep(Instance.Format(messageType, errorCode, messageBody));

    protected override void FirstShown() => StartRoutine(SendLogRegularly());

    private static ZenfoldFatalServerLogger Make()
    {
        Log.Warning("Could not locate an ZenfoldFatalServerLogger object. ZenfoldFatalServerLogger was Generated Automaticly.");
        return new ViewObject(nameof(ZenfoldFatalServerLogger), World.Root).Add<ZenfoldFatalServerLogger>();
    }

    private string Format(ErrorType type, int code, string body)
    {
        var device = ZPlatform.getDeviceInfo();
        // What names this one device is nobody's business here.
        var anonymous = Json.Read<DeviceInfo>(device.ToString())!;
        anonymous.mac0 = anonymous.macAll = anonymous.udid = anonymous.OpenDeviceId = anonymous.deviceIFA = anonymous.venderIDF = "";
        anonymous.mobileId = "";
        string time = Clock.Now.ToString("MM/dd/yyyy HH:mm:ss", CultureInfo.InvariantCulture);
        string[] texts = [GameId, UserId, anonymous.ToString(), device.model, FrontendVersion, body, time];
        return FormattableString.Invariant($"{type}\t{code}\t") + string.Join('\t', texts.Select(Clean)) + "\n";
    }

    private static string Clean(string text) => text.Replace('\t', ' ').Replace('\n', ' ');

    private void Keep(string line)
    {
        _fileSize += line.Length * sizeof(char);
        if (isOpen && _fileSize > CacheSize)
            SendLogAndDeleteLogFile();
        if (!isOpen)
            _fileSize = 0;
        isOpen = true;
        Directory.CreateDirectory(DataFolder.Path);
        File.AppendAllText(DataFolder.PathOf(LogFileName), line);
    }

    private IEnumerator SendLogRegularly()
    {
        while (true)
        {
            SendLogAndDeleteLogFile();
            yield return Wait.Seconds(SendInterval);
        }
    }

    private void SendLogAndDeleteLogFile()
    {
        isOpen = false;
        if (SafeFile.ReadText(LogFileName) is not { } text)
            return;
        SafeFile.Delete(LogFileName);
        if (LogServerUrl != "")
            StartRoutine(SendLog(text));
    }

    private IEnumerator SendLog(string text)
    {
        var form = new RequestForm([new("data", text)]);
        using var request = Web.Post(LogServerUrl, form.ToBytes(), "application/x-www-form-urlencoded");
        yield return request;
        if (request.Error != null)
            ZenfoldLogger.Error("Error upload log: " + request.Error);
    }
}
