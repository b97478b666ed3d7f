using System.Globalization;
using LocalServer.Storage;

namespace LocalServer.Requests;

/// <summary>
/// A player's answers to requests that changed something. A client that got no answer sends the same request again; it gets
/// the first answer then, and what it bought is not bought twice. A row's name is the sign-in, the request's number and its
/// hash, for the request holds the player's token.
/// </summary>
internal sealed class AnswerMemory
{
    /// <summary>Many more than a client sends while its player is asked whether to try again.</summary>
    internal const int Most = 50;

    private const int SignInLength = 16;

    private readonly RowStore rows;
    private readonly string owner;
    private readonly string signIn;
    private readonly string name;

    public AnswerMemory(RowStore rows, int uid, SignedForm form)
    {
        this.rows = rows;
        owner = Owner.OfAnswers(uid);
        // Clients count on from one sign-in to the next, or begin anew.
        signIn = Secret.Hash(form["loginToken"] ?? "")[..SignInLength];
        Refusal.Unless(long.TryParse(form["reqNo"], NumberStyles.None, CultureInfo.InvariantCulture, out long number), ErrorCode.Malformed);
        name = FormattableString.Invariant($"{signIn} {number:D19} {Secret.Hash(form.Unsigned)}");
    }

    /// <summary>
    /// The answer to this request if it was carried out before. One that is older than all answers may have been as well, so it is
    /// refused, and the client begins anew with what is true.
    /// </summary>
    public JsonObject? Find()
    {
        var known = rows.Of(owner);
        if (known.TryGetValue(name, out byte[]? json))
            return JsonNode.Parse(json)!.AsObject();
        string[] kept = OfThisSignIn(known.Keys);
        Refusal.Unless(kept.Length < Most || string.CompareOrdinal(name, kept[0]) > 0, ErrorCode.SignInAgain);
        return null;
    }

    /// <summary>The rows that remember this answer and forget the oldest, and those of earlier sign-ins, which nobody can ask for again.</summary>
    public IEnumerable<Row> Keep(JsonObject reply)
    {
        var known = rows.Of(owner).Keys;
        var kept = OfThisSignIn(known).TakeLast(Most - 1);
        return [new Row(owner, name, Wire.Bytes(reply)), .. known.Except(kept).Select(old => new Row(owner, old, null))];
    }

    private string[] OfThisSignIn(IEnumerable<string> names) =>
        [.. names.Where(name => name.StartsWith(signIn, StringComparison.Ordinal)).Order(StringComparer.Ordinal)];
}
