namespace Game.Guild.Leaderboards;

/// <summary>The guilds by their standing in the guild war.</summary>
public sealed class GuildLeaderboardGvGPageView : GuildLeaderboardTab
{
    public override void Ask(int page) =>
        GuildProxy.Instance?.lookupGuildWarLeaderboard("", Utils.IntToString(page), LOOKUP_COUNT, GuildRankType.LEAGUE);
}
