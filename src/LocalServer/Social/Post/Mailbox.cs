using System.Globalization;
using System.Text.Json.Serialization;

namespace LocalServer.Social.Post;

/// <summary>What a player has received, the oldest first. Modes put things into it through <see cref="Mail"/>.</summary>
public sealed class Mailbox
{
    public const int MostLetters = 100;
    public const int MostNotices = 50;
    public const int MostAttachments = 100;

    /// <summary>They count as one sender, or made-up players with a letter each would push out a friend's.</summary>
    private const int Newcomers = -1;

    public List<Letter> Letters { get; set; } = [];

    public List<Notice> Notices { get; set; } = [];

    public List<Attachment> Attachments { get; set; } = [];

    /// <summary>What inhabitants have answered to the player's letters, each once, the latest last.</summary>
    public List<string> Answers { get; set; } = [];

    /// <summary>Later mail has higher ids: clients ask for what is newer than their newest.</summary>
    public int NextId { get; set; } = 1;

    /// <summary>What <see cref="NextId"/> was when the client last heard of the mailbox.</summary>
    public int Announced { get; set; } = 1;

    [JsonIgnore]
    public int UnreadLetters => Letters.Count(letter => !letter.IsRead);

    [JsonIgnore]
    public int UnreadNotices => Notices.Count(notice => !notice.IsRead);

    [StartsWith(StartingState.New)]
    public static void Welcome(Player player)
    {
        var mailbox = player.Section<Mailbox>();
        mailbox.Add(new Letter
        {
            SenderName = "@key.mail.string.senderAdmin",
            Title = "@key.mail.welcome.subject",
            Body = "@key.mail.welcome.body",
            Sent = player.Now,
            IsPublic = true,
        });
        mailbox.Announced = mailbox.NextId;
    }

    /// <summary>The badge: what is unread, and what waits to be claimed.</summary>
    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info)
    {
        var mailbox = player.Section<Mailbox>();
        info["newMail"] = mailbox.UnreadLetters + mailbox.UnreadNotices + mailbox.Attachments.Count + SpecialRewards.WaitingFor(player).Count();
    }

    /// <summary>Gives the player what the attachment holds and removes it.</summary>
    public Goods[] Claim(Player player, int id)
    {
        var attachment = Attachments.Find(a => a.Id == id) ?? throw new Refusal(ErrorCode.AlreadyClaimed);
        Attachments.Remove(attachment);
        var goods = Goods.List(attachment.Goods);
        player.Give(goods);
        return goods;
    }

    /// <summary>Takes the gems out of all attachments.</summary>
    internal List<Goods> TakeGems()
    {
        var gems = new List<Goods>();
        foreach (var attachment in Attachments)
        {
            var kinds = Goods.List(attachment.Goods)
                .ToLookup(goods => goods.IsGems);
            gems.AddRange(kinds[true]);
            attachment.Goods = Goods.Text(kinds[false]);
        }

        Attachments.RemoveAll(attachment => attachment.Goods.Length == 0);
        return gems;
    }

    /// <summary>The month key that clients send back with a mail's id, such as 203005.</summary>
    internal static int MonthOf(long sent) =>
        int.Parse(DateTimeOffset.FromUnixTimeSeconds(sent).ToString("yyyyMM", CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);

    /// <summary>Whether mail has come since this was last asked.</summary>
    internal bool TakeNews()
    {
        bool hasNews = Announced != NextId;
        Announced = NextId;
        return hasNews;
    }

    internal void Add(Letter letter)
    {
        letter.Id = NextId++;
        Letters.Add(letter);
        if (Letters.Count > MostLetters)
            Letters.Remove(
                OldestOfMost([.. OfMost(Letters, letter => letter.IsFromNewcomer ? Newcomers : letter.SenderUid)], letter => letter.SenderUid));
    }

    internal void Add(Notice notice)
    {
        notice.Id = NextId++;
        Notices.Add(notice);
        if (Notices.Count > MostNotices)
            Notices.Remove(OldestOfMost(Notices, notice => notice.Key));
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
        next.Rank = 0;
        Attachments.RemoveAt(0);
    }

    /// <summary>In a full box the sender of the most makes room for one more: whoever writes a hundred letters pushes out their own.</summary>
    private static T OldestOfMost<T, TSender>(List<T> mails, Func<T, TSender> senderOf) => OfMost(mails, senderOf).First();

    private static IEnumerable<T> OfMost<T, TSender>(List<T> mails, Func<T, TSender> senderOf) =>
        mails.GroupBy(senderOf).MaxBy(ofSender => ofSender.Count())!;
}
