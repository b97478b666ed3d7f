using System.Text.Json.Serialization;

namespace LocalServer.Shop.Auctions;

/// <param name="RealmGems">How many of the gems were this realm's; they come back as such.</param>
public sealed record Bid(int Lot, int Uid, string Name, int Gems, int RealmGems = 0)
{
    [JsonIgnore]
    public Goods[] Paid => [Goods.Gems(Gems - RealmGems), Goods.Of(PlayerValue.RealmGems, RealmGems)];
}
