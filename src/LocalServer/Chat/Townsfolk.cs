using System.Globalization;
using System.Text.Json;
using LocalServer.World;

namespace LocalServer.Chat;

/// <summary>The first few inhabitants of a realm talk now and then while somebody listens.</summary>
internal sealed class Townsfolk : IDisposable
{
    private const int ShortestPause = 25;
    private const int LongestPause = 90;
    private const int AnswerPause = 6;

    private static readonly JsonSerializerOptions Written = new(JsonSerializerDefaults.Web) { ReadCommentHandling = JsonCommentHandling.Skip };

    private static readonly Lazy<Script> Shared = new(() =>
        JsonSerializer.Deserialize<Script>(File.ReadAllText(DataFiles.PathOf("Chat", "townsfolk.json")), Written)!);

    private readonly ChatServer chat;
    private readonly GameServer server;
    private readonly Random random;
    private readonly Queue<Line> talk = new();
    private readonly ITimer timer;
    private readonly Lock talking = new();
    private readonly HashSet<int> opened = [];
    private Queue<string[]> unheard = new();

    public Townsfolk(ChatServer chat, GameServer server)
    {
        this.chat = chat;
        this.server = server;
        random = new Random(server.Seed);
        timer = server.Options.Clock.CreateTimer(_ => Speak(), null, NextPause(), Timeout.InfiniteTimeSpan);
    }

    /// <summary>Begins a realm's channel with a talk that is just over; a guild keeps to itself.</summary>
    public void Open(int channel)
    {
        lock (talking)
        {
            if (!IsRealm(channel) || !opened.Add(channel))
                return;
            var lines = Enumerable.Range(0, 2).SelectMany(_ => NextTalk()).ToList();
            for (int i = 0; i < lines.Count; i++)
                Say(channel, lines[i], secondsAgo: (lines.Count - i) * 40);
        }
    }

    public void Dispose() => timer.Dispose();

    private void Speak()
    {
        lock (talking)
        {
            int[] channels = [.. chat.LiveChannels.Where(IsRealm)];
            if (channels.Length > 0)
            {
                if (talk.Count == 0)
                    NextTalk().ForEach(talk.Enqueue);
                var line = talk.Dequeue();
                foreach (int channel in channels)
                    Say(channel, line);
            }

            timer.Change(talk.Count > 0 ? TimeSpan.FromSeconds(AnswerPause) : NextPause(), Timeout.InfiniteTimeSpan);
        }
    }

    private void Say(int channel, Line line, int secondsAgo = 0)
    {
        var person = server.Players.Look(Roster.Of(server, channel).People.First(inhabitant => inhabitant.Name == line.Who).Uid)!;
        var leader = person.Section<CardCollection>().Leader!;
        string uid = person.Uid.ToString(CultureInfo.InvariantCulture);
        var sender = new JsonObject
        {
            ["uid"] = uid,
            ["name"] = line.Who,
            ["level"] = person.Section<Progress>().Level,
            ["clan"] = person.Section<Profile>().Clan,
            ["hero"] = leader.Id,
            ["leaderCard"] = leader.ToJson(server.World),
        };
        chat.Say(channel, line.Text, uid, sender, secondsAgo);
    }

    /// <summary>A talk that wasn't heard lately.</summary>
    private List<Line> NextTalk()
    {
        if (unheard.Count == 0)
        {
            var talks = Shared.Value.Talks.ToArray();
            random.Shuffle(talks);
            unheard = new Queue<string[]>(talks);
        }

        return [.. unheard.Dequeue().Select(Line.Parse)];
    }

    private TimeSpan NextPause() => TimeSpan.FromSeconds(random.Next(ShortestPause, LongestPause));

    private bool IsRealm(int channel) => server.Realms.All.Any(r => r.Id == channel);

    private sealed record Line(string Who, string Text)
    {
        public static Line Parse(string text)
        {
            int colon = text.IndexOf(": ", StringComparison.Ordinal);
            return new Line(text[..colon], text[(colon + 2)..]);
        }
    }

    /// <param name="Talks">Each a few lines "Name: what they say".</param>
    private sealed record Script(string[][] Talks);
}
