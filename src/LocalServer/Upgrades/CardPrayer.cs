using System.Text.Json;
using LocalServer.Cards;
using LocalServer.Guild;
using LocalServer.World;

namespace LocalServer.Upgrades;

/// <summary>A player prays for one card, which is theirs once guild mates have lit enough candles for it.</summary>
public sealed class CardPrayer
{
    public const string Invitation = "prayer.invitation";

    private const int InvitationsADay = 5;
    private const int CandlesADay = 5;
    private const int MostNotes = 40;
    private const int ThankYouPoints = 10;

    private static readonly Dictionary<int, int> CandlesByStars = new() { [4] = 5, [5] = 10, [6] = 20, [7] = 35, [8] = 70, [9] = 140 };

    /// <summary>0 while the player isn't praying.</summary>
    public int CardId { get; set; }

    public int Lit { get; set; }

    public long FirstDay { get; set; }

    /// <summary>The newest first. They last for a day.</summary>
    public List<PrayerNote> Notes { get; set; } = [];

    /// <summary>By uid, the candles that the player and a guild mate have lit for each other.</summary>
    public Dictionary<int, int> Bonds { get; set; } = [];

    public static int CandlesFor(CardData card) => card.IsLesson || card.EvolveLevel > 1 ? 0 : CandlesByStars.GetValueOrDefault(card.Star);

    public static IEnumerable<CardData> Cards(World.World world) =>
        world.Cards.Where(card => CandlesFor(card) > 0).OrderByDescending(card => card.Star).ThenBy(card => card.Id);

    public static int CandlesLeft(Player player) => CandlesADay - player.Tally(Deed.PrayerHelped, DeedSpan.Day);

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        texts.Fill("pray.tips.thanks", ThankYouPoints);
        texts.Fill("pray.help.help.1", ThankYouPoints);
    }

    public int Needed(Player player) => CardId == 0 ? 0 : CandlesFor(player.World.Card(CardId));

    public int InvitationsLeft(Player player) => InvitationsADay - player.Section<Today>()[Invitation];

    public bool CanInvite(Player player, int uid) => uid != player.Uid && Lit < Needed(player) && player.Section<Today>()[InvitationOf(uid)] == 0;

    public IEnumerable<PrayerNote> FreshNotes(Player player) => Notes.Where(note => note.At + Calendar.Day > player.Now);

    public void Begin(Player player, CardData card)
    {
        Refusal.Unless(CardId == 0, UpgradeError.AlreadyPraying);
        Refusal.Unless(CandlesFor(card) > 0, ErrorCode.NotThere);
        (CardId, Lit, FirstDay) = (card.Id, 0, player.Today);
    }

    public void Stop()
    {
        Refusal.Unless(CardId != 0, UpgradeError.NotPraying);
        (CardId, Lit) = (0, 0);
    }

    public void Invite(Player player, int uid)
    {
        Refusal.Unless(CardId != 0, UpgradeError.NotPraying);
        Refusal.Unless(InvitationsLeft(player) > 0, UpgradeError.NoInvitationsLeft);
        Refusal.Unless(Guilds.Require(player).Member(uid) != null && CanInvite(player, uid), UpgradeError.CannotInvite);
        CountInvitation(player, uid);
        player.Turn.Other(uid).Section<CardPrayer>().Add(new PrayerNote(player.Uid, CardId, player.Now, PrayerNote.Kind.Open));
    }

    private static void CountInvitation(Player player, int uid)
    {
        player.Section<Today>().Count(Invitation);
        player.Section<Today>().Count(InvitationOf(uid));
    }

    /// <summary>Whether a candle would still help the one who asked.</summary>
    public static bool IsWanted(Player helper, PrayerNote request)
    {
        if (request.State != PrayerNote.Kind.Open || Guilds.Of(helper)?.Member(request.From) == null)
            return false;
        var asker = helper.Turn.Other(request.From);
        var prayer = asker.Section<CardPrayer>();
        return prayer.CardId == request.CardId && prayer.Lit < prayer.Needed(asker);
    }

    public void LightCandle(Player helper, int uid)
    {
        Refusal.Unless(CandlesLeft(helper) > 0, UpgradeError.NoPrayersLeft);
        var request = FreshNotes(helper).FirstOrDefault(note => note.From == uid && IsWanted(helper, note))
            ?? throw new Refusal(UpgradeError.PrayerOver);
        Notes[Notes.IndexOf(request)] = request with { State = PrayerNote.Kind.Answered };

        var prayer = helper.Turn.Other(uid).Section<CardPrayer>();
        prayer.Lit++;
        prayer.Add(new PrayerNote(helper.Uid, request.CardId, helper.Now, PrayerNote.Kind.LitForMe));
        prayer.Bonds[helper.Uid] = Bonds[uid] = Bonds.GetValueOrDefault(uid) + 1;
        helper.Give(Goods.Of(PlayerValue.FriendPoints, ThankYouPoints));
        helper.Did(Deed.PrayerHelped);
    }

    [OnLeaving]
    public static void Leave(Player player)
    {
        var prayer = player.Section<CardPrayer>();
        prayer.Notes.Clear();
        prayer.Bonds.Clear();
    }

    [TakesOver("CardPrayer.Invited")]
    public static void TakeOver(EarlierDay day)
    {
        foreach (int uid in day.OfToday(day.Section<CardPrayer>(), "InvitationDay")?["Invited"].Deserialize<int[]>() ?? [])
            CountInvitation(day.Player, uid);
    }

    private static string InvitationOf(int uid) => FormattableString.Invariant($"{Invitation}.{uid}");

    private void Add(PrayerNote note) =>
        Notes = [note, .. Notes.Where(older => older.From != note.From || older.State != note.State).Take(MostNotes - 1)];
}
