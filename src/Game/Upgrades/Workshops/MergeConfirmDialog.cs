namespace Game.Upgrades.Workshops;

/// <summary>The secretary's warning before an upgrade that wastes something. Its caller decides, and hides it on Continue.</summary>
public sealed class MergeConfirmDialog : Component
{
    public PictureButton ContinueButton = null!;
    public EXT_Texture ClanAvatar = null!;
    public Label ConfirmContent = null!;
    public ToggleButton toggle_dontShow = null!;

    public bool DontShow => toggle_dontShow.IsChecked;

    public bool IsDisableShow() => DontShow;

    public void ShowConfirmDialog(Action<ViewObject> confirmHandler, string des, bool needShowToggle)
    {
        TouchEvents.Of(ContinueButton).Click = confirmHandler;
        ClanAvatar.setTexturePath("FTE/head_" + Utils.IntToString(PlayerInfoProxy.GetPlayerInfo()?.clan ?? ClanType.VALMOOR));
        ConfirmContent.Text = des;
        SetActive(true);
        toggle_dontShow.SetActive(needShowToggle);
    }

    public void OnCancel() => SetActive(false);

    protected override void Enabled() => toggle_dontShow.SetSilently(false);
}
