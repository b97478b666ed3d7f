using System.Globalization;
using System.Text;

namespace Engine.Bundles;

/// <summary>
/// A bundle in the download cache. All that is known about it stands in its file's name, so a listing of the folder is
/// the cache's whole index and can't disagree with it.
/// </summary>
internal sealed record CacheEntry(string Address, string Name, CacheMark Mark)
{
    private const char Separator = '_';

    public string FileName => string.Join(Separator, Address, Name, Mark.Version?.ToString(CultureInfo.InvariantCulture), Mark.Hash);

    /// <summary>The key of an address, letter case ignored.</summary>
    public static string AddressOf(string url) => CacheMark.HashOf(Encoding.UTF8.GetBytes(url.ToLowerInvariant()));

    /// <summary>The key of a bundle's name: the end of its address, letter case and extension ignored.</summary>
    public static string NameOf(string url) => AddressOf(Path.GetFileNameWithoutExtension(url));

    /// <summary>The entry that a file's name tells of, or null when the file is none of ours.</summary>
    public static CacheEntry? Parse(string fileName)
    {
        if (fileName.Split(Separator) is not [var address, var name, var version, var hash])
            return null;

        int? number = int.TryParse(version, CultureInfo.InvariantCulture, out int parsed) ? parsed : null;
        return new CacheEntry(address, name, new CacheMark(number, hash));
    }
}
