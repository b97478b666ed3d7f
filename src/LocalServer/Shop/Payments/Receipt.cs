using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace LocalServer.Shop.Payments;

/// <summary>What the till has signed about a purchase. Nothing else that the client says about it counts.</summary>
/// <param name="Buyer">The tracking id that the purchase was started with.</param>
/// <param name="Milliseconds">When it was paid, in Unix time.</param>
public sealed record Receipt(string Order, string Product, string Buyer, long Milliseconds)
{
    private const int LongestOrder = 64;

    /// <summary>The client appends this member after the till has signed.</summary>
    private const string Appended = ",\"developerPayload\":";

    /// <summary>Null for one that the till hasn't signed just so.</summary>
    public static Receipt? Read(string data, string signature, string key)
    {
        int end = data.LastIndexOf(Appended, StringComparison.Ordinal);
        string signed = end < 0 ? data : data[..end] + "}";
        if (!CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(Sign(signed, key)), Encoding.UTF8.GetBytes(signature)))
            return null;
        try
        {
            var record = JsonSerializer.Deserialize<Record>(signed);
            return record is { orderId: { Length: > 0 and <= LongestOrder } order, productId: { } product, obfuscatedProfileId: { } buyer }
                ? new Receipt(order, product, buyer, record.purchaseTime)
                : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public static string Sign(string data, string key) =>
        Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(key), Encoding.UTF8.GetBytes("till:" + data)));

    private sealed record Record(string? orderId, string? productId, string? obfuscatedProfileId, long purchaseTime);
}
