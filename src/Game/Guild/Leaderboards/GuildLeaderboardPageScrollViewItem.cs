namespace Game.Guild.Leaderboards;

/// <summary>A guild in a ranking by might, where only the first three have a badge.</summary>
public class GuildLeaderboardPageScrollViewItem : GuildScrollViewItem
{
    public override void SetContent(GuildItem? item)
    {
        base.SetContent(item);
        rankSprite.SetActive(HasMedal);
    }
}
