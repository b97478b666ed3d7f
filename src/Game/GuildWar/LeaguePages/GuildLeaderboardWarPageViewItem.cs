namespace Game.GuildWar.LeaguePages;

/// <summary>A guild in a season's ranking.</summary>
public sealed class GuildLeaderboardWarPageViewItem : GuildScrollViewItem
{
    public Label victoryLabel = null!;
    public Label defeatLabel = null!;

    public override void SetContent(GuildItem? item)
    {
        base.SetContent(item);
        if (vo is not GuildWarLeaderboardItem ranked)
            return;
        victoryLabel.Text = Utils.IntToString(ranked.victory);
        defeatLabel.Text = Utils.IntToString(ranked.defeat);
    }

    public void HideRank()
    {
        rankLabel.SetActive(false);
        rankSprite.SetActive(false);
    }
}
