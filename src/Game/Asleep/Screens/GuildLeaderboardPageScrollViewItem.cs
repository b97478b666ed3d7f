namespace Game.Asleep.Screens;

/// <summary>A guild in a ranking where only the first three have a badge. It has no flag and leads nowhere.</summary>
public sealed class GuildLeaderboardPageScrollViewItem : GuildScrollViewItem
{
    public override void SetContent(GuildItem? item)
    {
        base.SetContent(item);
        rankSprite.SetActive(HasMedal);
    }
}
