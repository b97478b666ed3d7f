namespace Game.Upgrades;

// Cards that grow by feeding on others.
public partial class MergeProxy
{
    private const int UsualAutoEnhanceRate = 20;
    private const int RateUnit = 100_000;
    private const int PriceStep = 1000;
    private const int RareStars = 3;

    /// <summary>The cards that the enhance screen offers.</summary>
    public static List<DeckItemVO> allCards = [];

    /// <summary>The gids of the cards that stand in one of the player's parties.</summary>
    public static int[]? cardsInDeck;

    /// <summary>Requests about cards go to their own paths, not to the gateway.</summary>
    public static bool CARD_SERVICE_POST = true;

    /// <summary>The price of experience that is bought.</summary>
    public int AutoEnhanceRate { get; set; }

    public bool DisableAutoEnhance { get; set; }

    /// <summary>What VIP adds to enhancing, or what the player has to do for that.</summary>
    /// <param name="isEnhenceResult">Tells of <paramref name="resultValue"/>, which was just added.</param>
    public static string getVipEnhanceTip(int VIPLV, bool isEnhenceResult = false, int resultValue = 0)
    {
        var tables = GDSProxy.Instance;
        var player = PlayerInfoProxy.GetPlayerInfo();
        int lowLevel = tables.getEnhanceVipBonusLowLevel();
        var state = tables.GetVipState(player);
        if (state != GDSProxy.VIPState.Active || player?.VIPLV < lowLevel || isEnhenceResult)
            return tables.GetVIPStatusString(state, lowLevel, resultValue, VIPLV, "vip.enhance.text.bonus", "vip.enhanceExp.unlockText");
        return DataStr.getString("vip.enhanceExp.text", [tables.GetAdditionalEnhanceEXPByVIP(VIPLV - 1)]);
    }

    /// <summary>
    /// Asks for the cards that can be enhanced; the screen opens with the answer. After a lost battle the result has closed by then, so when
    /// that fails what lies beneath has to come back.
    /// </summary>
    public void GetEnhanceCards() => Ask<GetEnhanceCardsVO>(
        "CardService.getCardsEnhance", [], TakeEnhanceCards, () => ProxyManager.GetProxy<ModuleStackProxy>()?.ShowHiddenTop());

    /// <summary>Feeds cards to one. The screen changes <see cref="allCards"/> itself when the answer comes.</summary>
    public void EnhanceCard(int heroId, IEnumerable<int> trash) => Ask<EnhanceResultVO>(
        "CardService.enhanceCard",
        new() { ["enhanced"] = Utils.IntToString(heroId), ["enhancer"] = string.Join(',', trash.Select(Utils.IntToString)) },
        reply => SendNotification(ApplicationFacade.ENHANCE_CARD_REPLY, reply));

    /// <summary>Enhances and evolves a chain of cards in one go. They leave the list once the server has taken them.</summary>
    public void MultiEvolve(int[] baseCards, int[] sacrificeList, int[] bonuses)
    {
        int[] spent = [.. baseCards, .. sacrificeList, .. bonuses];
        var form = new Dictionary<string, string?>
        {
            ["evolved"] = Json.Write(baseCards),
            ["enhancer"] = Json.Write(sacrificeList),
            ["bonuses"] = Json.Write(bonuses),
        };
        var before = allCards.Find(card => card.gid == baseCards[0]);
        Ask<EnhanceResultVO>("CardService.autoEvolve", form, reply =>
        {
            RemoveCardByGid(spent);
            reply.oldCard = before;
            if (reply.newCard != null)
                AddCard(reply.newCard);
            SendNotification(ApplicationFacade.ENHANCE_CARD_REPLY, reply);
        });
    }

    /// <param name="bAll">Without it only cards of one and two stars.</param>
    public List<DeckItemVO> GetHeroCards(bool bAll) => allCards.FindAll(card => bAll || card.star < RareStars);

    public bool IsCardInDeck(int gid) => cardsInDeck?.Contains(gid) == true;

    public bool IsCardInParty(int gid) => IsCardInDeck(gid);

    public void AddCard(DeckItemVO card) => allCards.Add(card);

    public void DelCard(int gid) => removeCardById(allCards, gid);

    public void removeCardById(List<DeckItemVO> list, int gid)
    {
        int index = list.FindIndex(card => card.gid == gid);
        if (index >= 0)
            list.RemoveAt(index);
    }

    public void RemoveCardByGid(IEnumerable<int> gids)
    {
        foreach (int gid in gids)
            DelCard(gid);
    }

    /// <summary>The gold that this much experience costs, in whole thousands.</summary>
    public long CalculateAutoEnhanceCost(int exp)
    {
        if (AutoEnhanceRate < 1)
            AutoEnhanceRate = UsualAutoEnhanceRate;
        return (long)exp * AutoEnhanceRate / RateUnit * PriceStep;
    }

    private void TakeEnhanceCards(GetEnhanceCardsVO reply)
    {
        allCards = [.. reply.cards?.OfType<DeckItemVO>() ?? []];
        cardsInDeck = reply.deck ?? [];
        AutoEnhanceRate = reply.autoEnhanceRate;
        DisableAutoEnhance = reply.disableAutoEnhace == 1;
        foreach (var card in allCards.Where(card => IsCardInDeck(card.gid)))
            card.parted = DeckInPartyState.IN_PARTY;
        SideBarClickCommand.Open(ApplicationFacade.GET_ENHANCE_CARD_REPLY, reply);
    }
}
