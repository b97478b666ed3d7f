using static Game.Guild.Feed.GuildEventType;

namespace Game.Guild.Feed;

/// <summary>A line of the feed: when it happened and what. A tap opens the card that it speaks of.</summary>
public sealed class GuildEventItem : Component
{
    public Label eventLabel = null!;

    /// <summary>The id of the card that a tap opens, or empty.</summary>
    public string keyData { get; private set; } = "";

    public static string GetDateSpan(long time) => Utils.TimeOrDaysAgo(time);

    /// <summary>What happened, in words; null for an event that lacks what its type needs.</summary>
    public static string? Sentence(GuildEvent happened)
    {
        string[] actor = [.. (happened.actor ?? []).Select(Label.Quote)];
        return (happened.type, actor) switch
        {
            (GUILD_CREATE, _) => Fill("guild.feeds.create", actor),
            (GUILD_JOIN, _) => Fill("guild.feeds.join", actor),
            (GUILD_LEFT, _) => Fill("guild.feeds.left", actor),
            (GUILD_KICK, _) => Fill("guild.feeds.kick", actor),
            (GUILD_PROMOTE, [var who, var whom, var rank, ..]) => Fill("guild.feeds.promote", who, whom, GetTitleByType(rank)),
            (GUILD_DEMOTE, [var who, var whom, var rank, ..]) => Fill("guild.feeds.demote", who, whom, GetTitleByType(rank)),
            (GUILD_JOIN_RULE_CHANGE, [var who, var rule, ..]) => Fill("guild.feeds.joinRuleChange", who, GetJoinRuleByType(rule)),
            (CARD_SUMMON, [var who, var card, ..]) => Fill("guild.feeds.summon", who, Names.OfCard(card)),
            (CARD_FIND, [var who, var card, ..]) => Fill("guild.feeds.find", who, Names.OfCard(card)),
            (GUILD_DISBAND, _) => Fill("guild.feeds.disband", actor),
            (GUILD_UNDISBAND, _) => Fill("guild.feeds.unDisband", actor),
            (ITEM_FOUND, [var who, var item, ..]) => Fill("guild.feeds.scrollFound", who, Names.OfItem(item)),
            (BOSS_UNLEASH, [var who, var boss, ..]) => Fill("guild.feeds.bossStart", who, Names.OfBoss(boss)),
            (BOSS_END, [var boss, var result, ..]) => Fill("mail.bossEnd.body", Names.OfBoss(boss), DataStr.getString("guild.boss.result_" + result)),
            (GUILD_EDIT_DESCR or GUILD_CONSTRUCT_DONATE, _) => Fill("guild.feeds.editDescriptions", actor),
            (GVG_LEAGUE_CHANGE, [var from, var to, ..]) when Utils.NumberOf(from) is { } before && Utils.NumberOf(to) is { } after =>
                Fill(before < after ? "guild.feeds.leagueUp" : "guild.feeds.leagueDown", LeagueName(from), LeagueName(to)),
            _ => null,
        };
    }

    public void SetContent(GuildEvent happened)
    {
        keyData = (happened.type, happened.actor) switch
        {
            (CARD_SUMMON or CARD_FIND, [_, var card, ..]) => card,
            (BOSS_UNLEASH, [_, _, var card, ..]) => card,
            _ => "",
        };

        string? sentence = Sentence(happened);
        if (sentence == null)
            Log.Warning($"The guild's feed can't show an event of type {happened.type}");
        eventLabel.Text = sentence == null ? "" : $"[B9ABD3]{GetDateSpan(happened.create)}[-]  {sentence}";
    }

    private static string Fill(string key, params string[] values) => DataStr.getString(key, [.. values]);

    private static string GetTitleByType(string type) => GuildTexts.Title(Utils.NumberOf(type) ?? GuildMemberType.MEMBER);

    private static string GetJoinRuleByType(string type) => GuildTexts.JoinRule(Utils.NumberOf(type) ?? GuildJoinType.INVITE);

    private static string LeagueName(string league) => DataStr.getString("guild.leaguepreseason.leaguename" + league);

    private void OnItemClicked()
    {
        if (Utils.NumberOf(keyData) is { } card)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, GDSProxy.Instance.gds_GetDeckItemVO(card));
    }
}
