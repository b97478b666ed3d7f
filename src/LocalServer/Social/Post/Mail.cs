namespace LocalServer.Social.Post;

/// <summary>How the realm reaches a player who may be away.</summary>
public static class Mail
{
    private const int LevelOfAcquaintance = 5;

    /// <summary>The inbox shows no more of them.</summary>
    private const int KindsInParcel = 6;

    /// <summary>Sends goods as an attachment, which waits until it is claimed.</summary>
    /// <param name="source">Why they come: the text is "attachment.source." + source.</param>
    public static void Send(Player to, string source, params IEnumerable<Goods> goods) => SendPrize(to, source, rank: 0, goods);

    /// <summary>Sends what a rank has won. Each parcel names it, for by then no list shows it any more.</summary>
    public static void SendPrize(Player to, string source, int rank, IEnumerable<Goods> goods)
    {
        var content = Goods.Sum(goods);
        if (content.Length == 0)
            return;

        RequireText(to, $"attachment.source.{source}");
        foreach (var parcel in content.Chunk(KindsInParcel))
            to.Section<Mailbox>().Add(new Attachment { Source = source, Rank = rank, Goods = Goods.Text(parcel), Sent = to.Now });
    }

    /// <summary>Sends news. It returns the notice, to which buttons, a type and a face can be added.</summary>
    /// <param name="key">The texts are "mail.KEY.subject" and "mail.KEY.body".</param>
    /// <param name="actors">What fills their places {0}, {1} ...; "@_" before a text key gives that text.</param>
    public static Notice Notify(Player to, string key, params IEnumerable<object> actors)
    {
        var notice = new Notice { Key = key, Actors = [.. actors.Select(actor => FormattableString.Invariant($"{actor}"))], Sent = to.Now };
        RequireText(to, notice.SubjectKey);
        RequireText(to, notice.BodyKey);
        to.Section<Mailbox>().Add(notice);
        return notice;
    }

    /// <summary>Delivers a letter that one player wrote to another.</summary>
    public static Letter Write(Player from, Player to, string title, string body)
    {
        var letter = new Letter
        {
            SenderUid = from.Uid,
            SenderName = from.Section<Profile>().Name,
            Leader = from.Section<CardCollection>().Avatar?.Id ?? 0,
            Title = title,
            Body = body,
            Sent = to.Now,
            IsFromNewcomer = from.Section<Progress>().Level < LevelOfAcquaintance,
        };
        to.Section<Mailbox>().Add(letter);
        return letter;
    }

    /// <summary>A mail is read long after it was sent, so a wrong key has to show here.</summary>
    private static void RequireText(Player to, string key) => to.World.TextOf(key.ToLowerInvariant(), World.TextBook.English);
}
