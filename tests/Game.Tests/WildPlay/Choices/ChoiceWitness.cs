using System.Collections.Specialized;
using System.Text;
using System.Web;

namespace Game.Tests.WildPlay.Choices;

/// <summary>Looks at the screen whenever a request leaves, and notes each that names something other than what is shown as chosen.</summary>
internal sealed class ChoiceWitness : IWebTransport, IDisposable
{
    /// <summary>What every request carries.</summary>
    private static readonly HashSet<string?> Envelope =
    [
        "action", "fteComplete", "mobileId", "world", "loginToken", "gameVersion",
        "stringVersion", "gdsVersion", "platform", "lang", "appLang", "sysLang",
        "reqNo", "timeSeq", "ignoreRetry", "sig", "uid",
    ];

    private readonly IWebTransport transport = Web.Transport;
    private readonly WildPlayer player;
    private readonly Touches touches;

    public ChoiceWitness(WildPlayer player, Touches touches)
    {
        (this.player, this.touches) = (player, touches);
        Web.Transport = this;
    }

    public List<string> Findings { get; } = [];

    public Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
    {
        if (call.Body != null)
            Check(HttpUtility.ParseQueryString(Encoding.UTF8.GetString(call.Body)));
        return transport.Send(call, received, stop);
    }

    public void Dispose() => Web.Transport = transport;

    private void Check(NameValueCollection form)
    {
        string action = form["action"] ?? "";
        string[] fields = [.. form.AllKeys.OfType<string>().Where(key => !Envelope.Contains(key))];
        player.Note($"{action} {string.Join(' ', fields.Select(field => $"{field}={form[field]}"))}");
        // Statistics tell of what has been.
        if (action.StartsWith("BIService.", StringComparison.Ordinal))
            return;
        foreach (string field in fields)
        {
            string sent = form[field]!;
            var read = ShownChoices.Readings.GetValueOrDefault((action, field))
                ?? ShownChoices.Readings.GetValueOrDefault((ShownChoices.AnyAction, field));
            string? shown = read?.Invoke(sent) ?? touches.Rows.Read(action, field);
            if (shown != null && shown != sent)
                Findings.Add($"{action} was sent with {field}={sent}, and the screen shows {shown}");
            else if (shown == null && touches.Check(field, sent) is { } fault)
                Findings.Add($"{action} was sent with {field}={sent}: {fault}");
        }
    }
}
