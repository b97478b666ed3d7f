namespace Game.Guild.Raids.Results;

/// <summary>A reward group's title with its members below. Its position is that of its top edge.</summary>
public sealed class GuildBossResultGroupView : Component
{
    private const float TitleHeight = 40;
    private const float RowHeight = 62;

    public Label groupName = null!;
    public GuildBossResultMemberView memberTemplate = null!;

    private readonly List<GuildBossResultMemberView> rows = [];

    public float Height { get; private set; }

    public void SetContent(GuildBossResultGroup group, IActionHandler? handler)
    {
        groupName.Text = GuildBossResultGroup.TitleOf(group.groupId);
        Height = TitleHeight;
        Utils.SetListContent(memberTemplate, Object, rows, group.members, (_, row, member) =>
        {
            row.LocalPosition = new Vector3(0, -Height - RowHeight / 2, 0);
            row.SetContent(member, handler);
            Height += RowHeight;
        });
    }
}
