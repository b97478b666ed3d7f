using System.Globalization;

namespace LocalServer.Time;

/// <summary>Leads one player to a moment by the real rules. Each step is a turn of its own, and time only moves forward.</summary>
public sealed class Journey
{
    private static readonly Dictionary<string, Action<Journey>> Ways =
        Marked.Methods<MomentAttribute, Action<Journey>>().ToDictionary(way => way.Mark.Name, way => way.Run);

    private readonly GameServer server;

    internal Journey(GameServer server, int uid)
    {
        this.server = server;
        Uid = uid;
    }

    /// <summary>The moments that modes have named. Every key of the calendar is one too: the time when it runs.</summary>
    public static IEnumerable<string> Moments => Ways.Keys.Union(Calendar.Lines.Select(line => line.Key)).Order(StringComparer.Ordinal);

    public int Uid { get; }

    public long Now => server.Now.ToUnixTimeSeconds();

    /// <summary>Goes to a moment, or to another one on the way there.</summary>
    public void Reach(string moment)
    {
        if (Ways.TryGetValue(moment, out var way))
            way(this);
        else if (Moments.Contains(moment))
            WaitFor(moment);
        else
            throw new ArgumentException($"There is no moment \"{moment}\". There are: {string.Join(", ", Moments)}.");
    }

    public void Do(Action<Player> step) => server.Players.Change(Uid, step);

    public T Ask<T>(Func<Player, T> question) => server.Do(turn => question(turn.Other(Uid)));

    /// <summary>Sends an action as the player's client would. A refusal is thrown.</summary>
    public JsonObject Post(string action, params (string Name, object Value)[] parameters)
    {
        var form = SignedForm.Of(parameters.Select(p => (p.Name, Convert.ToString(p.Value, CultureInfo.InvariantCulture) ?? "")));
        return server.Turns.Run(transaction =>
        {
            var request = new Request(transaction, form);
            request.SignIn(Uid, mayBeNew: false);
            return Reply.To(request, form, action);
        });
    }

    /// <summary>Raises a player who is below this level.</summary>
    public void RiseTo(int level) =>
        Do(player => player.Give(Goods.Of(PlayerValue.Level, Math.Max(0, level - player.Section<Progress>().Level))));

    /// <summary>Lets time pass, and all happen that is planned until then.</summary>
    public void Wait(long seconds) => server.Skip(Math.Max(0, seconds));

    public void WaitUntil(long time) => Wait(time - Now);

    /// <summary>Waits until the calendar line's phase starts, unless it runs with half of its time ahead.</summary>
    public Period WaitFor(string key, string? phase = null)
    {
        var line = Calendar.Line(key);
        var period = line.Of(line.At(Now).Edition, phase);
        if (Now > (period.Start + period.End) / 2)
            period = line.Next(Now, phase);
        WaitUntil(period.Start);
        return period;
    }
}
