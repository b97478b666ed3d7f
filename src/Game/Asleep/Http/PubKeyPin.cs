namespace Game.Asleep.Http;

/// <summary>Posts a form to the one server that holds a certain key.</summary>
public sealed class PubKeyPin
{
    private static readonly TimeSpan DefaultTimeout = TimeSpan.FromMinutes(15);

    private WebRequest? request;

    public bool finished => request is { IsDone: true };

    /// <summary>The answer without its line breaks, empty until it has come.</summary>
    public string bodyContent => finished && request!.Error == null ? string.Concat(request.Text.Split('\r', '\n')) : "";

    /// <param name="key">The server's key in the form of <see cref="KeyPin.Of"/>.</param>
    public void AsyncRequest(string url, byte[] body, string key) => request = Web.Post(
        url, body, "application/x-www-form-urlencoded", new WebOptions { PinnedKey = key, Timeout = DefaultTimeout });
}
