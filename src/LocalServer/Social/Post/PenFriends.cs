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

        string written = $"{letter.Title} {letter.Body}";
        var topic = Topics.First(topic => topic.Words.Any(word => written.Contains(word, StringComparison.OrdinalIgnoreCase)));
        string text = Text($"penfriend.{topic.Name}.{turn.Random.Next(topic.Answers) + 1}", Invitations.CodeOf(inhabitant));
        string body = Text("penfriend.letter", letter.SenderName, text, inhabitant.Section<Profile>().Name);
        Mail.Write(inhabitant, writer, $"{Text("inbox.reply.subject")} {letter.Title}", body);

        string Text(string textKey, params object[] values) =>
            string.Format(CultureInfo.InvariantCulture, turn.World.TextOf(textKey, language), values);
    }

    internal static void PlanAnswer(Player inhabitant, Letter letter, string language) => inhabitant.Turn.Agenda.Plan(
        Inhabitants.Soon(inhabitant.Turn), Answer, FormattableString.Invariant($"{inhabitant.Uid} {letter.Id} {language}"));

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private sealed record Topic(string Name, int Answers, string[] Words);
}
