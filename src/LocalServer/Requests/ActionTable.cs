using System.Reflection;

namespace LocalServer.Requests;

/// <summary>All actions and all parts of shared records, found once by their attributes.</summary>
internal sealed class ActionTable
{
    public delegate void Handler(Request request, JsonObject reply);

    public delegate void Filler(Player player, JsonObject record);

    public sealed record Entry(string Name, bool BeforeSignIn, Handler Run);

    public static readonly ActionTable Shared = new(typeof(ActionTable).Assembly);

    private readonly Dictionary<string, Entry> actions = [];
    private readonly ILookup<string, Filler> fillers;

    public ActionTable(Assembly assembly)
    {
        var methods = assembly.GetTypes()
            .SelectMany(t => t.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
            .OrderBy(m => m.DeclaringType!.FullName, StringComparer.Ordinal)
            .ToList();

        foreach (var method in methods)
        {
            if (method.GetCustomAttribute<ActionAttribute>() is not { } action)
                continue;
            var entry = new Entry(action.Name, action.BeforeSignIn, method.CreateDelegate<Handler>());
            if (!actions.TryAdd(action.Name, entry))
                throw new InvalidOperationException($"{action.Name} has two answers, one of them {method.DeclaringType}.{method.Name}.");
        }

        fillers = methods
            .Select(m => (Part: m.GetCustomAttribute<AddsToAttribute>(), Method: m))
            .Where(x => x.Part != null)
            .ToLookup(x => x.Part!.Record, x => x.Method.CreateDelegate<Filler>());
    }

    public IReadOnlyCollection<string> Names => actions.Keys;

    /// <summary>The answer to this action, or the one that takes all actions of its service: "BIService.*".</summary>
    public Entry? Find(string action) =>
        actions.GetValueOrDefault(action) ?? actions.GetValueOrDefault(action.Split('.')[0] + ".*");

    public void Fill(string record, Player player, JsonObject target)
    {
        foreach (var fill in fillers[record])
            fill(player, target);
    }
}
