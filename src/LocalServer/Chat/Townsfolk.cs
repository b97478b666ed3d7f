using LocalServer.Storage;

namespace LocalServer.Chat;

/// <summary>
/// Inhabitants talk now and then while somebody listens: in the town the first few of them, in a guild its members, who also answer.
/// </summary>
internal sealed class Townsfolk : IDisposable
{
    private const int AnswerPause = 6;

    /// <summary>
    /// The seconds between two talks. A guild has fewer of them, which last for a week of an hour a day. Somebody who opens a channel after a
    /// longer silence finds a talk that is just over, not the lines that they knew when they left.
    /// </summary>
    private static readonly (int Shortest, int Longest) TownsPause = (120, 360), GuildsPause = (600, 900);

    private static readonly TimeSpan Beat = TimeSpan.FromSeconds(3);

    private readonly ChatServer chat;
    private readonly GameServer server;
    private readonly ITimer timer;
    private readonly Lock talking = new();

    /// <summary>By channel, for as long as somebody listens there.</summary>
    private readonly Dictionary<int, Conversation> conversations = [];
    private bool isOver;

    public Townsfolk(ChatServer chat, GameServer server)
    {
        this.chat = chat;
        this.server = server;
        timer = server.Options.Clock.CreateTimer(_ => GoOn(), null, Beat, Timeout.InfiniteTimeSpan);
    }

    private long Now => server.Now.ToUnixTimeSeconds();

    /// <summary>Somebody has come into the channel.</summary>
    public void Open(int realm, int channel)
    {
        lock (talking)
        {
            if (chat.History(realm, channel) is [.., var last] && Now - last.Time <= UsualPause(channel).Longest)
                return;
            var lines = Choose(realm, channel, book => IsRealm(channel) ? [book.Town] : [book.Guild]);
            for (int i = 0; i < lines.Count; i++)
                chat.Say(realm, channel, _ => lines[i], secondsAgo: (lines.Count - i) * 40);
        }
    }

    /// <summary>A player has said something. In a guild somebody answers, in place of what they were talking about.</summary>
    public void Hear(int realm, int channel, int uid, string text)
    {
        lock (talking)
        {
            if (isOver || IsRealm(channel) || !conversations.TryGetValue(channel, out var conversation) || conversation.IsAnswer)
                return;
            var answer = Choose(realm, channel, book => book.AnswersTo(text), uid);
            if (answer.Count == 0)
                return;
            conversation.Lines = new Queue<SpokenLine>(answer);
            (conversation.IsAnswer, conversation.Next) = (true, Now + Pause(channel, 5, 15));
        }
    }

    public void Dispose()
    {
        lock (talking)
        {
            isOver = true;
            timer.Dispose();
        }
    }

    private void GoOn()
    {
        lock (talking)
        {
            if (isOver)
                return;
            try
            {
                var live = chat.LiveChannels.ToList();
                foreach (int left in conversations.Keys.Except(live.Select(place => place.Channel)).ToList())
                    conversations.Remove(left);
                foreach (var (realm, channel) in live)
                    GoOn(realm, channel);
            }
            catch (StorageException e)
            {
                server.Options.Log($"The inhabitants keep silent. {e.Message}");
            }
            catch (Exception e)
            {
                server.Report("chat", e);
            }

            timer.Change(Beat, Timeout.InfiniteTimeSpan);
        }
    }

    private void GoOn(int realm, int channel)
    {
        if (!conversations.TryGetValue(channel, out var conversation))
        {
            int first = IsRealm(channel) ? Pause(channel, 25, 90) : PauseAfterTalk(channel);
            conversations.Add(channel, conversation = new Conversation { Next = Now + first });
        }

        if (Now < conversation.Next)
            return;

        if (conversation.Lines.Count == 0)
            conversation.Lines = new Queue<SpokenLine>(Choose(realm, channel, book => IsRealm(channel) ? [book.Town] : [book.Guild]));
        if (conversation.Lines.TryDequeue(out var line))
            chat.Say(realm, channel, _ => line);
        conversation.IsAnswer &= conversation.Lines.Count > 0;
        conversation.Next = Now + (conversation.Lines.Count > 0 ? AnswerPause : PauseAfterTalk(channel));
    }

    /// <summary>
    /// A talk that nobody has heard this week, from the first of these shelves that still has one; when all are told, the one told longest ago.
    /// </summary>
    private List<SpokenLine> Choose(int realm, int channel, Func<TalkBook, string[][][]> shelves, int player = 0)
    {
        string language = chat.LanguageOf(realm, channel);
        return server.Do(turn => Choose(turn, channel, language, shelves(TalkBook.In(language)), player), realm);
    }

    private List<SpokenLine> Choose(Turn turn, int channel, string language, string[][][] shelves, int player)
    {
        var luck = turn.Transaction.LuckOf($"chat/{channel}");
        var people = Faces.All(turn).Where(face => face.IsInhabitant && (IsRealm(channel) || face.GuildId == channel)).ToArray();
        luck.Shuffle(people);
        var told = turn.Record<ToldLines>(channel);
        foreach (string[] talk in told.Sort(shelves.SelectMany(shelf => shelf.OrderBy(_ => luck.Next())), turn.Now))
        {
            if (new TalkRoles(turn, people, Faces.Find(turn, player), language).Play(talk) is not { } lines)
                continue;
            told.Note(talk, turn.Now);
            return lines;
        }

        return [];
    }

    private (int Shortest, int Longest) UsualPause(int channel) => IsRealm(channel) ? TownsPause : GuildsPause;

    private int PauseAfterTalk(int channel)
    {
        var (shortest, longest) = UsualPause(channel);
        return Pause(channel, shortest, longest);
    }

    private int Pause(int channel, int shortest, int longest) => server.Luck("chat.pause", channel, Now).Next(shortest, longest);

    private bool IsRealm(int channel) => server.Realms.All.Any(realm => realm.Id == channel);

    private sealed class Conversation
    {
        public Queue<SpokenLine> Lines { get; set; } = new();

        /// <summary>When the next line is due, in Unix seconds.</summary>
        public long Next { get; set; }

        public bool IsAnswer { get; set; }
    }
}
