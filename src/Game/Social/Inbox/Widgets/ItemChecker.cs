namespace Game.Social.Inbox.Widgets;

/// <summary>The check box of a row of the inbox.</summary>
public sealed class ItemChecker : Component
{
    public Sprite sp_checked = null!;

    public bool IsChecked => sp_checked.Object.Active;

    public void Toggle(bool isChecked) => sp_checked.SetActive(isChecked);

    private void OnClick()
    {
        Toggle(!IsChecked);
        GetInParents<InboxPanelView>()?.OnCheckboxToggle();
    }
}
