namespace Game.Decks;

// Saved parties. Changes reach the server with the next save of the party.
public partial class DeckProxy
{
    public static DeckProfileVO? deckProfile;

    private static List<DeckProfileOption?> Profiles => deckProfile?.profile?.options ?? [];

    /// <summary>The saved party at this place, or null.</summary>
    public static DeckProfileOption? GetProfile(int index) => Profiles.ElementAtOrDefault(index);

    /// <summary>Something is saved at this place. An empty one has nothing to load, and would leave the player without a party.</summary>
    public static bool HoldsCards(int index) => GetProfile(index)?.deck?.Any(cardMap.ContainsKey) == true;

    /// <summary>The card leads a saved party.</summary>
    public bool IsInParty(DeckItemVO card) => Profiles.Exists(profile => profile?.deck is [int leader, ..] && leader == card.gid);

    /// <summary>Puts a saved party into the slots.</summary>
    public void UseProfile(int index)
    {
        if (GetProfile(index) is { } profile)
            FillSlots(profile.deck ??= DeckProfileOption.EmptyDeck());
    }

    /// <summary>Puts the cards with these ids into the slots. One that has gone since leaves its slot empty.</summary>
    public void FillSlots(IEnumerable<int> deck)
    {
        cardSlots.Clear();
        cardSlots.AddRange(deck.Select(gid => cardMap.GetValueOrDefault(gid)));
    }

    /// <summary>Stores the slots as a saved party, which keeps its name.</summary>
    public void UpdateProfile(int index)
    {
        if (GetProfile(index) is not { } profile)
            return;
        profile.deck = GidsOf(cardSlots, nTeamSize);
        profile.heroImg = cardSlots.FirstOrDefault()?.imgID ?? NoCard;
        StoreTotals(profile);
        deckProfile!.MarkChanged();
    }

    public void RenameProfile(int index, string name)
    {
        if (GetProfile(index) is not { } profile)
            return;
        profile.name = name;
        deckProfile!.MarkChanged();
    }

    /// <summary>Whether a saved party has exactly these slots. Its totals are renewed then, for its cards may have grown.</summary>
    public bool IsDeckSaved()
    {
        if (cardSlots.Count < nTeamSize || Profiles.Find(HoldsSlots) is not { } profile)
            return false;
        StoreTotals(profile);
        return true;
    }

    /// <summary>Buys a place for one more saved party.</summary>
    public void BuyDeckProfile() => Ask<BaseVO>(
        "CardService.addNewDeckArchivesSlots",
        [],
        reply =>
        {
            if (reply.success && deckProfile != null)
                deckProfile.nProfile++;
            SendNotification(ApplicationFacade.COMMAND_BUY_DECK_PROFILE_OK, reply);
        },
        noAnswer: CountPlaces);

    /// <summary>
    /// The server may have sold the place all the same, and then the next one has another price. None is for sale until that is known.
    /// </summary>
    private void CountPlaces()
    {
        deckProfile?.slotCost = null;
        Ask<GetCardsVO>("CardService.getCards", [], reply =>
        {
            if (deckProfile != null && reply.profileObj is { } now)
                (deckProfile.nProfile, deckProfile.slotCost) = (now.nProfile, now.slotCost);
            SendNotification(ApplicationFacade.COMMAND_BUY_DECK_PROFILE_OK, reply);
        });
    }

    private static bool HoldsSlots(DeckProfileOption? profile) =>
        profile?.deck is { Length: >= nTeamSize } deck
        && Enumerable.Range(0, nTeamSize).All(slot => cardSlots[slot] is { } card ? card.gid == deck[slot] : deck[slot] <= 0);

    private void StoreTotals(DeckProfileOption profile)
    {
        profile.rank = GetDeckRank(cardSlots);
        profile.totalHP = GetSumByProperty(Health);
        profile.totalATK = GetSumByProperty(Attack);
        profile.totalCost = CalculateTotalCost();
    }
}
