using System.Text.Json.Serialization;

namespace LocalServer.Social.Post;

/// <summary>News from the realm, which the client words in the player's language.</summary>
public sealed class Notice
{
    public int Id { get; set; }

    public string Key { get; set; } = "";

    /// <summary>One of the client's notice codes; it shows them all alike.</summary>
    public int Type { get; set; }

    /// <summary>The key of the sender's name.</summary>
    public string SenderKey { get; set; } = "mail.sender.herald";

    /// <summary>The card that is shown with it; 0 for the realm's seal.</summary>
    public int Leader { get; set; }

    public List<string> Actors { get; set; } = [];

    public List<Button> Buttons { get; set; } = [];

    /// <summary>Unix seconds.</summary>
    public long Sent { get; set; }

    public bool IsRead { get; set; }

    [JsonIgnore]
    public string SubjectKey => $"mail.{Key}.subject";

    [JsonIgnore]
    public string BodyKey => $"mail.{Key}.body";

    /// <summary>Adds a button. The notice goes when its server action has succeeded.</summary>
    /// <param name="action">A server action, which gets the parameter as "param", or a module to open.</param>
    public Notice WithButton(string labelKey, string action, object? parameter = null)
    {
        Buttons.Add(new Button(labelKey, action, FormattableString.Invariant($"{parameter}")));
        return this;
    }

    internal bool Has(string action, string parameter) => Buttons.Exists(button => button.Action == action && button.Parameter == parameter);

    public sealed record Button(string LabelKey, string Action, string Parameter);
}
