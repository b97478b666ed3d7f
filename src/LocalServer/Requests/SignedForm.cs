using System.Net;
using System.Security.Cryptography;
using System.Text;
using LocalServer.World;

namespace LocalServer.Requests;

/// <summary>The fields of a form whose signature was right.</summary>
internal sealed class SignedForm
{
    private const string Marker = "&" + FormSignature.Field + "=";

    private readonly Dictionary<string, string> fields = new(StringComparer.Ordinal);

    private SignedForm(string unsigned) => Unsigned = unsigned;

    /// <summary>
    /// The form before it was signed. A client that got no answer sends the same form once more and signs it again behind
    /// the first signature, so this text is the same for all tries of one request.
    /// </summary>
    public string Unsigned { get; }

    /// <summary>The machine that it came from, see <see cref="GameServer.Answer"/>.</summary>
    public string Machine { get; private init; } = "";

    public string? this[string name] => fields.GetValueOrDefault(name);

    public string Language => TextBook.Languages.FirstOrDefault(language => language == this["appLang"], TextBook.English);

    /// <summary>A form that the server sends to itself.</summary>
    public static SignedForm Of(IEnumerable<(string Name, string Value)> fields)
    {
        var form = new SignedForm("");
        foreach (var (name, value) in fields)
            form.fields.Add(name, value);
        return form;
    }

    public static SignedForm Read(byte[] body, string key, string machine)
    {
        string text = Encoding.UTF8.GetString(body);
        int last = text.LastIndexOf(Marker, StringComparison.Ordinal);
        Refusal.Unless(last > 0, ErrorCode.WrongSignature);

        byte[] expected = Encoding.UTF8.GetBytes(FormSignature.Sign(Encoding.UTF8.GetBytes(text[..last]), key));
        byte[] given = Encoding.UTF8.GetBytes(text[(last + Marker.Length)..]);
        Refusal.Unless(CryptographicOperations.FixedTimeEquals(expected, given), ErrorCode.WrongSignature);

        var form = new SignedForm(text[..text.IndexOf(Marker, StringComparison.Ordinal)]) { Machine = machine };
        foreach (string pair in form.Unsigned.Split('&', StringSplitOptions.RemoveEmptyEntries))
        {
            int split = pair.IndexOf('=');
            Refusal.Unless(split > 0, ErrorCode.Malformed);
            bool isNew = form.fields.TryAdd(WebUtility.UrlDecode(pair[..split]), WebUtility.UrlDecode(pair[(split + 1)..]));
            Refusal.Unless(isNew, ErrorCode.Malformed);
        }

        return form;
    }
}
