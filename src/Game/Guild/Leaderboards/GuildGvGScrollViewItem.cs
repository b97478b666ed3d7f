namespace Game.Guild.Leaderboards;

/// <summary>A guild in the league standings.</summary>
public sealed class GuildGvGScrollViewItem : GuildScrollViewItem
{
    public Label worldLabel = null!;
    public Label leagueLabel = null!;
    public Label exploitLabel = null!;

    public override void SetContent(GuildItem? item)
    {
        base.SetContent(item);
        worldLabel.Text = Utils.IntToString(vo.worldId);
        leagueLabel.Text = GuildTexts.League(vo);
        exploitLabel.Text = Utils.IntToString(vo.lastFeat);
    }
}
