using System.Globalization;
using LocalServer.Social.Invites;
using LocalServer.World;

namespace LocalServer.Social.Post;

/// <summary>Inhabitants answer the letters that they get: to the point where they know a word of it, and in the writer's language.</summary>
public static class PenFriends
{
    private const string Answer = "mail.answer";

    private static readonly Topic[] Topics = [.. DataRow.Read(DataFiles.PathOf("Social", "topics.table"))
        .Select(row => new Topic(row["topic"], row.Number("answers"), row["words"] == "-" ? [""] : row["words"].Split(',')))];

    [OnAgenda(Answer, MayLapse = true)]
    public static void WriteBack(Turn turn, AgendaEntry entry)
    {
        string[] key = entry.Key.Split(' ');
        var (inhabitant, id, language) = (turn.Other(Number(key[0])), Number(key[1]), key[2]);
        var letters = inhabitant.Section<Mailbox>().Letters;
        var letter = letters.Find(letter => letter.Id == id) ?? throw new Refusal(ErrorCode.NotThere);
        letters.Remove(letter);
        var writer = turn.Other(letter.SenderUid);
        if (writer.Section<BlackList>().Has(inhabitant.Uid))
            return;

        // The title of a reply still says what the first letter was about, and its writer can't change it.
        bool isReply = letter.Title.StartsWith(Text("inbox.reply.subject"), StringComparison.Ordinal);
        string answer = Choose(turn, writer.Section<Mailbox>(), TopicOf(isReply ? [letter.Body] : [letter.Body, letter.Title]));
        string text = Text($"penfriend.{answer}", Invitations.CodeOf(inhabitant));
        string body = Text("penfriend.letter", letter.SenderName, text, inhabitant.Section<Profile>().Name);
        Mail.Write(inhabitant, writer, $"{Text("inbox.reply.subject")} {letter.Title}", body);

        string Text(string textKey, params object[] values) =>
            string.Format(CultureInfo.InvariantCulture, turn.World.TextOf(textKey, language), values);
    }

    internal static void PlanAnswer(Player inhabitant, Letter letter, string language) => inhabitant.Turn.Agenda.Plan(
        Inhabitants.Soon(inhabitant.Turn), Answer, FormattableString.Invariant($"{inhabitant.Uid} {letter.Id} {language}"));

    /// <summary>The topic of the first of these texts that names one.</summary>
    private static Topic TopicOf(string[] texts) =>
        texts.Select(text => Array.Find(Topics, topic => topic.HasName && topic.IsIn(text))).FirstOrDefault(topic => topic != null)
        ?? Topics.First(topic => texts.Any(topic.IsIn));

    /// <summary>An answer that the writer of the letter has never got, or else the one that they got longest ago.</summary>
    private static string Choose(Turn turn, Mailbox mailbox, Topic topic)
    {
        string[] answers = [.. Enumerable.Range(1, topic.Answers).Select(number => FormattableString.Invariant($"{topic.Name}.{number}"))];
        turn.Random.Shuffle(answers);
        string answer = answers.MinBy(mailbox.Answers.IndexOf)!;
        mailbox.Answers.Remove(answer);
        mailbox.Answers.Add(answer);
        return answer;
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private sealed record Topic(string Name, int Answers, string[] Words)
    {
        /// <summary>Whether it is known by a word, not by a question mark or by nothing.</summary>
        public bool HasName => Words[0].Any(char.IsLetter);

        public bool IsIn(string text) => Words.Any(word => text.Contains(word, StringComparison.OrdinalIgnoreCase));
    }
}
