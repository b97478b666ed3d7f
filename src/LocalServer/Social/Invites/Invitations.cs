using LocalServer.World;

namespace LocalServer.Social.Invites;

/// <summary>Who came by the player's friend code, and by whose the player came.</summary>
public sealed class Invitations
{
    /// <summary>An invited player counts from this level on.</summary>
    public const int LevelLimit = 10;

    public const int CodeLength = 8;

    private const string News = "invite_used";
    private const int MostInvited = 100;

    /// <summary>Without those that look like others.</summary>
    private const string CodeLetters = "abcdefghjkmnpqrstuvwxyz23456789";

    internal static Goods[] Welcome { get; } = [Goods.Gems(100), Goods.Gold(5_000), Goods.Item(2, 2)];

    internal static IReadOnlyList<Tier> Tiers { get; } = [.. DataRow.Read(DataFiles.PathOf("Social", "invitations.table"))
        .Select(row => new Tier(row.Number("id"), row.Number("friends"), Goods.List(row["rewards"])))];

    /// <summary>0 until the player has entered a code.</summary>
    public int Inviter { get; set; }

    public List<int> Invited { get; set; } = [];

    public SortedSet<int> ClaimedTiers { get; set; } = [];

    [AddsTexts]
    public static void AddTexts(TextBook texts) => texts.Fill("friendcode.entercode.hint", CodeLength);

    public static string CodeOf(Player player) => CodeOf(player.Server, player.Uid);

    /// <summary>Lets the player come by a code of their realm, once.</summary>
    public static void Enter(Player player, string code)
    {
        var own = player.Section<Invitations>();
        Refusal.Unless(own.Inviter == 0, SocialError.CodeEntered);
        var face = Faces.All(player.Turn).FirstOrDefault(face => CodeOf(player.Server, face.Uid) == code)
            ?? throw new Refusal(SocialError.UnknownCode);
        Refusal.Unless(face.Uid != player.Uid, SocialError.OwnCode);
        Refusal.Unless(!own.Invited.Contains(face.Uid), SocialError.InvitedByYou);

        var inviter = player.Turn.Other(face.Uid);
        var invited = inviter.Section<Invitations>().Invited;
        Refusal.Unless(invited.Count < MostInvited, SocialError.CodeUsedUp);
        own.Inviter = inviter.Uid;
        player.Give(Welcome);
        // Whoever has begun anew may enter a code again, but is the same friend.
        if (invited.Contains(player.Uid))
            return;

        invited.Add(player.Uid);
        inviter.Did(Deed.FriendInvited);
        // Friends come while the player is away, too. The newest is news; how many there are is shown where the button leads.
        inviter.Section<Mailbox>().Notices.RemoveAll(static notice => notice.Key == News);
        Mail.Notify(inviter, News, player.Section<Profile>().Name, LevelLimit)
            .WithButton("friendcode.invite.title2", "module_friend_rewards")
            .Leader = player.Section<CardCollection>().Avatar?.Id ?? 0;
    }

    [Habit("invite.code", timesADay: 2)]
    public static void ComeByCode(Player player)
    {
        var own = player.Section<Invitations>();
        if (own.Invited.Count >= Tiers[^1].Friends)
            return;
        var guest = Inhabitants.Pick(player.Turn, face => face.Level >= LevelLimit && face.Uid != own.Inviter && !own.Invited.Contains(face.Uid));
        if (guest?.Section<Invitations>().Inviter == 0)
            Enter(guest, CodeOf(player));
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["inviteCodeState"] = player.Section<Invitations>().Inviter == 0 ? 0 : 1;

    /// <summary>The invited players who have the level.</summary>
    public int Counting(Turn turn) => Invited.Count(uid => LevelOf(turn, uid) >= LevelLimit);

    /// <summary>A friend stays one when either of them has moved to another realm.</summary>
    private static int? LevelOf(Turn turn, int uid) => Faces.Find(turn, uid)?.Level ?? turn.FindOther(uid)?.Section<Progress>().Level;

    private static string CodeOf(GameServer server, int uid) => new(server.Luck("invite.code", uid).GetItems<char>(CodeLetters, CodeLength));

    internal sealed record Tier(int Id, int Friends, Goods[] Rewards);
}
