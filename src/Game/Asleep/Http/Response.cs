namespace Game.Asleep.Http;

/// <summary>How a <see cref="Request"/> went.</summary>
public sealed class Response(Request request)
{
    public Request request { get; } = request;

    public bool sucessful { get; set; }

    /// <summary>It failed for good.</summary>
    public bool fatal { get; set; }

    public string? error { get; set; }

    /// <summary>Milliseconds from the sending to the end of the body; -1 without a good answer.</summary>
    public int timeTaken { get; set; } = -1;

    public byte[] bytes { get; set; } = [];

    public string localizedError => error ?? "";

    public int id => request.id;

    public string url => request.url;
}
