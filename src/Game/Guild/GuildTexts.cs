namespace Game.Guild;

/// <summary>Texts that several guild screens show.</summary>
public static class GuildTexts
{
    /// <summary>The default title of a <see cref="GuildMemberType"/>.</summary>
    public static string Title(int memberType) => DataStr.getString(memberType switch
    {
        GuildMemberType.LEADER => "guild.title.leader",
        GuildMemberType.OFFICER => "guild.title.officer",
        _ => "guild.title.member",
    });

    public static string JoinRule(int joinType) => DataStr.getString(joinType switch
    {
        GuildJoinType.ANYONE => "guild.rule.anyone",
        GuildJoinType.CONFIRM => "guild.rule.approval",
        _ => "guild.rule.invite",
    });

    public static string Fraction(int part, int whole) => $"{Utils.IntToString(part)}/{Utils.IntToString(whole)}";

    /// <summary>The league stage with the number of wars won.</summary>
    public static string League(GuildItem guild) => FormattableString.Invariant($"{GvGInfo.GetStageName(guild.stage)}({guild.winTimes})");

    /// <summary>Shows a message that only has to be closed.</summary>
    public static void Tell(string key, Action? closed = null) =>
        new ConfirmationVO(DataStr.getString(key), "", ConfirmationVO.BUTTON_OK, ignoreMask: true).SetGoneHandler(closed).ShowConfirmView();

    /// <summary>Only in passing, for it can happen anywhere.</summary>
    public static void TellOfLostGuild() =>
        MainContainer.instance?.ShowHintMsg(new ServerTipMsg { key = "error." + Utils.IntToString(ServerErrorCode.YOU_NOT_BLONG_GUILD) });

    /// <summary>Asks a question with OK and Cancel.</summary>
    public static void Ask(string question, string title, ConfirmCallback answered) =>
        new ConfirmationVO(question, title, ConfirmationVO.BUTTON_OK_CANCEL, answered, ignoreMask: true).ShowConfirmView();
}
