namespace Game.Pvp.Teams;

/// <summary>One squad of the team in the deck editor.</summary>
public sealed class Tournament3v3EditVO : BaseVO
{
    private const int SquadSize = DeckProxy.nTeamSize / DeckProxy.nSquad;

    /// <summary>The four slots as they are stored.</summary>
    public MirrorDeckItemVO?[]? party;

    public DeckItemVO[]? cards;

    /// <summary>The editor's twelve slots, empty but for the squad.</summary>
    [NotOnWire] public DeckItemVO?[] slots = [];

    private int[] origin = [];
    private int[] result = [];

    public string resultSerialization => Json.Write(result);

    public void FixData(int squad)
    {
        slots = new DeckItemVO?[DeckProxy.nTeamSize];
        foreach ((int place, var card) in (party ?? []).Take(SquadSize).Index())
        {
            card?.mirrorId = -1 - place;
            slots[squad * SquadSize + place] = card;
        }

        origin = NumbersOf(slots, squad);
    }

    /// <returns>Whether the squad has changed.</returns>
    public bool ParseResult(IReadOnlyList<DeckItemVO?> edited, int squad)
    {
        result = NumbersOf(edited, squad);
        return !result.SequenceEqual(origin);
    }

    private static int[] NumbersOf(IReadOnlyList<DeckItemVO?> all, int squad) =>
        [.. Enumerable.Range(squad * SquadSize, SquadSize).Select(slot => WheelWarPartyModifyVO.ParseDeck(all.ElementAtOrDefault(slot)))];
}
