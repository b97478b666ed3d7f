namespace Game.Decks.Profiles;

/// <summary>The list of saved parties: load one, store the present party in one, rename them, or buy room for more.</summary>
public sealed class DeckSelector : Component
{
    private const float RowHeight = 125;
    private const float LoadBesideSave = 450;
    private const float LoadAlone = 325;

    /// <summary>Lets the player see the row change.</summary>
    private const float SecondsAfterSave = 0.3f;

    public DeckOption optionTemplate = null!;
    public PictureButton btn_load = null!;
    public PictureButton btn_save = null!;
    public Label lb_slotInfo = null!;
    public ViewObject root = null!;
    public ScrollPanel dragPanel = null!;

    private readonly List<DeckOption> options = [];
    private DeckOption? activeOption;

    /// <summary>The party has cards, and is not among the saved ones.</summary>
    private bool bCanSave = true;

    public void SetContent()
    {
        KeepNames();
        var decks = CommonProxyProvider.DeckProxy!;
        bCanSave = !decks.IsDeckEmpty() && !decks.IsDeckSaved();
        MakeRows(DeckProxy.deckProfile ??= new DeckProfileVO());
        EnableButtons(null);
        if (options.Count > 0)
            OnOptionClick(options[0]);
        dragPanel.ResetPosition();

        bool canStore = decks.Mode.EditsSavedParties;
        btn_save.SetActive(canStore);
        btn_load.LocalPosition = btn_load.LocalPosition with { X = canStore ? LoadBesideSave : LoadAlone };
    }

    public void OnOptionClick(DeckOption row)
    {
        activeOption?.MarkAsActive(false);
        EnableButtons(row);
        if (row.IsForSale)
        {
            Send(ApplicationFacade.COMMAND_ADD_DECK_PROFILE);
            return;
        }

        activeOption = row;
        row.MarkAsActive(true);
    }

    public void onCloseClick()
    {
        KeepNames();
        Discard();
    }

    /// <summary>Keeps what was typed, which otherwise waits for the list to be closed.</summary>
    public void KeepNames() => options.ForEach(row => row.UpdateOption());

    /// <summary>Closes without keeping what was typed.</summary>
    public void Discard()
    {
        CancelCalls();
        SetActive(false);
        RemoveRows();
    }

    public void OnLoadClick()
    {
        if (activeOption is not { } row)
            return;
        onCloseClick();
        Send(ApplicationFacade.COMMAND_LOAD_DECK_PROFILE, row.mIndex);
    }

    public void OnSaveClick()
    {
        if (activeOption is not { } row)
            return;
        KeepNames();
        Send(ApplicationFacade.COMMAND_SAVE_DECK_PROFILE, row.mIndex);
        row.Refresh();
        btn_save.isEnabled = bCanSave = false;
        CallLater(onCloseClick, SecondsAfterSave);
    }

    private static void Send(string command, object? body = null) => ApplicationFacade.Instance.SendNotification(command, body);

    private void MakeRows(DeckProfileVO profiles)
    {
        RemoveRows();
        profiles.Check();
        for (int i = 0; i < profiles.nProfile; i++)
            AddRow().SetContent(i);
        if (profiles.NextSlotCost is { } price)
            AddRow().SetContentTip(price);
        lb_slotInfo.Text = $"{Utils.IntToString(profiles.nProfile)} / {Utils.IntToString(profiles.maxProfile)}";
    }

    private DeckOption AddRow()
    {
        var row = optionTemplate.Copy(root, new Vector3(0, -RowHeight * options.Count, 0));
        options.Add(row);
        return row;
    }

    private void RemoveRows()
    {
        root.DestroyChildren();
        options.Clear();
        activeOption = null;
    }

    private void EnableButtons(DeckOption? choice)
    {
        bool isPlace = choice is { IsForSale: false };
        btn_load.isEnabled = isPlace && DeckProxy.HoldsCards(choice!.mIndex);
        btn_save.isEnabled = isPlace && bCanSave;
    }
}
