using System.Text.Json;
using Engine.Storage;
using LocalServer.Storage;

namespace LocalServer.Network;

/// <summary>All that a client needs to reach a listening server.</summary>
/// <param name="Game">Every request path is appended to it.</param>
/// <param name="Pin">The public key to accept: the Base64 of its SHA-256.</param>
/// <param name="ContentKey">The public key that signs downloads, in Base64.</param>
public sealed record ServerAddress(Uri Game, Uri Content, string ChatHost, int ChatPort, string Pin, string SignatureKey, string ContentKey)
{
    private const string Name = "listening.json";

    /// <summary>
    /// Where the server of this data folder listens, if one does: so a second window joins the first. Null also for those who may not
    /// open the folder.
    /// </summary>
    public static ServerAddress? Of(string dataFolder)
    {
        // A server that was killed leaves its address behind.
        if (!FolderClaim.IsTaken(dataFolder))
            return null;
        try
        {
            // A server that starts deletes it, and Windows would refuse that meanwhile.
            using var file = File.Open(Path.Combine(dataFolder, Name), FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            return JsonSerializer.Deserialize<ServerAddress>(file);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            // It doesn't listen, or not yet.
            return null;
        }
    }

    /// <summary>Where the folder's last server listened, nobody does any more.</summary>
    internal static void Forget(FileKeeper files) => files.Delete(Name);

    internal void Announce(FileKeeper files)
    {
        byte[] content = JsonSerializer.SerializeToUtf8Bytes(this);
        files.Write(Name, () => content);
        files.Flush();
    }
}
