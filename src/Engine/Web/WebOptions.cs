namespace Engine.Web;

/// <summary>What a request may ask of its exchange with the server.</summary>
public sealed record WebOptions
{
    public static readonly WebOptions Default = new();

    /// <summary>
    /// The one public key that the server must prove it holds, in the form of <see cref="KeyPin.Of"/>. Without it any
    /// server that the system trusts will do.
    /// </summary>
    public string? PinnedKey { get; init; }

    /// <summary>The longest silence: each byte that arrives starts it anew.</summary>
    public TimeSpan Timeout { get; init; } = TimeSpan.FromMinutes(2);

    /// <summary>The largest answer in bytes.</summary>
    public long SizeLimit { get; init; } = 256 << 20;
}
