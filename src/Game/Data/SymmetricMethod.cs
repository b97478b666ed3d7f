using System.Security.Cryptography;
using System.Text;

namespace Game.Data;

/// <summary>
/// The cipher of the static data's cache file: AES-256 in CBC mode. Each installation makes a key of its own, so a file
/// from elsewhere can't be read here and is fetched anew. The data is no secret, which is why one vector will do.
/// </summary>
public sealed class SymmetricMethod : IDisposable
{
    private const string KeyName = "gds_key";
    private const string Vector = "Vy7rGq2LmX9dTz4KpW8sNb3HcF6uJe5AQx1vYo0RiDgMkBtZwCnSlPhUfEaIj+O/";

    /// <summary>A key text has 64 characters, and every three bytes fill four of them.</summary>
    private const int BytesOfKeyText = 48;

    private readonly Aes mobjCryptoService = Aes.Create();
    private readonly string Key = ProtectedStore.Get(KeyName) ?? MakeKey();

    public SymmetricMethod()
    {
        mobjCryptoService.Key = GetLegalKey();
        mobjCryptoService.IV = GetLegalIV();
    }

    public byte[] GetLegalKey() => Fit(Key, mobjCryptoService.KeySize / 8);

    public byte[] GetLegalIV() => Fit(Vector, mobjCryptoService.BlockSize / 8);

    /// <summary>The enciphered text in Base64.</summary>
    public string Encrypt(string Source) =>
        Convert.ToBase64String(mobjCryptoService.EncryptCbc(Encoding.UTF8.GetBytes(Source), mobjCryptoService.IV));

    /// <exception cref="FormatException">The text isn't Base64.</exception>
    /// <exception cref="CryptographicException">It was cut off, or enciphered with another key.</exception>
    public string Decrypt(string Source) =>
        Encoding.UTF8.GetString(mobjCryptoService.DecryptCbc(Convert.FromBase64String(Source), mobjCryptoService.IV));

    public void Dispose() => mobjCryptoService.Dispose();

    private static string MakeKey()
    {
        string key = Convert.ToBase64String(RandomNumberGenerator.GetBytes(BytesOfKeyText));
        ProtectedStore.Set(KeyName, key);
        return key;
    }

    private static byte[] Fit(string text, int length) => Encoding.ASCII.GetBytes(text.PadRight(length)[..length]);
}
