namespace Game.Pvp.Leagues;

/// <summary>A card may stand only once in the three groups of a side.</summary>
[EditMode(DeckEditMode.WheelWar)]
public sealed class WheelWarEditMode : PartyEditMode
{
    /// <summary>The group that is being edited stands in the workspace.</summary>
    public override IEnumerable<IEnumerable<DeckItemVO?>> Parties =>
        [.. Leagues.WheelWar.curParties.Where(static party => party != Leagues.WheelWar.curParty), DeckProxy.cardSlots];

    public override IEnumerable<DeckItemVO?> Slots => Leagues.WheelWar.attack.Concat(Leagues.WheelWar.defence)
        .SelectMany(static party => party == Leagues.WheelWar.curParty ? DeckProxy.cardSlots : party.AsEnumerable());

    private static TournamentProxy Leagues => TournamentProxy.Instance!;

    public override void Save(string? followUp) => Leagues.SaveWheelWarParty();

    public override List<DeckItemVO> GetCardInList() => Leagues.GetCardInList();

    public override void DropLostCards(Action dropped) => base.DropLostCards(() =>
    {
        Leagues.WheelWar.DropLostCards();
        dropped();
    });

    public override bool IsDuplicated(int baseId) => base.IsDuplicated(baseId) || Leagues.IsDuplicated(baseId);
}
