namespace Game.Asleep.Http;

/// <summary>One request that tells its end once, on the main thread, and takes no longer than it may.</summary>
public sealed class ZWebRequest(string url, byte[]? data = null, string method = "POST") : IZBehaviour
{
    private const int Failed = -1;
    private const float HalfSecond = 0.5f;

    /// <summary>Seconds for the whole exchange.</summary>
    public float ReadTimeOut = 15;

    /// <summary>The caller's own mark.</summary>
    public object? IdData;

    private WebRequest? request;
    private float readTime;
    private double sentAt;

    public event Action<ZWebRequest>? ReceiveComplete;

    /// <summary>The server's status; -1 when there was no answer in time.</summary>
    public int ResponseCode { get; private set; }

    /// <summary>The body of a good answer.</summary>
    public byte[] Result { get; private set; } = [];

    /// <summary>In milliseconds.</summary>
    public int ResponseTime { get; private set; }

    public void Commit()
    {
        sentAt = Clock.Source.Seconds;
        request = method.Equals("GET", StringComparison.OrdinalIgnoreCase) ? Web.Get(url) : Web.Post(url, data ?? [], "");
        ZBehaviourMgr.GetInstance().Add(this);
    }

    public void ZUpdate()
    {
        if (request is { IsDone: true })
            End(request.StatusCode == 0 ? Failed : request.StatusCode);
    }

    public void ZLoopHalfSecond()
    {
        readTime += HalfSecond;
        if (readTime >= ReadTimeOut)
            End(Failed);
    }

    private void End(int code)
    {
        ZBehaviourMgr.GetInstance().Remove(this);
        ResponseCode = code;
        ResponseTime = (int)((Clock.Source.Seconds - sentAt) * 1000);
        if (code == 200)
            Result = request!.Bytes;
        request!.Dispose();
        ReceiveComplete?.Invoke(this);
    }
}
