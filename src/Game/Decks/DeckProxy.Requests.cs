namespace Game.Decks;

// Fetching and saving the player's own party.
public partial class DeckProxy
{
    private const string CostExceeded = "deck.saveTip.exceed";
    private const string NightmareCostExceeded = "deck.saveTip.nbpexceed";

    /// <summary>
    /// The player's own party and the saved ones as the server has them, or will have them when it has answered; null while the workspace holds
    /// another mode's.
    /// </summary>
    private (string Deck, string? Profiles)? kept;

    /// <summary>All that a save would write, as the party's screen opened with it; null once another party has taken its place.</summary>
    private DeckItemVO?[]? opened;

    /// <summary>The party that the server has refused last. Every way out saves first, so the second refusal lets the player go.</summary>
    private string? refusedBefore;

    /// <summary>The key of the reason for which the last changes couldn't be saved.</summary>
    private string? whyUnsaved;

    /// <summary>The party in the workspace is the player's own, and no other feature's.</summary>
    public bool HoldsOwnParty => EditMode == DeckEditMode.Normal;

    /// <summary>The player has changed the party since its screen opened.</summary>
    public bool IsPartyChanged => opened != null && !Mode.Slots.SequenceEqual(opened);

    /// <summary>The party costs no more than the player's mana allows.</summary>
    public bool IsAffordable => CalculateTotalCost() <= playerInfo?.maxBP;

    /// <summary>The party has a leader and is affordable.</summary>
    public bool CanSave => !IsLeaderEmpty() && IsAffordable;

    /// <summary>The player has left changes behind that can't be saved.</summary>
    public bool HasUnsavedChanges => whyUnsaved != null;

    /// <summary>
    /// Fetches the player's cards and party into the workspace. After a visit to the vault the editor is closed already, so if this fails,
    /// what lies beneath has to come back.
    /// </summary>
    /// <param name="notification">Sent with the reply.</param>
    public void GetDeck(string notification = ApplicationFacade.GET_DECK_OK, string? extraKey = null, string? extraValue = null)
    {
        var form = new Dictionary<string, string?>();
        if (!string.IsNullOrEmpty(extraKey) && !string.IsNullOrEmpty(extraValue))
            form[extraKey] = extraValue;
        Ask<GetCardsVO>("CardService.getCards", form, reply =>
        {
            SetDeckAndCards(reply);
            (kept, refusedBefore) = (Written, null);
            SendNotification(notification, reply);
        }, () => ProxyManager.GetProxy<ModuleStackProxy>()?.ShowHiddenTop());
    }

    /// <summary>Takes out of the workspace the cards that the player doesn't have any more.</summary>
    public void DropLostCards(Action dropped) => Ask<GetCardsVO>("CardService.getCards", [], reply =>
    {
        HashSet<int> owned = [.. (reply.cards ?? []).Select(card => card.gid)];
        foreach (var lost in cardMap.Values.Where(card => !owned.Contains(card.gid)).ToList())
        {
            EvolveDelCard(lost);
            AddPlayerBaseIdCardCount(lost.baseId, -1);
        }

        cardSlots = cardSlots.ConvertAll(card => card is MirrorDeckItemVO || owned.Contains(card?.gid ?? NoCard) ? card : null);
        dropped();
    });

    /// <summary>Saves the player's party, and the saved parties with it.</summary>
    /// <param name="showModule">Comes back as the type of "saveDeckOk".</param>
    public void SaveDeck(string deck, string? showModule = null)
    {
        Send(deck, GoOn, _ =>
        {
            if (deck == refusedBefore)
            {
                kept = null;
                GoOn(null);
            }

            refusedBefore = deck;
        });

        void GoOn(BaseVO? reply) => SendNotification(ApplicationFacade.SAVE_DECK_OK, reply, showModule);
    }

    /// <summary>
    /// Saves what has changed in the player's own party and in the saved ones, for whoever leaves their screens otherwise
    /// than by going back. A party that can't be saved stays here while the player may still return to it.
    /// </summary>
    public void SaveChanges()
    {
        if (!Mode.EditsSavedParties || kept is not { } before)
            return;
        (string deck, string? profiles) = Written;
        if (HoldsOwnParty && deck != before.Deck)
            whyUnsaved = IsLeaderEmpty() ? "error.10015" : IsAffordable ? null : CostExceeded;
        if (!HoldsOwnParty || whyUnsaved != null)
            deck = before.Deck;
        if ((deck, profiles) != before)
            Send(deck, static _ => { });
    }

    /// <summary>A screen opens on the party in the workspace.</summary>
    public void BeginEditing(DeckEditMode mode)
    {
        EditMode = mode;
        opened = [.. Mode.Slots];
    }

    /// <summary>The player is back at their party.</summary>
    public void GoOnEditing() => whyUnsaved = null;

    /// <summary>A party as the server takes it: "101,-1,205,...", twelve places at least.</summary>
    public string ConvertSlotsGidToString(IReadOnlyList<DeckItemVO?>? slots) =>
        slots is { Count: > 0 } ? string.Join(',', GidsOf(slots, Math.Max(slots.Count, nTeamSize)).Select(Utils.IntToString)) : "";

    /// <summary>Tells the player that the party costs too much.</summary>
    public void HandleBpExceed() => ConfirmationExtension.Tell(CostExceeded);

    /// <summary>The same by the mana of the quest mode that the player is in.</summary>
    public void HandleXbpExceed() => ConfirmationExtension.Tell(PlayerSettingsProxy.IsNightmareQuest ? NightmareCostExceeded : CostExceeded);

    /// <summary>Whether the party has a leader and is affordable. If not, the player is told why it can't be saved.</summary>
    public bool CheckCanSave()
    {
        if (IsLeaderEmpty())
        {
            ConfirmationExtension.Tell("error.10015");
            return false;
        }

        if (!IsAffordable)
            HandleBpExceed();
        return IsAffordable;
    }

    private (string Deck, string? Profiles) Written =>
        (ConvertSlotsGidToString(cardSlots), deckProfile is { IsUnreadable: false } profiles ? Json.Write(profiles.profile) : null);

    private void Send(string deck, CompleteCallBack<BaseVO> saved, Action<BaseVO>? refused = null)
    {
        (string? profiles, var before) = (Written.Profiles, kept);
        var form = new Dictionary<string, string?> { ["deck"] = deck };
        if (profiles != null)
            form["profile"] = profiles;
        // Not only with the answer, for the editor may be left twice before it comes.
        if (before != null)
            kept = (deck, profiles);
        Ask<BaseVO>("CardService.setDeck", form, reply =>
        {
            if (before is { } known && deck != known.Deck)
                SendNotification(ApplicationFacade.PARTY_ARRANGED);
            saved(reply);
        }, () =>
        {
            if (kept == (deck, profiles))
                kept = before;
        }, refused);
    }

    /// <summary>
    /// Nothing leads back to this party any more, or another takes its place. What couldn't be saved is lost, and the player is told.
    /// </summary>
    public void GiveUpChanges()
    {
        if (whyUnsaved != null)
            ConfirmationExtension.TellText($"{DataStr.getString("deck.unsaved")}\n\n{DataStr.getString(whyUnsaved)}");
        (kept, whyUnsaved, opened) = (null, null, null);
    }

    private static int[] GidsOf(IReadOnlyList<DeckItemVO?> slots, int count) =>
        [.. Enumerable.Range(0, count).Select(slot => slots.ElementAtOrDefault(slot)?.gid ?? NoCard)];
}
