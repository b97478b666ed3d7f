namespace Game.Battle.Versus;

// The player's parties. Three slots are enough for any number: after each turn they are filled again around the chosen one.
public partial class VersusAnimView
{
    private const float SlotSpacing = 365;
    private const float CarouselHeight = 600;

    // A slot that has been dragged this far out of the middle goes round to the other side.
    private const float OutOfSight = 700;
    private const float NearMiddle = 100;

    public ScrollPanel carousel = null!;
    public CentreOnChild centring = null!;

    /// <summary>From left to right.</summary>
    public List<VersusSelfTeam> slots = [];

    public Label lb_partyName = null!;

    /// <summary>The arrows that turn the carousel.</summary>
    public ViewObject go_arrow = null!;

    // The party has been checked and paid for, so it can't be changed any more.
    private bool isLeaving;

    private VersusSideVO? shown;

    public void ShowArrow(bool show) => go_arrow.Active = show;

    /// <summary>A drag has come to rest.</summary>
    public void UpdateTeamInfo()
    {
        var middle = slots.Find(slot => MathF.Abs(slot.LocalPosition.X + carousel.LocalPosition.X) <= NearMiddle);
        Choose(middle?.selfVO?.deckId);
    }

    /// <summary>Takes at once the party that the carousel is turning to.</summary>
    public void EndTurn()
    {
        if (carousel.LocalPosition.X != 0)
            Choose(slots.Find(slot => slot.Object == centring.centeredObject)?.selfVO?.deckId);
    }

    public void ShowLeftTeam() => Choose(slots[0].selfVO?.deckId);

    public void ShowRightTeam() => Choose(slots[^1].selfVO?.deckId);

    protected override void Created()
    {
        centring.onFinished = UpdateTeamInfo;
        Follow(static () => PlayerInfoProxy.GetPlayerInfo()?.BPFromQuestMode, _ => ShowCost());
    }

    private void Choose(int? deckId)
    {
        if (deckId != null && !isLeaving)
            VersusAnimMediator.currentDeckId = deckId.Value;

        Recentre();
        if (data.newSelf is not { Count: > 0 } parties)
            return;

        int chosen = Math.Max(parties.FindIndex(static party => party.deckId == VersusAnimMediator.currentDeckId), 0);
        for (int place = 0; place < slots.Count; place++)
            slots[place].SetContent(parties[(chosen + place - 1 + parties.Count) % parties.Count]);

        shown = parties[chosen];
        lb_partyName.Text = shown.deckId == VersusSideVO.CurrentParty ? DataStr.getString("deck.name.current") : shown.name;
        ShowCost();
        left.ShowParty(shown);
    }

    // Nothing else tells of mana above the maximum, from which a fight is paid first.
    private void ShowCost() => lb_cost.Text = data switch
    {
        { bosstower.cost: > 0 and var endurance } => DataStr.getString("versus.endurance", endurance),
        { DontUseBp: false } when shown != null =>
            DataStr.getString(
                PlayerSettingsProxy.IsNightmareQuest ? "versus.spirit" : "versus.mana",
                data.ManaFor(shown.totalCost),
                PlayerInfoProxy.GetPlayerInfo()?.BPFromQuestMode ?? 0),
        _ => "",
    };

    private void Recentre()
    {
        float offset = carousel.LocalPosition.X;
        if (slots.Exists(slot => MathF.Abs(offset) + MathF.Abs(slot.LocalPosition.X) > OutOfSight))
            slots = offset < 0 ? [slots[1], slots[2], slots[0]] : [slots[2], slots[0], slots[1]];

        for (int place = 0; place < slots.Count; place++)
            slots[place].LocalPosition = new Vector3(SlotSpacing * (place - 1), 0, 0);
        carousel.LocalPosition = carousel.LocalPosition with { X = 0 };
        carousel.ClipRange = new Vector4(0, 0, SlotSpacing, CarouselHeight);

        // Or the next time it is shown, it would go on to the slot that a turn cut short was leading to.
        centring.MoveIndex(slots[1].Object.Index);
        carousel.StopSpring();
    }
}
