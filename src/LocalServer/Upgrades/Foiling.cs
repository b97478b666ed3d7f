using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Upgrades;

/// <summary>
/// Materials fill two bars of a card; when both are full it turns foil with a bonus by luck. In its fourth form a foil card
/// can be recast, which always raises the bonus.
/// </summary>
public static class Foiling
{
    public const int HighestBonus = 20;

    /// <summary>The tiers up to this one are the forms.</summary>
    internal const int RecastTier = 5;

    private const int LowestBonus = 5;
    private const int RecastForm = 4;
    private const int DoubleItem = 24;

    [AddsTexts]
    public static void AddTexts(TextBook texts) => texts.Fill("upgrade.hall.foil", HighestBonus);

    public static bool CanRecast(OwnedCard card) => card.IsFoil && card.Data.EvolveLevel == RecastForm && card.FoilBonus < HighestBonus;

    public static int LowestNextBonus(OwnedCard card) => Math.Clamp(card.FoilBonus + 1, LowestBonus, HighestBonus);

    [Action("FoilService.foil")]
    public static void Foil(Request request, JsonObject reply)
    {
        var player = request.Player;
        player.Require(Feature.Foil);
        var card = request.Card("target");
        var data = card.Data;
        bool isRecast = CanRecast(card);
        Refusal.Unless(!data.IsLesson && (isRecast || !card.IsFoil), UpgradeError.CannotFoil);

        int tier = isRecast ? RecastTier : data.EvolveLevel;
        int commonLack = CommonLimit(data.Star, tier) - card.CommonPoints, rareLack = RareLimit(data.Star, tier) - card.RarePoints;
        int common = request.Int("commonCount", most: commonLack), rare = request.Int("rareCount", most: rareLack);
        int doubled = request.Int("doubleItemCount", most: isRecast ? rare / 2 : 0);
        Refusal.Unless(common + rare > 0, ErrorCode.Malformed);

        var items = MaterialsOf(data.Clan);
        player.Pay(Goods.Sum(
            [Goods.Item(items.Common, common), Goods.Item(isRecast ? items.Recast : items.Rare, rare - doubled), Goods.Item(DoubleItem, doubled)]));
        card.CommonPoints += common;
        card.RarePoints += rare;
        if (common == commonLack && rare == rareLack)
            Shine(player, card);
        reply["newCard"] = player.Describe(card);
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info)
    {
        var backpack = player.Section<Backpack>();
        info["foilItems"] = Wire.List(((int[])[(int)Clan.Valmoor, (int)Clan.Zidar, (int)Clan.Demon]).Select(clan =>
        {
            var items = MaterialsOf(clan);
            var record = new JsonObject { ["clan"] = clan };
            foreach (var (kind, id) in new[] { ("common", items.Common), ("rare", items.Rare), ("recast", items.Recast), ("double", DoubleItem) })
                (record[kind + "ItemId"], record[kind + "ItemCount"]) = (id, backpack.Count(player, id));
            return record;
        }));
    }

    internal static int CommonLimit(int stars, int tier) => 5 * stars * tier;

    internal static int RareLimit(int stars, int tier) => stars * tier;

    internal static (int Common, int Rare, int Recast) MaterialsOf(int clan) => (10201 + 10 * clan, 10202 + 10 * clan, 10203 + 10 * clan);

    private static void Shine(Player player, OwnedCard card)
    {
        // The lower of two draws, so that high bonuses are rare.
        int lowest = LowestNextBonus(card);
        card.FoilBonus = Math.Min(player.Random.Next(lowest, HighestBonus + 1), player.Random.Next(lowest, HighestBonus + 1));
        (card.IsFoil, card.CommonPoints, card.RarePoints) = (true, 0, 0);
        player.Did(Deed.CardFoiled);
    }
}
