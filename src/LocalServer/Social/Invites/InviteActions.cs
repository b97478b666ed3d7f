namespace LocalServer.Social.Invites;

public static class InviteActions
{
    private const int NotReached = 1, Collected = 2, Ready = 3;

    [Action("FriendService.getInviteReward")]
    public static void Get(Request request, JsonObject reply)
    {
        var own = request.Player.Section<Invitations>();
        int friends = own.Counting(request);
        reply["myFriendCode"] = Invitations.CodeOf(request.Player);
        reply["inviterFriendCode"] = own.Inviter == 0 ? "" : Invitations.CodeOf(request.Other(own.Inviter));
        reply["inputState"] = own.Inviter == 0 ? 0 : 1;
        reply["levelLimit"] = Invitations.LevelLimit;
        reply["totalUserCount"] = own.Invited.Count;
        reply["availableUserCount"] = friends;
        reply["invitedRewards"] = RewardRecord.Entries(request.World, Invitations.Welcome);
        reply["collectItems"] = Wire.List(Invitations.Tiers.Select(tier => new JsonObject
        {
            ["collectId"] = tier.Id,
            ["count"] = tier.Friends,
            ["state"] = own.ClaimedTiers.Contains(tier.Id) ? Collected : friends >= tier.Friends ? Ready : NotReached,
            ["reward"] = RewardRecord.Entries(request.World, tier.Rewards),
        }));
    }

    [Action("FriendService.confirmCode")]
    public static void Confirm(Request request, JsonObject reply) => Invitations.Enter(request.Player, request.Text("code"));

    [Action("FriendService.collectReward")]
    public static void Collect(Request request, JsonObject reply)
    {
        int id = request.Int("id");
        var own = request.Player.Section<Invitations>();
        var tier = Invitations.Tiers.FirstOrDefault(tier => tier.Id == id) ?? throw new Refusal(ErrorCode.NotThere);
        Refusal.Unless(own.Counting(request) >= tier.Friends, SocialError.TooFewFriends);
        Refusal.Unless(own.ClaimedTiers.Add(id), ErrorCode.AlreadyClaimed);
        request.Player.Give(tier.Rewards);
        reply["collectId"] = id;
    }
}
