using System.Collections;
using System.Text;

namespace Game.Server;

/// <summary>
/// A second way to the game server: a line that names device and action, then the other parameters enciphered. It is set up
/// at the start, but nothing is sent on it so far.
/// </summary>
public sealed class DServerBinaryConnection
{
    public const int ENCRYPT_CHANEL = 0;

    private const string DEFAULT_NO_ENCRYPT_LIST = "mobileId,action";
    private const int NoTransfer = 1;
    private const int NoText = 2;
    private const int NoRecord = 3;

    private static DServerBinaryConnection? _instance;

    private readonly byte[] encode_Cache = new byte[1024];
    private readonly byte[] decode_Cache = new byte[65536];

    public static DServerBinaryConnection instance => _instance ??= new DServerBinaryConnection();

    /// <summary>Its routines are the requests under way.</summary>
    public Component? container { get; set; }

    public string? apiServer { get; set; }

    /// <summary>Says whether a reply goes on to whoever asked.</summary>
    public ConnectSuccessCallback? connectSuccessCallBack { get; set; }

    /// <summary>Hears of every failure first and says whether that is enough.</summary>
    public ErrorCallBack? globalErrorCallBack { get; set; }

    /// <summary>Takes the clear parameters out of the caller's map.</summary>
    public void Send<T>(
        string path, Dictionary<string, string> parameters, CompleteCallBack<T>? completed = null, ErrorCallBack? failed = null)
        where T : class =>
        container?.StartRoutine(Exchange(apiServer + path, Write(parameters), completed, failed));

    /// <summary>For a message that its sender writes byte by byte and then gives to <see cref="commitRequest"/>.</summary>
    public BinaryWebRequest<T> createRequest<T>(string path, CompleteCallBack<T>? completed = null, ErrorCallBack? failed = null)
        where T : class =>
        new(apiServer + path, completed, failed);

    public void commitRequest<T>(BinaryWebRequest<T> request) where T : class =>
        container?.StartRoutine(Exchange(request.Url, request.commitWrite(), request.completeCallBack, request.errorCallBack));

    private byte[] Write(Dictionary<string, string> parameters)
    {
        var clear = new Dictionary<string, string>();
        foreach (string name in DEFAULT_NO_ENCRYPT_LIST.Split(','))
        {
            if (parameters.Remove(name, out string? value))
                clear.Add(name, value);
        }

        int count = ZFEncrypt.zfEncodeStr2Byte(ENCRYPT_CHANEL, Json.Write(parameters), encode_Cache);
        return [.. Encoding.UTF8.GetBytes(Json.Write(clear) + "\n"), .. encode_Cache.AsSpan(0, count)];
    }

    private IEnumerator Exchange<T>(string url, byte[] message, CompleteCallBack<T>? completed, ErrorCallBack? failed) where T : class
    {
        using var request = Web.Post(url, message, "", DServerConnection.Options);
        yield return request;

        int code = NoTransfer;
        T? reply = null;
        try
        {
            reply = request.Error == null ? Read<T>(request.Bytes, out code) : null;
            // Without a filter every reply goes on.
            if (reply != null && connectSuccessCallBack?.Invoke(reply) != false)
                completed?.Invoke(reply);
        }
        catch (Exception e)
        {
            code = NoTransfer;
            Log.Error("fatal error, message:" + e.Message);
            ServerProxy.ReportClientException(e, ClientErrorType.FATAL_ERROR_RECEIVE_DATA_HANDLE, true, true);
        }

        if (reply != null)
            yield break;
        var error = new ErrorVO { code = code, message = request.Error };
        if (globalErrorCallBack?.Invoke(error) == false)
            failed?.Invoke(error);
    }

    private T? Read<T>(byte[] body, out int code) where T : class
    {
        int count = body.Length == 0 ? -1 : ZFEncrypt.zfDecodeByte2Byte(ENCRYPT_CHANEL, body, decode_Cache);
        code = count < 0 ? NoTransfer : count == 0 ? NoText : NoRecord;
        return count > 0 ? Json.Read<T>(Encoding.UTF8.GetString(decode_Cache, 0, count)) : null;
    }
}
