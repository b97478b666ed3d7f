namespace Game.Decks.WheelWar;

/// <summary>The three groups of one side at a glance, with their ranks and each squad's combos.</summary>
public sealed class DeckWheelWarPreview : Component
{
    private static readonly Vector3 SlotScale = new(0.65f, 0.65f, 1);

    public StorageItem_Card cardTemplate = null!;

    /// <summary>One for each squad of each group; likewise the combo tables.</summary>
    public Grid[] cardGrids = [];

    public ComboTableView[] comboTable = [];
    public Label[] labelRanks = [];

    private readonly List<StorageItem_Card> allCards = [];
    private DeckItemVO?[][]? data;

    public void SetContent(DeckItemVO?[][] groups)
    {
        data = groups;
        var decks = CommonProxyProvider.DeckProxy!;
        for (int group = 0; group < labelRanks.Length; group++)
        {
            var party = groups.ElementAtOrDefault(group) ?? [];
            for (int slot = 0; slot < DeckProxy.nTeamSize; slot++)
                allCards[group * DeckProxy.nTeamSize + slot].SetContent(party.ElementAtOrDefault(slot));
            for (int squad = 0; squad < DeckProxy.nSquad; squad++)
            {
                var combos = decks.CalculateCombos(DeckProxy.SquadOf(party, squad), DeckProxy.SmallestSquadCombo);
                comboTable[group * DeckProxy.nSquad + squad].SetContent(combos, showBorder: false);
            }

            labelRanks[group].Text = party.Any(card => card != null) ? DeckRankUtil.GetDeckRank(decks.GetDeckRank(party)) : "";
        }
    }

    public void Close() => SetActive(false);

    protected override void Created()
    {
        foreach (var grid in cardGrids)
        {
            for (int i = 0; i < DeckProxy.nSquadSize; i++)
            {
                var slot = cardTemplate.Copy(grid.Object);
                slot.LocalScale = SlotScale;
                slot.enableDrag = false;
                allCards.Add(slot);
            }

            grid.Reposition();
        }

        foreach (var table in comboTable)
            table.singleClickHandler += ShowCombo;
    }

    protected override void Enabled()
    {
        if (data != null)
            SetContent(data);
    }

    private static void ShowCombo(object? sender, SimpleEventArgs click)
    {
        if (click.data is ComboItemView { data: { } combo })
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_SHOW_COMBO, combo);
    }
}
