namespace Game.Guild;

// The members and the guild's options.
public partial class GuildProxy
{
    /// <summary>The player has asked to leave, and needn't be told that they are no member any more.</summary>
    public bool IsLeaving { get; private set; }

    /// <param name="selectType">One of <see cref="GuildMembersRankType"/>.</param>
    public void getGuildMembers(string guildId, string page, int selectType) => AskForMembers(
        "GuildService.getMembers", new() { ["guildId"] = guildId, ["page"] = page, ["count"] = "8", ["selectType"] = Utils.IntToString(selectType) });

    public void kickGuildMemeber(string playerUid) => AskForMembers("GuildService.kick", new() { ["to"] = playerUid });

    public void demoteGuildMemeber(string playerUid) => AskForMembers("GuildService.demote", new() { ["to"] = playerUid });

    public void promoteGuildMemeber(string playerUid) => AskForMembers("GuildService.promote", new() { ["to"] = playerUid });

    public void inviteJoinGuild(string? playerName, string? uid) =>
        Ask<GuildInviteVO>("GuildService.invite", new() { ["name"] = playerName, ["inviteUid"] = uid }, reply => LeaveIfGone(reply.status));

    /// <summary>A practice fight against another player.</summary>
    public void memberPK(string to, int deckId, Action? failed = null) => Ask<PVPInfoVO>(
        "GuildService.memberPK",
        new() { ["to"] = to, ["deckId"] = Utils.IntToString(deckId) },
        reply =>
        {
            reply.mergeSelfData();
            SendNotification(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, reply);
        },
        failed);

    public void getGuildOption() => Ask<GuildOptionVO>(
        "GuildService.getGuild", [],
        reply => ShowOrLeave(reply is { status: not NoGuild, guildInfo: not null }, ApplicationFacade.NOTIFICATION_OPEN_GUILD_OPTIONS_PAGE, reply));

    public void saveGuildOption(OptionsSetting setting) => Ask<GuildOptionVO>(
        "GuildService.saveOption",
        new()
        {
            ["joinType"] = Utils.IntToString(setting.joinType),
            ["leaderAlias"] = setting.leaderAlias,
            ["officerAlias"] = setting.officerAlias,
            ["memberAlias"] = setting.memberAlias,
        },
        reply => LeaveIfGone(reply.status));

    public void editGuildDesc(string guildId, string desc) =>
        Ask<GuildEditDescVO>("GuildService.editDesc", new() { ["guildId"] = guildId, ["desc"] = desc });

    public void leaveGuild()
    {
        IsLeaving = true;
        Ask<GuildLeaveVO>(
            "GuildService.leave",
            [],
            _ =>
            {
                IsLeaving = false;
                Leave();
            },
            failed: () => IsLeaving = false);
    }

    public void disbandGuild() => Ask<GuildDisbandVO>(
        "GuildService.disband", [], reply => SendNotification(ApplicationFacade.NOTIFICATION_DISBAND_GUILD_SUCCESS, reply));

    public void undisbandGuild() => Ask<GuildUndisbandVO>(
        "GuildService.undisband", [], reply => SendNotification(ApplicationFacade.NOTIFICATION_UNDISBAND_GUILD_SUCCESS, reply));

    private void AskForMembers(string action, Dictionary<string, string?> form) => Ask<GuildMembersVO>(
        action, form, reply => ShowOrLeave(reply.status != NoGuild, ApplicationFacade.NOTIFICATION_OPEN_GUILD_MEMBERS_PAGE, reply));
}
