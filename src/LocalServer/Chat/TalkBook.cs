using System.Collections.Concurrent;
using System.Text.Json;
using LocalServer.World;

namespace LocalServer.Chat;

/// <summary>What inhabitants can say in one language: "talk.en.json", which explains itself.</summary>
internal sealed record TalkBook(string[][] Town, string[][] Guild, TalkBook.Answer[] Answers)
{
    private static readonly JsonSerializerOptions Written = new(JsonSerializerDefaults.Web) { ReadCommentHandling = JsonCommentHandling.Skip };
    private static readonly ConcurrentDictionary<string, TalkBook> Known = new();

    public static TalkBook In(string language) => Known.GetOrAdd(language, static language =>
        JsonSerializer.Deserialize<TalkBook>(File.ReadAllText(DataFiles.PathOf("Chat", $"talk.{language}.json")), Written)!);

    /// <summary>The answers that fit a line, then those that fit any.</summary>
    public string[][][] AnswersTo(string line)
    {
        char[] gaps = [.. line.Where(letter => !char.IsLetter(letter)).Distinct()];
        string[] said = line.ToLowerInvariant().Split(gaps, StringSplitOptions.RemoveEmptyEntries);
        return [Answers.First(answer => answer.Words.Length == 0 || answer.Words.Intersect(said).Any()).Talks, Answers[^1].Talks];
    }

    public sealed record Answer(string[] Words, string[][] Talks);
}
