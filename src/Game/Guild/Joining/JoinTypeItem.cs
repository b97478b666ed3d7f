namespace Game.Guild.Joining;

/// <summary>Three boxes for the choice of a <see cref="GuildJoinType"/>.</summary>
public sealed class JoinTypeItem : Component
{
    public static readonly Color Useable = new(0.996f, 0.945f, 0.831f);
    public static readonly Color Greyed = new(0.5f, 0.5f, 0.5f);

    /// <summary>In the order of the join types.</summary>
    public List<CheckBox> checks = [];

    public int joinType { get; private set; } = GuildJoinType.ANYONE;

    public void SetContent(int type)
    {
        foreach ((int i, var box) in checks.Index())
            box.IsChecked = i + 1 == type;
    }

    public void SetEnable(bool enable) => checks.ForEach(box => box.On = enable);

    public void MarkUseable(bool useable) => checks.ForEach(box => box.GetInChildren<Label>(hiddenToo: true)?.Color = useable ? Useable : Greyed);

    protected override void Created()
    {
        foreach ((int i, var box) in checks.Index())
        {
            box.Changed += isOn =>
            {
                if (isOn)
                    joinType = i + 1;
            };
        }
    }
}
