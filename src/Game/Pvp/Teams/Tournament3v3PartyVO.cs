namespace Game.Pvp.Teams;

/// <summary>The party of the player's team, of which each member sets one squad.</summary>
public sealed class Tournament3v3PartyVO : BaseVO
{
    public const int Open = 0, OfTeamMate = 1, Own = 2;

    /// <summary>Twelve slots.</summary>
    public DeckItemVO?[]? party;

    /// <summary>One for each squad.</summary>
    public int[]? states;

    public bool canEdit;
    public int editIndex;

    /// <summary>The squads that can't be edited.</summary>
    [NotOnWire] public bool[] locked = [];

    /// <summary>A player who has a squad may edit only that; any other, the open ones.</summary>
    public void FixData()
    {
        int editable = states?.Contains(Own) == true ? Own : Open;
        locked = Array.ConvertAll(states ?? [], state => state != editable);
        if (Array.IndexOf(locked, false) is >= 0 and int first)
            editIndex = first;

        // The ids of team mates' cards mean others in the player's own collection.
        for (int place = 0; place < party?.Length; place++)
        {
            if (party[place] is { } card && states?.ElementAtOrDefault(place / DeckProxy.nSquadSize) != Own)
                party[place] = new MirrorDeckItemVO().CopyFrom(card);
        }
    }
}
