namespace Game.Pvp.Teams;

/// <summary>The team's three squads, and the choice of the one to edit.</summary>
public sealed class Tournament3v3Party : Component
{
    public DeckTableView deckTable = null!;
    public SquadList squadList = null!;

    /// <summary>What can be done here.</summary>
    public Label hint = null!;

    private Tournament3v3PartyVO data = new();

    public void SetContent(Tournament3v3PartyVO party)
    {
        data = party;
        foreach ((int place, var slot) in deckTable.GetSlots().Index())
        {
            slot.SetContent(party.party?.ElementAtOrDefault(place), isShown: true);
            slot.ShowLeader(place == 0);
        }

        // The squads belong to their members, so none can be dragged.
        deckTable.SetUnlock(lastOpenSquad: -1);
        squadList.SetContent(party);
        hint.Text = DataStr.getString(party.canEdit ? "teamLeague.party.hint" : "teamLeague.party.set");
        OnSelect(party.editIndex);
    }

    public void OnSelect(int squad)
    {
        if (!data.locked.ElementAtOrDefault(squad))
        {
            data.editIndex = squad;
            squadList.SetHighlight(squad);
            return;
        }

        string? warning = data.states?.ElementAtOrDefault(squad) switch
        {
            Tournament3v3PartyVO.OfTeamMate => "error.10905",
            Tournament3v3PartyVO.Open => "error.10920",
            _ => null,
        };
        if (warning != null)
            ApplicationFacade.Instance.SendNotification(
                ApplicationFacade.SHOW_WARNING, ConfirmationExtension.GetConfirmationVOWithOneButton(warning));
    }

    protected override void Created()
    {
        deckTable.clickHandler += (_, clicked) => OnSlotClick((DeckColumnItemView)clicked.data!);
        squadList.editHandler += (_, clicked) => Choose((int)clicked.data!);
    }

    private void OnSlotClick(DeckColumnItemView slot)
    {
        if (slot.data != null)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, slot.data);
        else
            Choose(slot.index);
    }

    /// <summary>The chosen squad opens in the editor; any other one is chosen first.</summary>
    private void Choose(int squad)
    {
        if (!data.canEdit)
            return;
        if (squad == data.editIndex && !data.locked.ElementAtOrDefault(squad))
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.TOURNAMENT_3V3_EDIT);
        else
            OnSelect(squad);
    }
}
