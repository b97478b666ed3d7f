using System.Collections.Frozen;
using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Guild;
using LocalServer.Storage;
using LocalServer.Vip.Ladder;

namespace LocalServer.People;

/// <summary>Everybody of a realm at a glance, as they were when the turn began.</summary>
public static class Faces
{
    /// <summary>The sections that a face is made from.</summary>
    private static readonly FrozenSet<string> Sources =
    [
        nameof(Profile), nameof(Progress), nameof(CardCollection), nameof(PartyBook), nameof(Handbook), nameof(Membership),
        nameof(VipStanding),
    ];

    /// <summary>Null for somebody who isn't in this realm.</summary>
    public static Face? Find(Turn turn, int uid) => turn.Find<Face>(uid) ?? Roster.Of(turn).Find(uid)?.Face;

    /// <summary>By name, letter case ignored.</summary>
    public static Face? Find(Turn turn, string name) =>
        All(turn).FirstOrDefault(face => face.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Inhabitants and real players, in the order of their uids.</summary>
    public static IReadOnlyList<Face> All(Turn turn)
    {
        var stored = turn.Records<Face>().ToDictionary(face => face.Uid);
        return
        [
            .. Roster.Of(turn).People.Select(inhabitant => stored.GetValueOrDefault(inhabitant.Uid) ?? inhabitant.Face),
            .. stored.Values.Where(face => !face.IsInhabitant),
        ];
    }

    /// <summary>Everybody's name by their uid. An inhabitant's whole face takes their party, for which a newcomer would wait.</summary>
    public static IReadOnlyDictionary<int, string> Names(Turn turn)
    {
        var names = turn.Records<Face>().ToDictionary(face => face.Uid, face => face.Name);
        foreach (var inhabitant in Roster.Of(turn).People)
            names.TryAdd(inhabitant.Uid, inhabitant.Name);
        return names;
    }

    [OnLeaving]
    public static void Forget(Player player)
    {
        player.Turn.Delete<Face>(player.Uid);
        player.Section<Profile>().HasLeft = player.Section<Profile>().Realm;
    }

    /// <summary>The row that keeps a face true after these of its owner's sections changed; null when none of them shows in it.</summary>
    internal static Row? After(Player player, IEnumerable<string> changedSections)
    {
        if (!changedSections.Any(Sources.Contains) || player.Section<Profile>().HasLeft == player.Turn.Realm)
            return null;
        return new Row(Owner.OfRecords<Face>(player.Turn.Realm), Turn.Key(player.Uid), OpenRows.Write(Face.Of(player)));
    }
}
