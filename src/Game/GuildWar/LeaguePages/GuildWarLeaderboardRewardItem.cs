namespace Game.GuildWar.LeaguePages;

/// <summary>What one league pays at the end of a season.</summary>
public sealed class GuildWarLeaderboardRewardItem : RewardTierRow
{
    public EXT_Texture laurels = null!;

    public void updateContents(int currentLeague, GuildWarRewardSeasonVO league)
    {
        league.fixData();
        SetContent(GuildLeaderboardWarPageView.LeagueName(league.id), RewardEntries.Of(league.card, league.extra), isOwn: league.id == currentLeague);
        laurels.setTexturePath(new GvGInfo { stage = league.id }.stageRes);
    }
}
