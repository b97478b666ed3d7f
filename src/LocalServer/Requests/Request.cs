using System.Globalization;
using System.Text.Json;
using LocalServer.Storage;

namespace LocalServer.Requests;

/// <summary>
/// One request of a client: its parameters, who sent it, and the world it plays in. Reading a parameter that is missing or
/// malformed refuses the request, so an action need not check what it reads.
/// </summary>
public sealed class Request : Turn
{
    private readonly SignedForm form;
    private readonly object? ahead;
    private Player? player;

    /// <param name="ahead">What the action's slow part has found.</param>
    internal Request(Transaction transaction, SignedForm form, object? ahead = null)
        : base(transaction, realm: 0) => (this.form, this.ahead) = (form, ahead);

    /// <summary>The player who sent this.</summary>
    public Player Player => player ?? throw new Refusal(ErrorCode.SignInAgain);

    public override int Realm => Player.Turn.Realm;

    public override Random Random => Player.Random;

    /// <summary>The language in which the client shows its texts, if the world speaks it.</summary>
    public string Language => form.Language;

    /// <summary>The machine that this came from. On one machine all programs are alike, except the server's own.</summary>
    internal string Machine => form.Machine;

    /// <summary>Whether the player sits at the server's own program.</summary>
    internal bool IsFromOwnProgram => form.Machine == GameServer.OwnProgram;

    internal bool IsSignedIn => player != null;

    /// <summary>Whether the client holds the token of the last sign-in, on screens that are there before one too.</summary>
    internal bool IsFromPlayer => Has("uid") && Has("loginToken")
        && FindOther(Int("uid"))?.Section<SignInState>().Accepts(Text("loginToken")) == true;

    internal bool WantsPlayerInfo { get; private set; }

    internal JsonArray Hints { get; } = [];

    internal JsonArray Warnings { get; } = [];

    /// <summary>What the method with <see cref="AheadOfAttribute"/> has found for this request.</summary>
    public T Ahead<T>() where T : class => (T)ahead!;

    /// <summary>A text, "" when the client sent an empty one.</summary>
    public string Text(string name, int longest = 1000)
    {
        string? text = form[name];
        Refusal.Unless(text != null && text.Length <= longest, ErrorCode.Malformed);
        return text;
    }

    /// <summary>A text that the client may leave out.</summary>
    public string TextOr(string name, string otherwise, int longest = 1000) => form[name] == null ? otherwise : Text(name, longest);

    public bool Has(string name) => !string.IsNullOrEmpty(form[name]);

    /// <summary>A whole number. Ids and counts are never negative, so neither is this unless told otherwise.</summary>
    public int Int(string name, int least = 0, int most = int.MaxValue) => Number(Text(name), least, most);

    public int IntOr(string name, int otherwise, int least = 0, int most = int.MaxValue) => Has(name) ? Int(name, least, most) : otherwise;

    /// <summary>"1" or "true" in any case; false when absent.</summary>
    public bool Flag(string name) => form[name] is { } text && (text == "1" || text.Equals("true", StringComparison.OrdinalIgnoreCase));

    /// <summary>Numbers with commas between them, a last comma allowed: "101,205,".</summary>
    public int[] Ints(string name, int most = 1000)
    {
        string[] parts = Text(name, 20_000).Split(',', StringSplitOptions.RemoveEmptyEntries);
        Refusal.Unless(parts.Length <= most, ErrorCode.Malformed);
        return Array.ConvertAll(parts, p => Number(p, 0, int.MaxValue));
    }

    /// <summary>A record or list that the client wrote as JSON.</summary>
    public T Json<T>(string name) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(Text(name, 100_000)) ?? throw new Refusal(ErrorCode.Malformed);
        }
        catch (JsonException)
        {
            throw new Refusal(ErrorCode.Malformed);
        }
    }

    /// <summary>Shows the player a passing hint beside the answer.</summary>
    public void Hint(string textKey, params object[] arguments) => Hints.Add(new JsonObject
    {
        ["key"] = textKey,
        ["est"] = Wire.List(arguments.Select(argument => argument is TextKey text ? new JsonObject { ["text"] = text.Key } : argument)),
    });

    /// <summary>Gives what a mode hands out by itself once a day, and tells of it. The text's {0} is the count.</summary>
    public void HandOut(Goods goods, string textKey)
    {
        Player.Give(goods);
        Hint(textKey, goods.Count);
    }

    /// <summary>Shows the text "warning." + code; below 10000 the client confirms that it was read.</summary>
    public void Warn(int code, params object[] arguments) =>
        Warnings.Add(new JsonObject { ["code"] = code, ["args"] = Wire.List(arguments), ["confirm"] = new JsonObject() });

    /// <summary>Sends the player's record even when nothing in it changed.</summary>
    public void SendPlayerInfo() => WantsPlayerInfo = true;

    /// <summary>Lets in the player whom the client names, if it holds the token of the last sign-in.</summary>
    internal void SignIn()
    {
        Refusal.Unless(Has("uid") && Has("loginToken"), ErrorCode.SignInAgain);
        SignIn(Int("uid"), mayBeNew: false);
        Refusal.Unless(Player.Section<SignInState>().Accepts(Text("loginToken")), ErrorCode.SignInAgain);
        Player.Section<Standing>().Check(Player.Now);
        if (!Flag("unattended"))
            Presence.Note(Player);
    }

    /// <summary>Makes this player the sender. The caller knows that they may be.</summary>
    internal void SignIn(int uid, bool mayBeNew)
    {
        Server.Trouble.CheckMaintenance(Server.Now);
        player = Transaction.FindPlayer(uid, mayBeNew) ?? throw new Refusal(ErrorCode.SignInAgain);
        player.Language = Language;
    }

    private static int Number(string text, int least, int most)
    {
        bool isNumber = int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int value);
        Refusal.Unless(isNumber && value >= least && value <= most, ErrorCode.Malformed);
        return value;
    }
}
