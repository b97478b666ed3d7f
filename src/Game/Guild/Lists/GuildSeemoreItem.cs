namespace Game.Guild.Lists;

/// <summary>The last row of a list of guilds.</summary>
public sealed class GuildSeemoreItem : Component
{
    public Label seemoreLabel = null!;

    public void SetContent(bool more) => seemoreLabel.Text = DataStr.getString(more ? "common.list.seeMore" : "common.list.noMore");
}
