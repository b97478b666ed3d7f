namespace Game.Decks;

/// <summary>
/// The player's cards and party. Cards and slots are one workspace for every party editor of the game: each mode loads its
/// own party into it before it opens an editor, and reads the slots back to save them. It holds whatever was loaded last.
/// </summary>
[StartupModel(9)]
public sealed partial class DeckProxy() : Proxy(NAME), IBootModel
{
    public const string NAME = "DeckProxy";

    public const int nSquad = 3;
    public const int nSquadSize = 4;
    public const int nTeamSize = nSquad * nSquadSize;

    /// <summary>Stands for an empty slot where a party is written as its cards' ids.</summary>
    public const int NoCard = -1;

    /// <summary>The cards by their own ids.</summary>
    public static Dictionary<int, DeckItemVO> cardMap = [];

    /// <summary>How many cards of each base id can still evolve.</summary>
    public static Dictionary<int, int> cardBaseIdMap = [];

    /// <summary>How many cards there are of each base id.</summary>
    public static Dictionary<int, int> PlayerAllCardBaseIdCount = [];

    /// <summary>The party, squad by squad; its first card is the leader.</summary>
    public static List<DeckItemVO?> cardSlots = [];

    /// <summary>The last squad that is open.</summary>
    public static int maxSquadIndex;

    /// <summary>The reply that was loaded last.</summary>
    public GetCardsVO? data { get; private set; }

    /// <summary>Whose party a deck screen was opened on last.</summary>
    public DeckEditMode EditMode { get; private set; }

    public PartyEditMode Mode => PartyEditMode.Of(EditMode);

    /// <summary>The squad that the editor shows.</summary>
    public int CurrentSquadIndex
    {
        get;
        set
        {
            field = value;
            SendNotification(ApplicationConstants.SQUAD_EDITOR_INDEX_CHANGED);
        }
    }

    public PlayerInfo? playerInfo => PlayerInfoProxy.GetPlayerInfo();

    /// <summary>Replaces the workspace with the cards, party and saved parties of a reply.</summary>
    public void SetDeckAndCards(GetCardsVO reply)
    {
        GiveUpChanges();
        data = reply;
        int[] deck = reply.deck ??= [];
        deckProfile = reply.profileObj;
        deckProfile?.Parse();
        ClearCards();
        CalculateUnlock(reply.unlocked);
        for (int slot = GetTeamSize(); slot < deck.Length; slot++)
            deck[slot] = NoCard;

        SetCardMap(reply.cards);
        cardSlots.AddRange(deck.Select(gid => cardMap.GetValueOrDefault(gid)));
        foreach (var card in SlotCards)
            card.parted = DeckInPartyState.IN_PARTY;
    }

    /// <summary>Replaces cards and slots with those of a mode in which all squads are open. The saved parties stay.</summary>
    public void LoadOpenParty(IEnumerable<DeckItemVO?>? cards, IEnumerable<DeckItemVO?> slots)
    {
        GiveUpChanges();
        ClearCards();
        maxSquadIndex = nSquad - 1;
        SetCardMap(cards);
        cardSlots.AddRange(slots);
    }

    /// <summary>Squads open one after the other, and the first is always open.</summary>
    public void CalculateUnlock(int[]? unlocked) => maxSquadIndex = Math.Max((unlocked ?? []).TakeWhile(flag => flag > 0).Count() - 1, 0);

    /// <summary>What the server marks stays marked, for it also knows the parties of other modes.</summary>
    public void SetCardMap(IEnumerable<DeckItemVO?>? cards)
    {
        foreach (var card in cards?.OfType<DeckItemVO>() ?? [])
        {
            EvolveAddCard(card);
            AddPlayerBaseIdCardCount(card.baseId, 1);
            card.parted = card.IsParted || IsInParty(card) ? DeckInPartyState.IN_PARTY : DeckInPartyState.NOT_PARTY;
        }
    }

    public void AddBaseIdFlag(int baseId, int amount)
    {
        if (cardBaseIdMap.TryGetValue(baseId, out int count) || amount >= 0)
            cardBaseIdMap[baseId] = count + amount;
    }

    public void AddPlayerBaseIdCardCount(int baseId, int amount) =>
        PlayerAllCardBaseIdCount[baseId] = PlayerAllCardBaseIdCount.GetValueOrDefault(baseId) + amount;

    public List<DeckItemVO> getCardAll() => [.. cardMap.Values];

    /// <summary>The cards outside the party.</summary>
    public List<DeckItemVO> GetCardInList() => [.. cardMap.Values.Where(card => !IscardSlots(card.gid))];

    void IBootModel.GameDataInstalled(GDSVO data)
    {
        skillGds = data.skill;
        GenerateCardComboList();
    }

    private static void ClearCards()
    {
        cardMap.Clear();
        cardSlots = [];
        cardBaseIdMap.Clear();
        PlayerAllCardBaseIdCount.Clear();
    }
}
