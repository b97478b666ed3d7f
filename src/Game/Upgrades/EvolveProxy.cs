namespace Game.Upgrades;

/// <summary>Sells, evolves, foils, speeds up and decomposes cards. Each answer is sent on as a notification.</summary>
[StartupModel(20)]
public partial class EvolveProxy() : BaseProxy(NAME)
{
    public const string NAME = "EvolveProxy";
    public const string EXTRACT_RESULT = "module_card_extract_result";

    /// <summary>What decomposing gives, by a card's id; made when first asked for.</summary>
    public Dictionary<int, GDS_Decompose_New?>? CardDecomposeMap { get; set; }

    public void SellCard(IEnumerable<int> trash)
    {
        Dictionary<string, string?> form = GenDic("CardService.sellCards", MergeProxy.CardPath("api/card/sellcards.php"));
        form["cards"] = string.Join(',', trash.Select(Utils.IntToString));
        Ask<BaseVO>(form, ApplicationFacade.EVOLVE_SELL_REPLY);
    }

    public void EvolveCards(int gid_f1, int gid_m2)
    {
        Dictionary<string, string?> form = GenDic("CardService.evolve", MergeProxy.CardPath("api/card/evolve.php"));
        form["father"] = Utils.IntToString(gid_f1);
        form["mother"] = Utils.IntToString(gid_m2);
        Ask<EvolveResultVO>(form, ApplicationFacade.EVOLVE_ACTION_REPLY);
    }

    /// <param name="count">How much material is spent, by <see cref="DeckItemVO.FoilType"/>.</param>
    public void FoilCards(int gid_f1, int[] count, int doubleItemCount)
    {
        Dictionary<string, string?> form = GenDic("FoilService.foil", MergeProxy.CardPath("api/foil/foil.php"));
        form["target"] = Utils.IntToString(gid_f1);
        form["commonCount"] = Utils.IntToString(count[(int)DeckItemVO.FoilType.common]);
        form["rareCount"] = Utils.IntToString(count[(int)DeckItemVO.FoilType.rare]);
        form["doubleItemCount"] = Utils.IntToString(doubleItemCount);
        Ask<EvolveResultVO>(form, ApplicationFacade.FOIL_CARD_REPLY);
    }

    /// <summary>Raises a card's speed by a level.</summary>
    public void EmbedCard(int gid) =>
        Ask<EvolveResultVO>(About(gid, "CardService.speedUpCard", RequestConsts.Gateway), ApplicationFacade.EVOLVE_EMBED_REPLY);

    public void RequestDecomposeCards() => Ask<DecomposeCardsVO>(
        GenDic("CardDecompositionService.getUserCard", "api/carddecomposition/getusercard.php"), ApplicationFacade.MODULE_CARD_DECOMPOSE_REPLY);

    public void DecomposeCard(int gid) => Post<DecomposeCardResultVO>(About(gid, "CardDecompositionService.sacrifice"), reply =>
    {
        if (reply.sacrifice != null)
            SendNotification(HomePanelMediator.UPDATE_SCRIFITS, reply.sacrifice.leftTimes);
        SendNotification(ApplicationFacade.MODULE_CARD_DECOMPOSE_RESULT, reply);
    });

    public void ExtractCard(int gid) => Ask<DecomposeCardResultVO>(About(gid, "CardDecompositionService.extraction"), EXTRACT_RESULT);

    /// <summary>What decomposing a card gives; null when it can't be decomposed.</summary>
    public GDS_Decompose_New? GetCardDecomposeByCardId(int cardId) => (CardDecomposeMap ??= ConvertGdsDecomposeMap()).GetValueOrDefault(cardId);

    /// <summary>A card that is listed under two levels has the first.</summary>
    public Dictionary<int, GDS_Decompose_New?> ConvertGdsDecomposeMap()
    {
        Dictionary<int, GDS_Decompose_New?> map = [];
        foreach ((string level, List<int> cardIds) in GDSProxy.Instance.gdsVO?.CardSacrificeCards ?? [])
        {
            GDS_Decompose_New? gain = GetCardDecomposeByLevel(level);
            foreach (int cardId in cardIds)
                map.TryAdd(cardId, gain);
        }

        return map;
    }

    public GDS_Decompose_New? GetCardDecomposeByLevel(string level)
    {
        GDS_Decompose_New? gain = GDSProxy.Instance.gdsVO?.CardSacrificeDrop?.GetValueOrDefault(level);
        if (gain == null)
            Log.Error("CardSacrificeDrop not contain key:" + level);
        return gain;
    }

    private Dictionary<string, string?> About(int gid, string action, string? path = null)
    {
        Dictionary<string, string?> form = GenDic(action, path);
        form["tarCardGid"] = Utils.IntToString(gid);
        return form;
    }

    private void Ask<T>(Dictionary<string, string?> form, string notification) where T : BaseVO =>
        Post<T>(form, reply => SendNotification(notification, reply));
}
