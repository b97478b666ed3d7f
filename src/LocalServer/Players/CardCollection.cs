using System.Text.Json.Serialization;
using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Inventory;

namespace LocalServer.Players;

/// <summary>The cards that a player owns.</summary>
public sealed class CardCollection : IGoodsKeeper
{
    public List<OwnedCard> Cards { get; set; } = [];

    public int NextGid { get; set; } = 1;

    public int Limit { get; set; } = PlayerLevel.At(1).CardRoom;

    /// <summary>The leader of the current party.</summary>
    public int LeaderGid { get; set; }

    [JsonIgnore]
    public OwnedCard? Leader => Cards.Find(c => c.Gid == LeaderGid) ?? Cards.FirstOrDefault();

    /// <summary>The card that the player chose as their picture, which they needn't own; 0 for their leader.</summary>
    public int AvatarId { get; set; }

    /// <summary>The card whose picture stands for the player.</summary>
    [JsonIgnore]
    public OwnedCard? Avatar => AvatarId == 0 || AvatarId == Leader?.Id ? Leader : new OwnedCard { Id = AvatarId };

    /// <summary>How many more cards fit.</summary>
    [JsonIgnore]
    public int Room => Math.Max(0, Limit - Cards.Count);

    /// <summary>The cards that came in this action, for replies that show them with their gids.</summary>
    [JsonIgnore]
    public List<OwnedCard> Gained { get; } = [];

    /// <summary>The card of this gid, or a refusal.</summary>
    public OwnedCard this[int gid] => Cards.Find(c => c.Gid == gid) ?? throw new Refusal(ErrorCode.NotThere);

    public int Count(Player player, int id) => Cards.Count(c => c.Id == id);

    /// <summary>The form that goods name: by its own id, or by any id of the card and an evolve level.</summary>
    public static CardData FormOf(World.World world, Goods goods) =>
        goods.Special == 0 ? world.Card(goods.Id) : world.Card((world.Card(goods.Id) with { EvolveLevel = goods.Special }).Id);

    /// <summary>Cards without room go to the vault.</summary>
    public void Add(Player player, Goods goods)
    {
        var form = FormOf(player.World, goods);
        int fitting = Math.Min(Room, goods.Count);
        for (int i = 0; i < fitting; i++)
        {
            var card = new OwnedCard { Gid = NextGid++, Id = form.Id, Got = player.Now };
            Cards.Add(card);
            Gained.Add(card);
        }

        if (fitting < goods.Count)
            player.Section<CardVault>().Catch(Goods.Card(form.Id, goods.Count - fitting));

        var handbook = player.Section<Handbook>();
        handbook.Discover(form.BaseId);
        player.Did(Deed.CardsDiscovered, handbook.Cards.Count);
        player.Did(Deed.CardGained, fitting, form.Star);
        if (fitting > 0)
            player.Did(Deed.CardLevelReached, Cards[^1].Level);
    }

    public void Take(Player player, Goods goods) =>
        throw new NotSupportedException("A card is given up by its gid: two of a kind differ in level and foil.");

    /// <summary>All cards as the owner sees them.</summary>
    public JsonArray Describe(Player player) => Wire.List(Describe(player, Cards));

    /// <summary>Cards as their owner sees them, marked where a party needs them or has a place for them.</summary>
    public static IEnumerable<JsonObject> Describe(Player player, IEnumerable<OwnedCard> cards)
    {
        var (inUse, inAny) = (Parties.CardsInUse(player), Parties.CardsInAny(player));
        return cards.Select(card =>
        {
            var record = card.ToJson(player.World, player.Now);
            record["parted"] = inUse.Contains(card.Gid) ? 1 : 0;
            if (inAny.Contains(card.Gid))
                record["spared"] = 1;
            return record;
        });
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info)
    {
        var collection = player.Section<CardCollection>();
        info["curCard"] = collection.Cards.Count;
        info["maxCard"] = collection.Limit;
        info["uniqueCards"] = player.Section<Handbook>().Cards.Count;
        info["hero"] = collection.Avatar?.Id ?? 0;
        info["leaderCard"] = collection.Avatar?.ToJson(player.World);
    }
}
