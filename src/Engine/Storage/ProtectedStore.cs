using System.Security.Cryptography;
using System.Text;

namespace Engine.Storage;

/// <summary>
/// Secrets by name, such as the token that signs the player in. They lie enciphered in a file of their own, the key in
/// another, and only the player's account can read either. That keeps a secret out of the settings, and out of any one
/// file that a player might attach to a message; it doesn't keep it from programs that run as the player.
/// The key rings of desktops are not used: many systems have none, or one that asks for a password at every start.
/// A guest without their secrets would be a new player, so there are two copies of either file.
/// </summary>
public static class ProtectedStore
{
    private const string KeyFile = "key";
    private const string SecretsFile = "secrets";
    private const int KeySize = 32;

    /// <summary>If only one of them could be written, it was the first.</summary>
    private static readonly string[] Folders = ["protected/", "protected/spare/"];

    private static readonly int NonceSize = AesGcm.NonceByteSizes.MaxSize;
    private static readonly int TagSize = AesGcm.TagByteSizes.MaxSize;

    private static Dictionary<string, string> secrets = [];
    private static byte[]? key;
    private static string? folder;

    /// <summary>The disk refused the last change, or a copy is lost.</summary>
    private static bool isBehind;

    private static Dictionary<string, string> Secrets
    {
        get
        {
            if (!ReferenceEquals(folder, DataFolder.Path))
            {
                secrets = Load();
                folder = DataFolder.Path;
            }

            return secrets;
        }
    }

    /// <summary>The secret, or null when there is none or it can't be read any more.</summary>
    public static string? Get(string name) => Secrets.GetValueOrDefault(name);

    /// <summary>
    /// Keeps a secret; it is on the disk when this returns. False when the disk refused: the secret serves until the
    /// program ends.
    /// </summary>
    public static bool Set(string name, string value)
    {
        if (Get(name) == value && !isBehind)
            return true;

        Secrets[name] = value;
        return TryStore();
    }

    /// <summary>Forgets a secret. False when the disk refused: it is back at the next start, unless a later change is kept.</summary>
    public static bool Delete(string name) => (!Secrets.Remove(name) && !isBehind) || TryStore();

    private static Dictionary<string, string> Load()
    {
        byte[]?[] keys = [.. Folders.Select(place => Read(place + KeyFile)).Select(copy => copy?.Length == KeySize ? copy : null)];
        byte[]?[] contents = [.. Folders.Select(place => Read(place + SecretsFile))];
        isBehind = Array.Exists(contents, copy => copy != null) && !(AreSame(keys) && AreSame(contents));
        key = Array.Find(keys, copy => copy != null);
        foreach (byte[] content in contents.OfType<byte[]>())
        {
            foreach (byte[] fitting in keys.OfType<byte[]>())
            {
                if (TryOpen(fitting, content) is not { } found)
                    continue;
                key = fitting;
                return found;
            }
        }

        if (isBehind)
            Log.Warning("The protected store can't be read and starts empty");
        return [];
    }

    private static bool AreSame(byte[]?[] copies) => Array.TrueForAll(copies, copy => copy != null && copy.AsSpan().SequenceEqual(copies[0]));

    private static byte[]? Read(string file)
    {
        try
        {
            return SafeFile.ReadBytes(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{file} can't be read: {error.Message}");
            return null;
        }
    }

    private static Dictionary<string, string>? TryOpen(byte[] key, byte[] content)
    {
        try
        {
            return Json.Json.Read<Dictionary<string, string>>(Open(key, content));
        }
        catch (CryptographicException)
        {
            return null;
        }
    }

    private static bool TryStore()
    {
        try
        {
            Store();
            isBehind = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The protected store is not saved: {error.Message}");
            isBehind = true;
        }

        return !isBehind;
    }

    private static void Store()
    {
        key ??= RandomNumberGenerator.GetBytes(KeySize);
        byte[] content = Seal(key, Json.Json.Write(secrets));
        foreach (string place in Folders)
        {
            if (!key.AsSpan().SequenceEqual(Read(place + KeyFile)))
                SafeFile.WriteBytes(place + KeyFile, key);
            SafeFile.WriteBytes(place + SecretsFile, content);
        }
    }

    /// <summary>The enciphered text after a fresh nonce and the tag that shows whether it was changed.</summary>
    private static byte[] Seal(byte[] key, string text)
    {
        byte[] plain = Encoding.UTF8.GetBytes(text);
        byte[] result = new byte[NonceSize + TagSize + plain.Length];
        var nonce = result.AsSpan(0, NonceSize);
        RandomNumberGenerator.Fill(nonce);
        using var cipher = new AesGcm(key, TagSize);
        cipher.Encrypt(nonce, plain, result.AsSpan(NonceSize + TagSize), result.AsSpan(NonceSize, TagSize));
        return result;
    }

    private static string Open(byte[] key, ReadOnlySpan<byte> sealedBytes)
    {
        if (sealedBytes.Length < NonceSize + TagSize)
            throw new CryptographicException("The file is too short.");

        byte[] plain = new byte[sealedBytes.Length - NonceSize - TagSize];
        using var cipher = new AesGcm(key, TagSize);
        cipher.Decrypt(sealedBytes[..NonceSize], sealedBytes[(NonceSize + TagSize)..], sealedBytes.Slice(NonceSize, TagSize), plain);
        return Encoding.UTF8.GetString(plain);
    }
}
