namespace Game.Decks.Squads;

/// <summary>A row for each squad of a party, with its totals or its lock.</summary>
public sealed class SquadList : Component
{
    private const int NoLevel = -1;

    public SquadInfo template = null!;
    public int space = 175;

    private readonly List<SquadInfo> mList = [];

    /// <summary>A row's edit button was clicked; with its squad.</summary>
    public event EventHandler<SimpleEventArgs>? editHandler;

    /// <summary>Shows the party in the workspace.</summary>
    public void SetConent()
    {
        var decks = CommonProxyProvider.DeckProxy!;
        for (int squad = 0; squad < mList.Count; squad++)
            Show(DeckProxy.cardSlots, squad, decks.IsSquadLocked(squad), decks.GetUnlockLevel(squad));
    }

    public void SetContent(Tournament3v3PartyVO record)
    {
        for (int squad = 0; squad < mList.Count; squad++)
        {
            Show(record.party, squad, record.locked.ElementAtOrDefault(squad), NoLevel);
            mList[squad].editButton?.Active = record.canEdit;
        }
    }

    public void SetHighlight(int squad)
    {
        for (int i = 0; i < mList.Count; i++)
            mList[i].SetHighlight(i == squad);
    }

    protected override void Created()
    {
        for (int squad = 0; squad < DeckProxy.nSquad; squad++)
        {
            var row = template.Copy(Object, new Vector3(0, -space * squad, 0));
            row.SetIndex(squad);
            row.clickHandler += (_, clicked) => editHandler?.Invoke(this, clicked);
            mList.Add(row);
        }
    }

    private void Show(IEnumerable<DeckItemVO?>? party, int squad, bool isLocked, int unlockLevel)
    {
        var cards = DeckProxy.SquadOf(party, squad);
        mList[squad].SetInfo(DeckProxy.SumOf(cards, DeckProxy.Attack), DeckProxy.SumOf(cards, DeckProxy.Health), isLocked, unlockLevel);
    }
}
