using LocalServer.Players;
using LocalServer.Social.Invites;

namespace Tour.Social;

public sealed class InviteStops
{
    [Stop("invite")]
    private static void Tiers(Visit visit) => visit.Given(BringFriends).Tap("Invite").See<FriendRewardsCollectItemView>();

    [Stop("invite.collected")]
    private static void Collected(Visit visit) =>
        visit.Given(BringFriends).Tap("Invite").Tap("@inbox.attachment.receive").See<TierGachaRewardDialog>();

    [Stop("invite.code")]
    private static void Code(Visit visit) => visit.Tap("Invite").Menu("input").WaitFor("@friendcode.invite.title1");

    [Stop("invite.code.entered")]
    private static void Entered(Visit visit)
    {
        Code(visit);
        string code = visit.Ask(turn => Invitations.CodeOf(LocalServer.People.Inhabitants.Pick(turn)!));
        visit.Type("FriendCode", code).Tap("Confirm").Tap("@common.ok");
    }

    [Stop("invite.help")]
    private static void Help(Visit visit) => visit.Tap("Invite").Tap("InviteHelp").See<FriendRewardsIntroduceView>();

    [Stop("avatars", Player = StartingState.Settled)]
    private static void Avatars(Visit visit)
    {
        visit.See<HomePanelView>();
        PlayerInfoProxy.Instance!.GetPhotosInfo();
        visit.See<PhotosView>();
    }

    [Stop("avatars.locked", Player = StartingState.Settled)]
    private static void Locked(Visit visit)
    {
        Avatars(visit);
        visit.Tap<PhotoItem>(cell => cell.data is { status: false });
    }

    private static void BringFriends(LocalServer.Players.Player player)
    {
        for (int i = 0; i < 4; i++)
            Invitations.ComeByCode(player);
    }
}
