using System.Globalization;
using LocalServer.Storage;

namespace LocalServer.Requests;

/// <summary>
/// A player's last answers to requests that changed something. A client that got no answer sends the same request again; it
/// gets the first answer then, and what it bought is not bought twice. A row's name is a running number and the request's
/// hash, for the request holds the player's token.
/// </summary>
internal sealed class AnswerMemory(RowStore rows, int uid, SignedForm form)
{
    private const int Most = 16;
    private const int Digits = 10;

    private readonly string owner = Owner.OfAnswers(uid);
    private readonly string request = Secret.Hash(form.Unsigned);

    public JsonObject? Find() =>
        rows.Of(owner).FirstOrDefault(row => row.Key.EndsWith(request, StringComparison.Ordinal)).Value is { } json
            ? JsonNode.Parse(json)!.AsObject()
            : null;

    /// <summary>The rows that remember this answer and forget the oldest.</summary>
    public IEnumerable<Row> Keep(JsonObject reply)
    {
        string[] names = [.. rows.Of(owner).Keys.Order(StringComparer.Ordinal)];
        long number = names.Length == 0 ? 0 : long.Parse(names[^1][..Digits], CultureInfo.InvariantCulture) + 1;
        var kept = new Row(owner, $"{Turn.Key(number).PadLeft(Digits, '0')} {request}", Wire.Bytes(reply));
        return [kept, .. names.SkipLast(Most - 1).Select(name => new Row(owner, name, null))];
    }
}
