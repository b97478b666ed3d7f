namespace LocalServer.Network;

/// <summary>Has what clients download: version lists, bundles, pictures, sounds, films.</summary>
public interface IContentHandler
{
    /// <summary>
    /// The file at this path below the content address, or none. Letter case doesn't count, slashes are single:
    /// "2018/android/ab_version.bytes". Called from many threads.
    /// </summary>
    byte[]? Read(string path);
}
