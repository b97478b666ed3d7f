using LocalServer.Guild;
using LocalServer.Guild.Members;

namespace LocalServer.Upgrades;

public static class PrayerActions
{
    private const string Answer = "prayer.answer";

    [Action("PrayService.enter")]
    public static void Enter(Request request, JsonObject reply)
    {
        var player = request.Player;
        var prayer = player.Section<CardPrayer>();
        prayer.Notes = [.. prayer.FreshNotes(player).Where(note => note.State != PrayerNote.Kind.Open || CardPrayer.IsWanted(player, note))];
        reply["prayData"] = new JsonObject
        {
            ["prayCardId"] = prayer.CardId,
            ["candleMax"] = prayer.Needed(player),
            ["candleCur"] = prayer.Lit,
            ["prayDays"] = prayer.CardId == 0 ? 0 : player.Today - prayer.FirstDay + 1,
            ["inviteTimes"] = prayer.InvitationsLeft(player),
            ["prayTimes"] = CardPrayer.CandlesLeft(player),
            ["inviteInfo"] = Wire.List(
                prayer.Notes.OrderByDescending(note => note.State).Select(note => Describe(request, prayer, note)).OfType<JsonObject>()),
        };
    }

    [Action("PrayService.getCards")]
    public static void GetCards(Request request, JsonObject reply) => reply["prayCards"] = Wire.List(
        CardPrayer.Cards(request.World).Select(card => new JsonObject { ["cardId"] = card.Id, ["candleMax"] = CardPrayer.CandlesFor(card) }));

    [Action("GuildService.getMembersFromUid")]
    public static void GetMembers(Request request, JsonObject reply)
    {
        var player = request.Player;
        var prayer = player.Section<CardPrayer>();

        // The refusal of those who have lost their guild takes the client home without a word.
        var guild = Guilds.Of(player) ?? throw new Refusal(UpgradeError.NoGuildToAsk);
        reply["allMembers"] = Wire.List(guild.Members.Where(member => member.Uid != player.Uid).Select(member =>
        {
            var record = MemberActions.Describe(request, member);
            record["canInvite"] = prayer.CanInvite(player, member.Uid) ? 1 : 0;
            record["relationship"] = prayer.Bonds.GetValueOrDefault(member.Uid);
            return record;
        }));
        reply["inviteTimes"] = prayer.InvitationsLeft(player);
    }

    [Action("PrayService.sendPrayerCard")]
    public static void Choose(Request request, JsonObject reply) => request.Player.Section<CardPrayer>()
        .Begin(request.Player, request.World.FindCard(request.Int("cardId")) ?? throw new Refusal(ErrorCode.NotThere));

    [Action("PrayService.sendStop")]
    public static void Stop(Request request, JsonObject reply) => request.Player.Section<CardPrayer>().Stop();

    [Action("PrayService.sendInvite")]
    public static void Invite(Request request, JsonObject reply)
    {
        var player = request.Player;
        var prayer = player.Section<CardPrayer>();
        int uid = request.Int("playerId");
        prayer.Invite(player, uid);
        if (request.Other(uid).IsInhabitant)
            request.Agenda.Plan(Inhabitants.Soon(request), Answer, uid);
        reply["inviteTimes"] = prayer.InvitationsLeft(player);
    }

    [Action("PrayService.sendPray")]
    public static void LightCandle(Request request, JsonObject reply)
    {
        request.Player.Section<CardPrayer>().LightCandle(request.Player, request.Int("inviteId"));
        request.Hint("pray.tips.thanks");
    }

    [Action("PrayService.getReward")]
    public static void Collect(Request request, JsonObject reply)
    {
        var player = request.Player;
        var prayer = player.Section<CardPrayer>();
        Refusal.Unless(prayer.Lit >= prayer.Needed(player), UpgradeError.CandlesMissing);
        int card = prayer.CardId;
        prayer.Stop();
        player.Give(Goods.Card(card));
        player.Did(Deed.CardPrayed);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home)
    {
        var prayer = player.Section<CardPrayer>();
        int requests = Math.Min(CardPrayer.CandlesLeft(player), prayer.FreshNotes(player).Count(note => CardPrayer.IsWanted(player, note)));
        home["prayBeInvited"] = requests + (prayer.CardId != 0 && prayer.Lit >= prayer.Needed(player) ? 1 : 0);
    }

    [OnAgenda(Answer)]
    public static void AnswerRequests(Turn turn, AgendaEntry entry)
    {
        var inhabitant = turn.Other(entry.Id);
        var prayer = inhabitant.Section<CardPrayer>();
        foreach (var note in prayer.FreshNotes(inhabitant).Where(note => CardPrayer.IsWanted(inhabitant, note))
            .Take(CardPrayer.CandlesLeft(inhabitant)).ToList())
            prayer.LightCandle(inhabitant, note.From);
    }

    /// <summary>An inhabitant of the player's guild asks for a candle.</summary>
    [Habit("prayer.ask", timesADay: 2)]
    public static void Ask(Player player)
    {
        if (Guilds.Of(player) is not { } guild || Inhabitants.Pick(player.Turn, face => guild.Member(face.Uid) != null) is not { } asker)
            return;

        var prayer = asker.Section<CardPrayer>();
        if (prayer.Lit >= prayer.Needed(asker))
        {
            var cards = CardPrayer.Cards(player.World).ToList();
            prayer.CardId = 0;
            prayer.Begin(asker, cards[player.Turn.Random.Next(cards.Count)]);
        }

        if (prayer.CanInvite(asker, player.Uid) && prayer.InvitationsLeft(asker) > 0)
            prayer.Invite(asker, player.Uid);
    }

    /// <summary>The player is in a guild, prays for a card, has three candles, and is asked by some guild mates.</summary>
    [Moment("prayer.running")]
    public static void Running(Journey journey)
    {
        journey.Reach("guild.member");
        journey.Post(
            "PrayService.sendPrayerCard", ("cardId", journey.Ask(player => CardPrayer.Cards(player.World).First(card => card.Star == 4).Id)));
        foreach (int uid in journey.Ask(player => Guilds.Require(player).Members.Select(member => member.Uid).Take(3).ToList()))
        {
            journey.Post("PrayService.sendInvite", ("playerId", uid));
            journey.Do(Ask);
        }

        journey.Wait(Calendar.Hour);
    }

    private static JsonObject? Describe(Turn turn, CardPrayer prayer, PrayerNote note) => Faces.Find(turn, note.From) is not { } face ? null : new()
    {
        ["inviteId"] = note.From,
        ["playerName"] = face.Name,
        ["playerCountry"] = face.Flag,
        ["avatar"] = face.Leader,
        ["baseCardId"] = note.CardId,
        ["inviteState"] = (int)note.State,
        ["inviteTime"] = note.At,
        ["relationship"] = prayer.Bonds.GetValueOrDefault(note.From),
    };
}
