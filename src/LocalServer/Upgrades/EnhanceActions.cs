using LocalServer.Decks;
using LocalServer.Login;
using LocalServer.World;

namespace LocalServer.Upgrades;

public static class EnhanceActions
{
    public const int MostFeeders = 30;
    public const int MostChainFeeders = 1000;

    /// <summary>Gold that a hundred points of experience cost when cards are enhanced all at once.</summary>
    private const int AutoEnhanceRate = 50;

    private const int PriceStep = 1000;
    private const int LeastChainStars = 7;

    /// <summary>The first forms that a chain may hold, those that went into its first card included.</summary>
    public const int MostChainUnits = 8;

    private const int GoldenCard = 1003;

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        texts.Fill("fte.first.enhance", MostFeeders);
        texts.Fill("enhance.zone.auto", LeastChainStars);
    }

    [Action("CardService.getCardsEnhance")]
    public static void GetCards(Request request, JsonObject reply)
    {
        reply["cards"] = request.Player.Section<CardCollection>().Describe(request.Player);
        reply["deck"] = Wire.List(Parties.CardsInUse(request.Player));
        reply["autoEnhanceRate"] = AutoEnhanceRate;
        reply["disableAutoEnhace"] = 0;
    }

    [Action("CardService.enhanceCard")]
    public static void Enhance(Request request, JsonObject reply)
    {
        var player = request.Player;
        var card = request.Card("enhanced");
        Refusal.Unless(!card.IsAtMaxLevel, UpgradeError.AtMaxLevel);
        var feeders = player.Spend(request.Ints("enhancer", MostFeeders), card);
        player.Pay(Goods.Gold(Enhancing.Price(card, feeders)));

        reply["oldCard"] = player.Describe(card);
        int bonus = Enhancing.VipBonus(player);
        foreach (var feeder in feeders)
            Enhancing.Feed(card, feeder, bonus);
        Finish(player, card, bonus * feeders.Length, reply);
    }

    [Action("CardService.autoEvolve")]
    public static void EvolveChain(Request request, JsonObject reply)
    {
        var player = request.Player;
        int[] chainIds = request.Json<int[]>("evolved"), feederIds = request.Json<int[]>("enhancer"), goldenIds = request.Json<int[]>("bonuses");
        Refusal.Unless(chainIds.Length > 1 && feederIds.Length <= MostChainFeeders, ErrorCode.Malformed);

        var card = player.Section<CardCollection>()[chainIds[0]];
        var spent = player.Spend([.. chainIds[1..], .. feederIds, .. goldenIds], card);
        OwnedCard[] copies = spent[..(chainIds.Length - 1)], golden = spent[^goldenIds.Length..];
        var feeders = spent[copies.Length..^golden.Length];
        CheckChain(card, copies, golden);
        Refusal.Unless(!feeders.Any(feeder => feeder.Data.IsLesson), UpgradeError.MaterialInChain);

        int need = Evolving.MergeChain([card, .. copies]);
        player.Section<SeasonMove>().PassOn(copies, card);
        int bonus = Enhancing.VipBonus(player);
        Refusal.Unless(feeders.Sum(feeder => Enhancing.LessonOf(feeder) + bonus) >= need, UpgradeError.TooLittleExperience);
        player.Pay(Goods.Gold(need * AutoEnhanceRate / (100 * PriceStep) * PriceStep));

        player.Did(Deed.CardEvolved, copies.Length, card.Data.EvolveLevel);
        Finish(player, card, bonus * feeders.Length, reply);
    }

    private static void CheckChain(OwnedCard card, OwnedCard[] copies, OwnedCard[] golden)
    {
        var data = card.Data;
        bool fits = data.Star >= LeastChainStars && copies.Length + (1 << (data.EvolveLevel - 1)) <= MostChainUnits;
        Refusal.Unless(fits && copies.All(copy => copy.Id == data.BaseId), UpgradeError.NoPair);

        // One for each card of the chain, and for each that comes of them, unless it is at its highest level.
        int needed = 2 * copies.Length + 1 - copies.Append(card).Count(link => link.IsAtMaxLevel);
        Refusal.Unless(golden.Length == needed && golden.All(one => one.Id == GoldenCard), ErrorCode.Malformed);
    }

    private static void Finish(Player player, OwnedCard card, int byVip, JsonObject reply)
    {
        player.Did(Deed.CardEnhanced);
        player.Did(Deed.CardLevelReached, card.Level);
        reply["newCard"] = player.Describe(card);
        reply["EXPByVIP"] = byVip;
    }
}
