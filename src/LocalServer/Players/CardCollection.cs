using System.Text.Json.Serialization;
using LocalServer.Cards;
using LocalServer.Decks;

namespace LocalServer.Players;

/// <summary>The cards that a player owns.</summary>
public sealed class CardCollection : IGoodsKeeper
{
    public List<OwnedCard> Cards { get; set; } = [];

    public int NextGid { get; set; } = 1;

    public int Limit { get; set; } = PlayerLevel.At(1).CardRoom;

    /// <summary>The card whose picture stands for the player.</summary>
    public int LeaderGid { get; set; }

    [JsonIgnore]
    public OwnedCard? Leader => Cards.Find(c => c.Gid == LeaderGid) ?? Cards.FirstOrDefault();

    /// <summary>The card of this gid, or a refusal.</summary>
    public OwnedCard this[int gid] => Cards.Find(c => c.Gid == gid) ?? throw new Refusal(ErrorCode.NotThere);

    public int Count(Player player, int id) => Cards.Count(c => c.Id == id);

    public void Add(Player player, Goods goods)
    {
        player.Section<Handbook>().Discover(player.World.Card(goods.Id).BaseId);
        for (int i = 0; i < goods.Count; i++)
            Cards.Add(new OwnedCard { Gid = NextGid++, Id = goods.Id, Got = player.Now });
    }

    public void Take(Player player, Goods goods) =>
        throw new NotSupportedException("A card is given up by its gid: two of a kind differ in level and foil.");

    /// <summary>All cards as the owner sees them.</summary>
    public JsonArray Describe(Player player)
    {
        var inParties = Parties.CardsInUse(player);
        return Wire.List(Cards.Select(card =>
        {
            var record = card.ToJson(player.World, player.Now);
            record["parted"] = inParties.Contains(card.Gid) ? 1 : 0;
            return record;
        }));
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info)
    {
        var collection = player.Section<CardCollection>();
        info["curCard"] = collection.Cards.Count;
        info["maxCard"] = collection.Limit;
        info["uniqueCards"] = collection.Cards.DistinctBy(c => c.Id).Count();
        info["hero"] = collection.Leader?.Id ?? 0;
        info["leaderCard"] = collection.Leader?.ToJson(player.World);
    }
}
