using LocalServer.Shop.Offers;
using LocalServer.Shop.Subscriptions;
using LocalServer.World;

namespace LocalServer.Shop.Payments;

public enum PackageKind { Gems, Monthly, Week, Pack, Offer }

/// <summary>Gems as the store sells them.</summary>
/// <param name="Product">The product's id in the store.</param>
/// <param name="Coupon">What comes on top of the gems.</param>
public sealed record GemPackage(int Id, string Name, string Product, int Cents, int Gems, int GuildPoints, PackageKind Kind, Goods[] Coupon)
{
    private const string ProductPrefix = "example.valmoor.cards";

    public static IReadOnlyList<GemPackage> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Shop", "gems.table")).Select(row => new GemPackage(
        row.Number("id"), row["name"], ProductPrefix + row["product"], row.Number("cents"), row.Number("gems"), row.Number("guildPoints"),
        row.Choice<PackageKind>("kind"), Goods.List(row["coupon"])))];

    public static GemPackage Of(PackageKind kind) => All.Single(package => package.Kind == kind);

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        foreach (var package in All)
            texts.Fill($"shop.gems.{package.Name}", package.Gems, MonthlyCard.GemsADay, MonthlyCard.Days);
    }

    public JsonObject Describe(Request request, int place)
    {
        string Text(string key) => request.World.TextOf(key, request.Language);
        string badge = Kind is PackageKind.Monthly or PackageKind.Week or PackageKind.Pack ? Text($"product.{Name}") : "";
        var coupon = Coupon.Select(goods => FormattableString.Invariant($"\n{Text($"item.name.{goods.Id}")}  *{goods.Count}"));
        return new JsonObject
        {
            ["payoutid"] = Id,
            ["gemsId"] = Id,
            ["cents"] = Cents,
            ["currency"] = Gems,
            ["price"] = FormattableString.Invariant($"${Cents / 100m:0.00}"),
            ["description"] = BeginnerOffer.Announce(request, this) + Text($"shop.gems.{Name}") + string.Concat(coupon),
            ["special"] = Coupon.Length > 0 ? Text("payment.coupon.badge") : badge,
            ["imgId"] = Kind == PackageKind.Offer ? $"offer_{Name}" : "",
            ["itunes_productid"] = Product,
            ["guildGiftPoint"] = GuildPoints,
            ["state"] = Kind == PackageKind.Offer ? 0 : 1,
            ["showPriority"] = place,
        };
    }
}
