namespace LocalServer.Social.Post;

/// <summary>Goods that wait in the mailbox until they are claimed.</summary>
public sealed class Attachment
{
    public int Id { get; set; }

    /// <summary>The client shows the text "attachment.source." + this.</summary>
    public string Source { get; set; } = "";

    /// <summary>The rank that has won the goods; 0 for none.</summary>
    public int Rank { get; set; }

    /// <summary>Written as lists of goods are: "3_4:100,1_2:1".</summary>
    public string Goods { get; set; } = "";

    /// <summary>Unix seconds.</summary>
    public long Sent { get; set; }

    public bool IsSeen { get; set; }
}
