namespace Game.Decks.Squads;

/// <summary>The four slots of one squad, with its totals and combos. What happens in the slots happens to the party.</summary>
public sealed class SquadEditor : Component
{
    public Label? squadIndex;
    public JumpingNumber totalATK = null!;
    public JumpingNumber totalHP = null!;
    public StorageDeck storage = null!;
    public ComboTableView comboTable = null!;

    /// <summary>Marks the leader's slot.</summary>
    public ViewObject hero = null!;

    private int nIndex = -1;

    private static DeckProxy Decks => CommonProxyProvider.DeckProxy!;

    public int GetSquadIndex() => Math.Max(nIndex, 0);

    public void SetContent(int squad)
    {
        nIndex = squad;
        Decks.CurrentSquadIndex = squad;
        storage.UpdateSquad(squad);
        UpdateHero();
    }

    /// <summary>Selects the next open squad.</summary>
    public void SwitchSquad() => SetContent((nIndex + 1) % (DeckProxy.maxSquadIndex + 1));

    public void UpdateHero() => hero.Active = nIndex == 0;

    public void UpdateCombo() => comboTable.SetContent([.. storage.GetSelfSingleCombos(), .. storage.GetSquadCombos()], true);

    protected override void Created()
    {
        storage.StorageUpdateHandler += OnStorageUpdate;
        comboTable.singleClickHandler += OnComboClick;
        comboTable.longPressStartHandler += OnComboLongPress;
        comboTable.longPressOverHandler += (_, _) => storage.TurnOffHighLight();
    }

    protected override void Enabled()
    {
        UpdateHero();
        UpdateCombo();
    }

    private void OnStorageUpdate(object? sender, SimpleEventArgs args)
    {
        UpdateCombo();
        squadIndex?.Text = Utils.IntToString(storage.GetIndex() + 1);
        totalATK.number = storage.GetSquadProperty(DeckProxy.Attack);
        totalHP.number = storage.GetSquadProperty(DeckProxy.Health);
        GetInParents<SquadScreen>()?.UpdateTop();
    }

    private void OnComboClick(object? sender, SimpleEventArgs args)
    {
        if (args.data is ComboItemView { data: { } combo })
            GetInParents<SquadScreen>()?.ShowCombo(combo);
    }

    /// <summary>Lights the cards that form the combo. A card's own combo comes from the index, which knows base ids only.</summary>
    private void OnComboLongPress(object? sender, SimpleEventArgs args)
    {
        if (args.data is not ComboItemView { data: { } combo })
            return;
        var squad = storage.slotList.Select(slot => slot.data).OfType<DeckItemVO>();
        storage.HighLight(squad.Where(card => combo.deckItems.Exists(member => member.baseId == card.baseId)).Select(card => card.gid));
    }
}
