using System.Security.Cryptography;
using System.Text;

namespace Game.Platform.StandIns;

/// <summary>
/// A store that takes no money. In all else it behaves like one: it signs its receipts, and keeps each paid purchase on
/// the disk and reports it again until the game has finished it.
/// </summary>
public sealed class ToyTill() : StandIn("the store")
{
    private const string PriceList = "Configs/TillProducts";
    private const string OpenPurchases = "till.open";
    private const int CancelCode = 1;
    private const int FailureCode = 6;

    /// <summary>The records of paid purchases by their tokens.</summary>
    private static Dictionary<string, string> Open
    {
        get => Json.Read<Dictionary<string, string>>(ProtectedStore.Get(OpenPurchases) ?? "{}") ?? [];
        set => ProtectedStore.Set(OpenPurchases, Json.Write(value));
    }

    public override object? Call(string method, params object?[] arguments)
    {
        switch (method, arguments)
        {
            case (ZBaseMgr.GET_INSTANCE, _):
                ReportOpenPurchases();
                break;
            case ("getSkuDetails", [string ids]):
                Answer(nameof(ZPayMgr.productsReceived), Json.Write(
                    ids.Split(',').Distinct().Select(Find).OfType<Product>().Select(Describe).ToList()));
                ReportOpenPurchases();
                break;
            case ("getBuyIntent", [string payload]):
                Sell(payload);
                break;
            case ("consumePurchase", [string token]):
                Open = Open.Where(purchase => purchase.Key != token).ToDictionary();
                break;
        }

        return base.Call(method, arguments);
    }

    private static void Answer(string message, string text) => Tell(ZPayMgr.Receiver, message, text);

    private static void ReportOpenPurchases()
    {
        foreach (string record in Open.Values)
            Answer(nameof(ZPayMgr.productPurchaseAwaitingConfirmation), record);
    }

    private static Product? Find(string id) =>
        Json.Read<List<Product>>(Resources.Text(PriceList) ?? "")?.Find(product => product.Id == id);

    private static Dictionary<string, object?> Describe(Product product) => new()
    {
        ["productId"] = product.Id,
        ["title"] = product.Title,
        ["description"] = product.Title,
        ["price"] = product.Price,
        ["price_amount_micros"] = product.cents * 10_000L,
        ["price_currency_code"] = "USD",
    };

    private static void Sell(string payload)
    {
        if (payload.Split(ZPayTransaction.PayloadSeparator) is not [var tracking, var package, var id]
            || Find(id) is not { } product
            || Present<TillView>() is not { } till)
        {
            Answer(nameof(ZPayMgr.productPurchaseFailedError), "The till doesn't sell this");
            TellOfFailure();
            return;
        }

        till.Ask(product.Title, product.Price, choice =>
        {
            if (choice == TillView.Choice.Pay)
                Charge(tracking, package, id);
            else if (choice == TillView.Choice.Cancel)
                Answer(nameof(ZPayMgr.purchaseCanceled), Unpaid(id, CancelCode));
            else
                Fail(id);
        });
    }

    private static void Fail(string id)
    {
        Answer(nameof(ZPayMgr.productPurchaseFailed), Unpaid(id, FailureCode));
        TellOfFailure();
    }

    /// <summary>The game leaves that to its store.</summary>
    private static void TellOfFailure() => ConfirmationExtension.Tell("till.failed");

    private static string Unpaid(string product, int code) =>
        Json.Write(new ZPayTransaction { productIdentifier = product, quantity = 1, error_code = code });

    private static void Charge(string tracking, string package, string product)
    {
        string token = RandomNumberGenerator.GetHexString(32);
        string data = Json.Write(new Dictionary<string, object?>
        {
            ["orderId"] = "TOY." + RandomNumberGenerator.GetHexString(16),
            ["productId"] = product,
            ["purchaseTime"] = Clock.UtcNow.ToUnixTimeMilliseconds(),
            ["purchaseToken"] = token,
            ["obfuscatedAccountId"] = package + ZPayTransaction.PayloadSeparator + product,
            ["obfuscatedProfileId"] = tracking,
        });
        string record = Sign(data) + ZPayTransaction.SignatureSeparator + data;
        Open = new(Open) { [token] = record };
        Answer(nameof(ZPayMgr.productPurchaseAwaitingConfirmation), record);
    }

    /// <summary>A toy has no secret of its own: it signs with the key that the host has got from the server.</summary>
    private static string Sign(string data) =>
        Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(ApplicationVO.signatureKey), Encoding.UTF8.GetBytes("till:" + data)));

    private sealed class Product
    {
        public string suffix { get; set; } = "";

        public string name { get; set; } = "";

        public int cents { get; set; }

        public string Id => Payout.PRODUCT_PREFIX + suffix;

        public string Title => DataStr.getString("product." + name);

        public string Price => FormattableString.Invariant($"${cents / 100m:0.00}");
    }
}
