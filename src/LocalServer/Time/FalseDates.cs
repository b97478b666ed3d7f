using System.Collections.Frozen;
using LocalServer.Pvp.Teams;
using LocalServer.Rankings;

namespace LocalServer.Time;

/// <summary>
/// Forgets, once the machine's clock has been put right, what its realms keep of the dates that it has covered. Much of that would only
/// be looked at again when those dates really come.
/// </summary>
public static class FalseDates
{
    private const string Forgetting = "clock.putRight";

    /// <summary>The classes of which players can have a section. No two of these share a name, and no section lies in another class.</summary>
    private static readonly FrozenDictionary<string, Type> Sections = typeof(FalseDates).Assembly.GetTypes()
        .Where(type => type is { IsClass: true, IsAbstract: false, IsNested: false } && type.GetConstructor([]) != null)
        .ToFrozenDictionary(type => type.Name);

    internal static void PlanForgetting(Turn turn) => turn.Agenda.Plan(turn.Now, Forgetting);

    [OnAgenda(Forgetting)]
    public static void Forget(Turn turn, AgendaEntry entry)
    {
        Board.ForgetLater(turn);
        TeamLeague.ForgetLater(turn);
        foreach (var face in Faces.All(turn).Where(face => !face.IsInhabitant))
            turn.FindOther(face.Uid)?.PutRight(Sections.GetValueOrDefault);
    }
}
