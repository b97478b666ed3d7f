using System.Security.Cryptography;

namespace Engine.Bundles;

/// <summary>Which state of a bundle is meant: by the version that the game's data gives it, by its hash, or both.</summary>
internal readonly record struct CacheMark(int? Version, string? Hash)
{
    /// <summary>Nothing is known: whatever the server has will do, and it isn't kept.</summary>
    public bool IsNone => Version == null && Hash == null;

    public static CacheMark Of(string hash) => new(null, hash.Trim('0') == "" ? null : hash.ToLowerInvariant());

    public static string HashOf(ReadOnlySpan<byte> data) => Convert.ToHexStringLower(MD5.HashData(data));

    /// <summary>Whether a bundle with this mark is the one asked for.</summary>
    public bool Answers(CacheMark wanted) =>
        !wanted.IsNone && (wanted.Version == null || wanted.Version == Version) && (wanted.Hash == null || wanted.Hash == Hash);

    /// <summary>This mark, completed by another where it says nothing.</summary>
    public CacheMark Or(CacheMark other) => new(Version ?? other.Version, Hash ?? other.Hash);
}
