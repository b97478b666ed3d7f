namespace LocalServer.Social.Post;

/// <summary>What a player has received, the oldest first. Modes put things into it through <see cref="Mail"/>.</summary>
public sealed class Mailbox
{
    public const int MostLetters = 100;
    public const int MostNotices = 50;
    public const int MostAttachments = 100;

    public List<Letter> Letters { get; set; } = [];

    public List<Notice> Notices { get; set; } = [];

    public List<Attachment> Attachments { get; set; } = [];

    /// <summary>Later mail has higher ids: clients ask for what is newer than their newest.</summary>
    public int NextId { get; set; } = 1;

    /// <summary>Gives the player what the attachment holds and removes it.</summary>
    public Goods[] Claim(Player player, int id)
    {
        var attachment = Attachments.Find(a => a.Id == id) ?? throw new Refusal(ErrorCode.AlreadyClaimed);
        Attachments.Remove(attachment);
        var goods = Goods.List(attachment.Goods);
        player.Give(goods);
        return goods;
    }

    internal void Add(Letter letter)
    {
        letter.Id = NextId++;
        Letters.Add(letter);
        if (Letters.Count > MostLetters)
            Letters.RemoveAt(0);
    }

    internal void Add(Notice notice)
    {
        notice.Id = NextId++;
        Notices.Add(notice);
        if (Notices.Count > MostNotices)
            Notices.RemoveAt(0);
    }

    /// <summary>In a full box the two oldest attachments become one, so that nothing is lost.</summary>
    internal void Add(Attachment attachment)
    {
        attachment.Id = NextId++;
        Attachments.Add(attachment);
        if (Attachments.Count <= MostAttachments)
            return;

        var (oldest, next) = (Attachments[0], Attachments[1]);
        next.Goods = Goods.Text(Goods.Sum([.. Goods.List(oldest.Goods), .. Goods.List(next.Goods)]));
        if (next.Source != oldest.Source)
            next.Source = "bundle";
        Attachments.RemoveAt(0);
    }
}
