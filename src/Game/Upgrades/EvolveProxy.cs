namespace Game.Upgrades;

/// <summary>Sells, evolves, foils, speeds up and decomposes cards. Each answer is sent on as a notification.</summary>
[StartupModel(20)]
public sealed partial class EvolveProxy() : Proxy(NAME)
{
    public const string NAME = "EvolveProxy";

    /// <summary>What decomposing gives, by a card's id; made when first asked for.</summary>
    public Dictionary<int, GDS_Decompose_New?>? CardDecomposeMap { get; set; }

    public void SellCard(IEnumerable<int> trash) => Ask<BaseVO>(
        "CardService.sellCards",
        new() { ["cards"] = string.Join(',', trash.Select(Utils.IntToString)) },
        reply => SendNotification(ApplicationFacade.EVOLVE_SELL_REPLY, reply));

    public void EvolveCards(int gid_f1, int gid_m2) => Ask<EvolveResultVO>(
        "CardService.evolve",
        new() { ["father"] = Utils.IntToString(gid_f1), ["mother"] = Utils.IntToString(gid_m2) },
        reply => SendNotification(ApplicationFacade.EVOLVE_ACTION_REPLY, reply));

    /// <param name="count">How much material is spent, by <see cref="DeckItemVO.FoilType"/>.</param>
    public void FoilCards(int gid_f1, int[] count, int doubleItemCount) => Ask<EvolveResultVO>(
        "FoilService.foil",
        new()
        {
            ["target"] = Utils.IntToString(gid_f1),
            ["commonCount"] = Utils.IntToString(count[(int)DeckItemVO.FoilType.common]),
            ["rareCount"] = Utils.IntToString(count[(int)DeckItemVO.FoilType.rare]),
            ["doubleItemCount"] = Utils.IntToString(doubleItemCount),
        },
        reply => SendNotification(ApplicationFacade.FOIL_CARD_REPLY, reply));

    /// <summary>Raises a card's speed by a level.</summary>
    public void EmbedCard(int gid) =>
        Ask<EvolveResultVO>("CardService.speedUpCard", About(gid), reply => SendNotification(ApplicationFacade.EVOLVE_EMBED_REPLY, reply));

    public void RequestDecomposeCards() => Ask<DecomposeCardsVO>(
        "CardDecompositionService.getUserCard", [], reply => SendNotification(ApplicationFacade.MODULE_CARD_DECOMPOSE_REPLY, reply));

    public void DecomposeCard(int gid) => Ask<DecomposeCardResultVO>("CardDecompositionService.sacrifice", About(gid), reply =>
    {
        if (reply.sacrifice != null)
            SendNotification(HomePanelMediator.UPDATE_SCRIFITS, reply.sacrifice.leftTimes);
        SendNotification(ApplicationFacade.MODULE_CARD_DECOMPOSE_RESULT, reply);
    });

    public void ExtractCard(int gid) => Ask<DecomposeCardResultVO>(
        "CardDecompositionService.extraction",
        About(gid),
        reply => SendNotification(ApplicationFacade.MODULE_CARD_EXTRACT_RESULT, reply));

    /// <summary>What decomposing a card gives; null when it can't be decomposed.</summary>
    public GDS_Decompose_New? GetCardDecomposeByCardId(int cardId) => (CardDecomposeMap ??= ConvertGdsDecomposeMap()).GetValueOrDefault(cardId);

    /// <summary>A card that is listed under two levels has the first.</summary>
    public Dictionary<int, GDS_Decompose_New?> ConvertGdsDecomposeMap()
    {
        var map = new Dictionary<int, GDS_Decompose_New?>();
        foreach ((string level, var cardIds) in GDSProxy.Instance.gdsVO?.CardSacrificeCards ?? [])
        {
            var gain = GetCardDecomposeByLevel(level);
            foreach (int cardId in cardIds)
                map.TryAdd(cardId, gain);
        }

        return map;
    }

    public GDS_Decompose_New? GetCardDecomposeByLevel(string level)
    {
        var gain = GDSProxy.Instance.gdsVO?.CardSacrificeDrop?.GetValueOrDefault(level);
        if (gain == null)
            Log.Error("CardSacrificeDrop not contain key:" + level);
        return gain;
    }

    private static Dictionary<string, string?> About(int gid) => new() { ["tarCardGid"] = Utils.IntToString(gid) };
}
