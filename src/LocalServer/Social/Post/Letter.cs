namespace LocalServer.Social.Post;

/// <summary>A mail in words.</summary>
public sealed class Letter
{
    public int Id { get; set; }

    /// <summary>0 for a letter of the realm, whose name, title and body may be text keys behind "@key.".</summary>
    public int SenderUid { get; set; }

    public string SenderName { get; set; } = "";

    /// <summary>The card that stands for the sender; 0 for none.</summary>
    public int Leader { get; set; }

    public string Title { get; set; } = "";

    public string Body { get; set; } = "";

    /// <summary>Unix seconds.</summary>
    public long Sent { get; set; }

    /// <summary>Its sender had just begun to play, as somebody does who makes up a player for each letter.</summary>
    public bool IsFromNewcomer { get; set; }

    /// <summary>It can't be answered, and its sender can't be blocked.</summary>
    public bool IsPublic { get; set; }

    public bool IsRead { get; set; }
}
