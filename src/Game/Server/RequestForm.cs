using System.Text;

namespace Game.Server;

/// <summary>
/// What a request says, as it is written on the wire. The server checks a signature over the very characters, so the way
/// of writing is exact, lower-case digits included.
/// </summary>
public sealed class RequestForm
{
    private const string EscapedMarks = "@&;:<>=?\"'/\\!#%+$,{}|^[]`";
    private const string SignatureField = "timeSeq";

    private readonly StringBuilder text = new();

    public RequestForm(IEnumerable<KeyValuePair<string, string?>> fields)
    {
        foreach ((string name, string? value) in fields)
            Add(name, value);
    }

    public void Add(string name, string? value)
    {
        if (text.Length > 0)
            text.Append('&');
        Write(name);
        text.Append('=');
        Write(value ?? "");
    }

    /// <summary>Signs all that has been written so far, earlier signatures of a form that is sent once more included.</summary>
    public void Sign(string key) => Add(SignatureField, ZEncode.Encode(ToString(), key));

    public byte[] ToBytes() => Encoding.ASCII.GetBytes(ToString());

    public override string ToString() => text.ToString();

    private void Write(string part)
    {
        foreach (byte b in Encoding.UTF8.GetBytes(part))
        {
            if (b is <= (byte)' ' or > (byte)'~' || EscapedMarks.Contains((char)b))
                text.Append('%').Append(b.ToString("x2", null));
            else
                text.Append((char)b);
        }
    }
}
