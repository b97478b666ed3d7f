using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using LocalServer.Guild;
using LocalServer.Storage;
using LocalServer.World;

namespace LocalServer.Chat;

/// <summary>
/// Hands each line to all who are in its channel. The chat needs no socket of its own: <see cref="Serve"/> talks over any
/// stream, a client's connection or a test's pipe.
/// </summary>
public sealed class ChatServer : IDisposable
{
    private const int LongestText = 140;

    /// <summary>
    /// This many connections are served at a time. One more takes the place of one that hasn't said who it is, or of a player's second.
    /// </summary>
    internal const int MostVisitors = 200;

    /// <summary>A player can have this many; a new one closes the oldest, which may be a line that broke unnoticed.</summary>
    internal const int MostOfPlayer = 3;

    private static readonly TimeSpan TimeToSignIn = TimeSpan.FromSeconds(20);

    private readonly GameServer server;
    private readonly byte[] signingKey;
    private readonly ConcurrentDictionary<ChatVisitor, bool> visitors = new();
    private readonly Lock saying = new();
    private readonly Townsfolk townsfolk;
    private int arrivals;
    private long lastTime;

    /// <param name="signingKey">Stays the same, so that clients get in again after the server has started anew.</param>
    internal ChatServer(GameServer server, byte[] signingKey)
    {
        (this.server, this.signingKey) = (server, signingKey);
        townsfolk = new Townsfolk(this, server);
    }

    /// <summary>The channels in which somebody would read a line now.</summary>
    internal IEnumerable<(int Realm, int Channel)> LiveChannels =>
        visitors.Keys.SelectMany(v => v.Channels.Select(channel => (v.Realm, channel))).Distinct().Order();

    /// <summary>Inhabitants speak the language of those who listen, or the realm's where these differ.</summary>
    internal string LanguageOf(int realm, int channel)
    {
        string[] spoken =
        [
            .. visitors.Keys.Where(visitor => IsIn(visitor, channel))
                .Select(visitor => server.Players.Look(UidOf(visitor))!.Section<SignInState>().Language).Distinct(),
        ];
        return spoken is [var language] ? language : server.Realms[realm].Language;
    }

    /// <summary>
    /// The lines that a listener understands: all that players have written, and what inhabitants have said in the channel's present language.
    /// </summary>
    internal List<ChatLine> History(int realm, int channel)
    {
        string language = LanguageOf(realm, channel);
        return server.Do(turn => (turn.Find<ChatLog>(channel)?.Lines ?? []).FindAll(line =>
            Player.IsReal(int.Parse(line.Uid, CultureInfo.InvariantCulture))
                || (line.Language ?? server.Realms[realm].Language) == language), realm);
    }

    [AddsTexts]
    public static void AddTexts(TextBook texts) => texts.Fill("chat.input.limit_tip", LongestText);

    /// <summary>What a client needs to take part: where the chat is, and a message signed for this player and their channels.</summary>
    public JsonObject InfoFor(Player player)
    {
        int realm = player.Section<Profile>().Realm;
        int guild = player.Section<ChatPlace>().GuildChannel;
        var place = new JsonObject
        {
            ["uid"] = player.Uid.ToString(CultureInfo.InvariantCulture),
            ["ch"] = guild == 0 ? new JsonArray(realm) : new JsonArray(realm, guild),
        };
        place["sig"] = Signature(place);
        var message = new JsonObject { ["data"] = Convert.ToBase64String(Wire.Bytes(place)), ["type"] = 1 };

        return new JsonObject
        {
            ["signMsg"] = message.ToJsonString(),
            ["serverInfo"] = new JsonObject
            {
                ["host"] = server.Address?.ChatHost ?? "localhost",
                ["port"] = server.Address?.ChatPort ?? 0,
            },
            ["used"] = ChatQuota.UsedBy(player),
            ["countDown"] = (int)(server.Now.UtcDateTime.Date.AddDays(1) - server.Now.UtcDateTime).TotalSeconds,
        };
    }

    /// <summary>Serves one client until either side ends the connection.</summary>
    public async Task Serve(Stream stream)
    {
        using var visitor = new ChatVisitor(stream, Interlocked.Increment(ref arrivals));
        try
        {
            visitors[visitor] = true;
            MakeRoom(visitor);
            if (await ReadFirst(visitor).ConfigureAwait(false) is not { } message || Admit(message) is not { } place)
                return;
            Enter(visitor, place);
            visitor.Send(ChatFrame.Write(ChatFrame.SignedIn, new JsonObject()));

            while (await visitor.Read().ConfigureAwait(false) is { } line)
                HearSafely(visitor, line);
        }
        catch (Exception e) when (e is IOException or ObjectDisposedException or OperationCanceledException)
        {
            // The client has gone, which is no fault.
        }
        finally
        {
            visitors.TryRemove(visitor, out _);
        }
    }

    /// <summary>Breaks all connections; clients come back by themselves.</summary>
    public void CloseAll()
    {
        foreach (var visitor in visitors.Keys)
            visitor.Dispose();
    }

    public void Dispose()
    {
        townsfolk.Dispose();
        CloseAll();
    }

    /// <summary>Stores a line and hands it to all who are in its channel. False when there is none.</summary>
    /// <param name="speech">Runs in the turn that stores the line. Null is silence.</param>
    /// <param name="secondsAgo">Lets a channel begin with lines that seem to have been said before. Nobody hears those except from the log.</param>
    internal bool Say(int realm, int channel, Func<Turn, SpokenLine?> speech, int secondsAgo = 0)
    {
        lock (saying)
        {
            if (server.Do(Keep, realm) is not { } line)
                return false;
            lastTime = line.Time;
            if (secondsAgo > 0)
                return true;
            byte[] frame = ChatFrame.Write(ChatFrame.Line, line.ToJson());
            foreach (var visitor in visitors.Keys.Where(v => IsIn(v, channel)))
                visitor.Send(frame);
            return true;
        }

        ChatLine? Keep(Turn turn)
        {
            if (speech(turn) is not var (uid, text, language))
                return null;
            var log = turn.Record<ChatLog>(channel);
            long time = Math.Max(Math.Max(lastTime, log.LastTime) + 1, turn.Now - secondsAgo);
            return log.Add(new ChatLine(channel, text, uid.ToString(CultureInfo.InvariantCulture), Sender(turn.Other(uid)), time, language));
        }
    }

    /// <summary>By the machine's time, for a connection is real even where the game's clock runs ahead.</summary>
    private static async Task<string?> ReadFirst(ChatVisitor visitor)
    {
        using var patience = new CancellationTokenSource(TimeToSignIn);
        await using var end = patience.Token.Register(visitor.Dispose);
        return await visitor.Read().ConfigureAwait(false);
    }

    private void MakeRoom(ChatVisitor newcomer)
    {
        while (visitors.Count > MostVisitors)
        {
            var crowd = visitors.Keys.Where(visitor => visitor != newcomer).GroupBy(visitor => visitor.Uid)
                .MaxBy(ofPlayer => ofPlayer.Key.Length == 0 ? int.MaxValue : ofPlayer.Count());
            var leaving = crowd == null || (crowd.Key.Length > 0 && crowd.Count() == 1) ? newcomer : crowd.MinBy(visitor => visitor.Arrival)!;
            if (leaving == newcomer)
                server.Options.Log("The chat is full. Somebody was sent away.");
            visitors.TryRemove(leaving, out _);
            leaving.Dispose();
        }
    }

    private void Enter(ChatVisitor visitor, JsonObject place)
    {
        visitor.Enter((string)place["uid"]!, [.. place["ch"]!.AsArray().Select(c => (int)c!)]);
        foreach (var old in visitors.Keys.Where(other => other.Uid == visitor.Uid).OrderByDescending(other => other.Arrival).Skip(MostOfPlayer))
            old.Dispose();
    }

    /// <summary>A line that fails is noted in the log and leaves the connection as it is.</summary>
    private void HearSafely(ChatVisitor visitor, string line)
    {
        try
        {
            Hear(visitor, line);
        }
        catch (StorageException e)
        {
            server.Options.Log($"A chat line was refused. {e.Message}");
        }
        catch (Exception e) when (e is not ObjectDisposedException)
        {
            server.Report("chat", e);
        }
    }

    private void Hear(ChatVisitor visitor, string text)
    {
        if (ChatFrame.Read(text) is not { } frame)
            return;
        if (frame.Type == ChatFrame.History)
            Replay(visitor);
        if (frame.Type != ChatFrame.Line || ChatFrame.ReadLine(frame.Payload) is not var (channel, words))
            return;
        if (words.Length is 0 or > LongestText)
            return;
        if (!IsIn(visitor, channel))
        {
            TellOfLostGuild(visitor, channel);
            return;
        }

        int uid = UidOf(visitor);
        if (Say(visitor.Realm, channel, turn => channel != turn.Realm || ChatQuota.Take(turn.Other(uid)) ? new SpokenLine(uid, words) : null))
            townsfolk.Hear(visitor.Realm, channel, uid, words);
    }

    /// <summary>A signed message stays valid, so it alone doesn't show that the player is still in that guild or realm, or may play at all.</summary>
    private bool IsIn(ChatVisitor visitor, int channel) =>
        visitor.Channels.Contains(channel) && server.Players.Look(UidOf(visitor)) is { } player
        && !player.Section<Standing>().IsShutOut(player.Now)
        && (channel == player.Section<Profile>().Realm || channel == player.Section<ChatPlace>().GuildChannel);

    /// <summary>Whoever speaks to a guild that they have lost meanwhile is answered there, and nobody else hears of it.</summary>
    private void TellOfLostGuild(ChatVisitor visitor, int channel)
    {
        if (!visitor.Channels.Skip(1).Contains(channel) || server.Players.Look(UidOf(visitor)) is not { } player
            || player.Section<ChatPlace>().GuildChannel == channel)
            return;
        lock (saying)
        {
            visitor.Send(ChatFrame.Write(ChatFrame.Line, server.Do(turn => new JsonObject
            {
                ["ch"] = channel,
                ["body"] = turn.World.TextOf($"error.{GuildError.NoGuild}", player.Section<SignInState>().Language),
                ["ext"] = new JsonObject { ["name"] = Guilds.Find(turn, channel)?.Name ?? "" },
                ["ts"] = Math.Max(lastTime, turn.Now),
            }, visitor.Realm)));
        }
    }

    private static int UidOf(ChatVisitor visitor) => int.Parse(visitor.Uid, CultureInfo.InvariantCulture);

    private void Replay(ChatVisitor visitor)
    {
        int[] channels = [.. visitor.Channels.Where(channel => IsIn(visitor, channel))];
        foreach (int channel in channels)
            townsfolk.Open(visitor.Realm, channel);
        lock (saying)
        {
            foreach (var line in channels.SelectMany(channel => History(visitor.Realm, channel)).OrderBy(line => line.Time))
                visitor.Send(ChatFrame.Write(ChatFrame.Line, line.ToJson()));
        }
    }

    /// <summary>The signed place in the message, or none when this server didn't sign it.</summary>
    private JsonObject? Admit(string message)
    {
        if (ChatFrame.Read(message)?.Payload is not { } place || place["sig"] is not JsonValue value || !value.TryGetValue(out string? given))
            return null;
        place.Remove("sig");
        bool isOurs = CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(given), Encoding.UTF8.GetBytes(Signature(place)));
        return isOurs ? place : null;
    }

    private string Signature(JsonObject place) => Convert.ToHexStringLower(HMACSHA256.HashData(signingKey, Wire.Bytes(place)));

    /// <summary>Only what others may see of a player.</summary>
    private static JsonObject Sender(Player player)
    {
        var info = player.Info();
        string[] shown = ["uid", "name", "level", "clan", "hero", "leaderCard", "flagId", "worldId"];
        return new JsonObject(shown.Where(info.ContainsKey).Select(key => KeyValuePair.Create(key, info[key]?.DeepClone())));
    }
}
