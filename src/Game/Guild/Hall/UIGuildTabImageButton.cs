namespace Game.Guild.Hall;

/// <summary>A button that stays pressed until its <see cref="GuildTabManager"/> names another one.</summary>
public sealed class UIGuildTabImageButton : PictureButton
{
    public int MyIndexInGroup;

    private bool isCurrent;

    public void OnTabPressed(int index)
    {
        isCurrent = index == MyIndexInGroup;
        UpdateImage();
    }

    public override void UpdateImage()
    {
        isPressed = isCurrent;
        base.UpdateImage();
    }

    protected override void OnPress(bool pressed)
    {
        if (pressed)
            GetInParents<GuildTabManager>()?.OnTabPressed(MyIndexInGroup);
    }
}
