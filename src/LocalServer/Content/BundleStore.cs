using System.Collections.Concurrent;
using System.Security.Cryptography;
using Engine.Bundles;
using Engine.Storage;
using LocalServer.Storage;

namespace LocalServer.Content;

/// <summary>Signs bundles and keeps those that were made, one state of each.</summary>
internal sealed class BundleStore : IDisposable
{
    /// <summary>Names that mean nothing can't fill the disk.</summary>
    private const int MostBundles = 10_000;

    private readonly string? folder;
    private readonly FileKeeper files;
    private readonly ECDsa key;
    private readonly string publicKey;
    private readonly ConcurrentDictionary<string, string> fileNames = new();

    /// <summary>Those that are on their way to somebody, by their files' names: many who ask for one share it.</summary>
    private readonly ConcurrentDictionary<string, WeakReference<byte[]>> lent = new();

    /// <param name="folder">None for a store that makes each bundle anew.</param>
    /// <param name="key">Signs the bundles.</param>
    /// <param name="log">Hears of a disk that refuses.</param>
    public BundleStore(string? folder, ECDsa key, Action<string> log)
    {
        this.folder = folder;
        files = Open(folder, log);
        this.key = key;
        publicKey = Convert.ToBase64String(key.ExportSubjectPublicKeyInfo());
        foreach (string file in files.Names("*~*"))
        {
            // What a crash left half written has one more extension.
            if (file.Split('.') is [var path, _])
                fileNames[path.Replace('~', '/')] = file;
        }
    }

    /// <summary>The paths of all bundles that were ever asked for.</summary>
    public IEnumerable<string> Paths => fileNames.Keys;

    /// <param name="mayKeep">Whether to keep one that isn't kept yet.</param>
    public byte[] Get(string path, BundlePlan plan, bool mayKeep)
    {
        string file = $"{path.Replace('/', '~')}.{plan.Hash}";
        if (lent.TryGetValue(file, out var held) && held.TryGetTarget(out byte[]? shared))
            return shared;
        byte[] bundle = ReadOrMake(path, file, plan, mayKeep);
        foreach (var (name, old) in lent.Where(one => !one.Value.TryGetTarget(out _)))
            lent.TryRemove(KeyValuePair.Create(name, old));
        lent[file] = new WeakReference<byte[]>(bundle);
        return bundle;
    }

    public void Dispose() => files.Dispose();

    private byte[] ReadOrMake(string path, string file, BundlePlan plan, bool mayKeep)
    {
        if (fileNames.GetValueOrDefault(path) == file && files.Read(file) is { } kept && IsSound(kept))
            return kept;

        byte[] made = Make(plan);
        if ((fileNames.ContainsKey(path) || (mayKeep && fileNames.Count < MostBundles)) && (folder == null || DiskRoom.HasSpare(folder)))
            Keep(path, file, made);
        return made;
    }

    /// <summary>What can't be kept is made anew each time.</summary>
    private static FileKeeper Open(string? folder, Action<string> log)
    {
        try
        {
            return new FileKeeper(folder, log);
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            log($"Downloads can't be kept: {refusal.Message}");
            return new FileKeeper(null, log);
        }
    }

    private void Keep(string path, string file, byte[] made)
    {
        if (fileNames.TryGetValue(path, out string? old) && old != file)
            files.Delete(old);
        fileNames[path] = file;
        files.Write(file, () => made);
    }

    private byte[] Make(BundlePlan plan)
    {
        var bundle = new BundleWriter { ListedHash = plan.Hash };
        plan.Pack(bundle);
        lock (key)
            return bundle.ToBytes(key);
    }

    /// <summary>Clients would refuse a file that was damaged, or signed with an earlier key, again and again.</summary>
    private bool IsSound(byte[] bundle)
    {
        try
        {
            Bundle.Open(bundle, publicKey);
            return true;
        }
        catch (InvalidDataException)
        {
            return false;
        }
    }
}
