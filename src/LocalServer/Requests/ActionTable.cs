namespace LocalServer.Requests;

/// <summary>All actions and all parts of shared records, found once by their attributes.</summary>
internal sealed class ActionTable
{
    public delegate void Handler(Request request, JsonObject reply);

    public delegate void Filler(Player player, JsonObject record);

    /// <param name="Ahead">Its slow part, if it has one.</param>
    public sealed record Entry(ActionAttribute Mark, Handler Run, Func<Request, object>? Ahead);

    public static readonly ActionTable Shared = new();

    private readonly Dictionary<string, Entry> actions = [];
    private readonly ILookup<string, Filler> fillers = Marked.Methods<AddsToAttribute, Filler>().ToLookup(part => part.Mark.Record, part => part.Run);

    private ActionTable()
    {
        var ahead = Marked.Methods<AheadOfAttribute, Func<Request, object>>().ToDictionary(part => part.Mark.Action, part => part.Run);
        foreach (var (action, run) in Marked.Methods<ActionAttribute, Handler>())
        {
            if (!actions.TryAdd(action.Name, new Entry(action, run, ahead.GetValueOrDefault(action.Name))))
                throw new InvalidOperationException($"{action.Name} has two answers, one of them {run.Method.DeclaringType}.{run.Method.Name}.");
        }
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
