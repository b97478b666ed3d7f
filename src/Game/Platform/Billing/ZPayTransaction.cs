namespace Game.Platform.Billing;

/// <summary>A purchase at the store. Its token, receipt and signature are worth money: none of them goes into a log.</summary>
public sealed class ZPayTransaction
{
    /// <summary>Separates the tracking id, the package and the product that travel with a purchase.</summary>
    public const string PayloadSeparator = "@=>@";

    /// <summary>Separates the store's signature from what it has signed.</summary>
    public const string SignatureSeparator = "%=>%";

    public string? productIdentifier;

    /// <summary>The token that finishes the purchase.</summary>
    public string? transactionIdentifier;

    public string? base64EncodedTransactionReceipt;
    public int quantity;
    public int error_code;
    public string? error_string;
    public string? orderId;
    public string? dataSignature;
    public string? purchaseData;
    public string? externalTrkid;
    public string? payoutid;
    public string? startDate;
    public string? endDate;
    public string? type;

    public string? biTransactionId => orderId;

    /// <summary>Reads the store's record of a paid purchase; null when something is missing.</summary>
    public static ZPayTransaction? transactionFromJson(string record)
    {
        if (record.Split(SignatureSeparator, 2) is not [var signature, var data]
            || Json.Read<Dictionary<string, string>>(data) is not { } members
            || members.GetValueOrDefault("purchaseToken") is not { } token
            || members.GetValueOrDefault("orderId") is not { } order
            || members.GetValueOrDefault("obfuscatedProfileId") is not { } tracking
            || members.GetValueOrDefault("obfuscatedAccountId") is not { } goods
            || goods.Split(PayloadSeparator) is not [var package, var product, ..])
        {
            return null;
        }

        return new ZPayTransaction
        {
            productIdentifier = product,
            transactionIdentifier = token,
            quantity = 1,
            orderId = order,
            dataSignature = signature,
            purchaseData = data.Insert(data.LastIndexOf('}'), ",\"developerPayload\":" + Json.Write(tracking + PayloadSeparator + goods)),
            externalTrkid = tracking,
            payoutid = package,
        };
    }

    public override string ToString() => $"<ZPayTransaction> {productIdentifier}, quantity {Utils.IntToString(quantity)}, order {orderId}";
}
