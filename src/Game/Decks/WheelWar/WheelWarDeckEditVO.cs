using System.Diagnostics.CodeAnalysis;

namespace Game.Decks.WheelWar;

/// <summary>The wheel war's three attacking and three defending parties while they are edited.</summary>
public sealed class WheelWarDeckEditVO
{
    public const int Groups = 3;

    public int curGroup;
    public bool isAttack = true;
    public DeckItemVO?[][] attack = ForEachGroup(_ => new DeckItemVO?[DeckProxy.nTeamSize]);
    public DeckItemVO?[][] defence = ForEachGroup(_ => new DeckItemVO?[DeckProxy.nTeamSize]);

    /// <summary>As the server sent them.</summary>
    public WheelWarPartyModifyVO origin = new();

    /// <summary>As they are to be saved.</summary>
    public WheelWarPartyModifyVO result = new();

    /// <summary>The side that is being edited.</summary>
    public DeckItemVO?[][] curParties => isAttack ? attack : defence;

    public DeckItemVO?[] curParty => curParties[curGroup];

    public static T[] ForEachGroup<T>(Func<int, T> make) => [.. Enumerable.Range(0, Groups).Select(make)];

    /// <summary>Copies stored groups into the attacking side.</summary>
    /// <param name="depend">Where they come from: see <see cref="WheelWarPartyModifyVO.StoredAttack"/>.</param>
    public void EditAtkParty(MirrorDeckItemVO?[]?[]? groups, int depend)
    {
        CopyInto(attack, groups);
        var record = depend == WheelWarPartyModifyVO.StoredAttack ? origin : result;
        record.attackDepend = depend;
        record.ParseAtkModify(attack);
    }

    public void EditDefParty(MirrorDeckItemVO?[]?[]? groups, int depend)
    {
        CopyInto(defence, groups);
        var record = depend == WheelWarPartyModifyVO.StoredDefence ? origin : result;
        record.defenceDepend = depend;
        record.ParseDefModify(defence);
    }

    /// <summary>Empties the slots of cards that have left the workspace.</summary>
    public void DropLostCards()
    {
        foreach (var party in attack.Concat(defence))
        {
            for (int slot = 0; slot < party.Length; slot++)
            {
                if (party[slot] is { } card and not MirrorDeckItemVO && !DeckProxy.cardMap.ContainsKey(card.gid))
                    party[slot] = null;
            }
        }
    }

    public void ParseResult()
    {
        result.ParseAtkModify(attack);
        result.ParseDefModify(defence);
    }

    /// <param name="complaint">Names the first group without a leader.</param>
    public bool IsLeadersEmpty([NotNullWhen(true)] out string? complaint)
    {
        complaint = Complain(attack, "ga.wheelwar.error.noattackleader") ?? Complain(defence, "ga.wheelwar.error.nodefendleader");
        return complaint != null;
    }

    private static string? Complain(DeckItemVO?[][] side, string key) =>
        Array.FindIndex(side, group => group[0] == null) is >= 0 and int group ? DataStr.getString(key, [group + 1]) : null;

    private static void CopyInto(DeckItemVO?[][] side, MirrorDeckItemVO?[]?[]? groups)
    {
        foreach (var (party, stored) in side.Zip(groups ?? []))
        {
            for (int slot = 0; slot < party.Length && slot < stored?.Length; slot++)
            {
                stored[slot]?.mirrorId = -(slot + 1);
                party[slot] = stored[slot];
            }
        }
    }
}
