namespace Game.Guild.Hall;

/// <summary>A row of tabs, of which one stays pressed.</summary>
public sealed class GuildTabManager : Component
{
    public List<UIGuildTabImageButton> TabButtonGroup = [];

    public event Action<int>? Switched;

    public int CurPressedButtonIndexInGroup { get; private set; }

    public void OnTabPressed(int index)
    {
        if (index == CurPressedButtonIndexInGroup)
            return;
        CurPressedButtonIndexInGroup = index;
        Notify();
    }

    public void Reset()
    {
        CurPressedButtonIndexInGroup = 0;
        Notify();
    }

    protected override void FirstShown() => Notify();

    private void Notify()
    {
        TabButtonGroup.ForEach(button => button.OnTabPressed(CurPressedButtonIndexInGroup));
        Switched?.Invoke(CurPressedButtonIndexInGroup);
    }
}
