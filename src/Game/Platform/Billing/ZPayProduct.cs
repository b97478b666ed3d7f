using System.Globalization;

namespace Game.Platform.Billing;

/// <summary>Something that the store sells, with its price in the player's currency.</summary>
public sealed class ZPayProduct
{
    private const string PlainNumber = "0.######";

    public string? productIdentifier;
    public string? title;
    public string? description;

    /// <summary>With the sign of its currency.</summary>
    public string? price;

    /// <summary>In millionths of the currency.</summary>
    public string? priceMicros;

    public string? currencySymbol;
    public string? currencyCode;
    public string? formattedPrice;
    public string? type;

    /// <summary>The price as a bare number, where the store gives one.</summary>
    public string? localPrice => ZPlat.curPlat == ZPlat.GooglePlay && Read(priceMicros) is { } micros ? Write(micros / 1_000_000) : price;

    public string localCents => Write((Read(localPrice) ?? 0) * 100);

    /// <summary>Reads the store's own list.</summary>
    public static ZPayProduct[] productsFromJson(string json) => [.. (Json.Read<List<Dictionary<string, string>>>(json) ?? []).Select(Of)];

    public override string ToString() => $"<ZPayProduct> {productIdentifier}, {title}, {price} {currencyCode}";

    private static ZPayProduct Of(Dictionary<string, string> record)
    {
        string price = record.GetValueOrDefault("price", "");
        return new ZPayProduct
        {
            productIdentifier = record.GetValueOrDefault("productId"),
            title = record.GetValueOrDefault("title"),
            description = record.GetValueOrDefault("description"),
            price = price,
            formattedPrice = price,
            priceMicros = record.GetValueOrDefault("price_amount_micros"),
            currencySymbol = price == "" ? "" : price[..1],
            currencyCode = record.GetValueOrDefault("price_currency_code"),
        };
    }

    private static decimal? Read(string? text) =>
        decimal.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out decimal number) ? number : null;

    private static string Write(decimal number) => number.ToString(PlainNumber, CultureInfo.InvariantCulture);
}
