namespace Game.Guild.Joining;

/// <summary>A guild in the search, with its league and who may join.</summary>
public sealed class GuildJoinScrollViewItem : GuildScrollViewItem
{
    public Label ruleLabel = null!;
    public Label leagueLabel = null!;
    public Sprite hightLightBGSprite = null!;

    /// <summary>The rule's colour for guilds that take anybody.</summary>
    public Color openColor;

    public override void SetContent(GuildItem? item)
    {
        base.SetContent(item);
        if (vo.joinType is < GuildJoinType.ANYONE or > GuildJoinType.INVITE)
            Log.Error($"error join type! value: {vo.joinType}");
        ruleLabel.Text = GuildTexts.JoinRule(vo.joinType);
        if (vo.joinType == GuildJoinType.ANYONE)
            ruleLabel.Color = openColor;
        leagueLabel.Text = GuildTexts.League(vo);
    }
}
