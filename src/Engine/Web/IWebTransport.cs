namespace Engine.Web;

/// <summary>Carries calls to a server and answers back.</summary>
public interface IWebTransport
{
    /// <summary>
    /// Brings the answer, or fails with an exception whose message says why there is none. An answer that is there
    /// when this returns is seen on the very next frame.
    /// </summary>
    /// <param name="call">What to send.</param>
    /// <param name="received">To be told how many bytes have come so far, and how many are expected, if known.</param>
    /// <param name="stop">Ends the exchange early.</param>
    Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop);
}
