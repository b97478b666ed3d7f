namespace Game.Decks.Finder;

/// <summary>Finds the combos that a squad could still complete with the player's cards.</summary>
[StartupModel(78)]
public sealed class TeamEditorProxy : BaseModuleProxy
{
    private static DeckProxy Decks => CommonProxyProvider.DeckProxy!;

    /// <summary>The four slots of the squad that the editor shows.</summary>
    public DeckItemVO?[] GetCurrentSquad()
    {
        var squad = Decks.GetCardInSquad(Decks.CurrentSquadIndex);
        return [.. Enumerable.Range(0, DeckProxy.nSquadSize).Select(squad.ElementAtOrDefault)];
    }

    /// <summary>The unfinished combos of the squad's cards for which the player has the cards and the squad has the room.</summary>
    public ComboItemVO[] FindSquadAllTeamCombos(IEnumerable<DeckItemVO?> squad)
    {
        List<int> members = [.. squad.OfType<DeckItemVO>().Select(card => card.baseId)];
        return
        [
            .. members.SelectMany(baseId => Decks.GetComboListByCardID(baseId, exceptSingle: true))
                .Where(combo => IsComboLegal(combo) && RemoveAlreadyExistCombo(combo.cards, members) && EmptySlotEnough(combo, members))
                // One more card would break a combo that wants only some of them.
                .Where(combo => combo.needed == 0 || combo.cards.Count(members.Contains) < combo.needed)
                .Distinct(),
        ];
    }

    /// <summary>The player has as many of its cards as form it.</summary>
    public bool IsComboLegal(ComboItemVO combo) =>
        combo.cards.Count(static baseId => DeckProxy.PlayerAllCardBaseIdCount.GetValueOrDefault(baseId) > 0) >= CountOf(combo);

    /// <summary>The squad lacks a card of the combo.</summary>
    public bool RemoveAlreadyExistCombo(List<int> combo, List<int> squad) => combo.Except(squad).Any();

    public bool EmptySlotEnough(ComboItemVO combo, List<int> squad) =>
        DeckProxy.nSquadSize - squad.Count >= CountOf(combo) - combo.cards.Count(squad.Contains);

    /// <summary>How many cards form the combo.</summary>
    private static int CountOf(ComboItemVO combo) => combo.needed == 0 ? combo.cards.Count : combo.needed;

    /// <summary>Lets the editor offer only the cards of these base ids, those in the party too.</summary>
    public void ShowCardsDeck(List<int> baseIds) => SendNotification(
        ApplicationConstants.UPDATE_DECK_PANEL_DATA,
        Decks.getCardAll().FindAll(card => baseIds.Contains(card.baseId)),
        NotificationType.SERVER_RESPONSE);
}
