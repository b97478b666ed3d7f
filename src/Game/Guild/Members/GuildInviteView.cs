namespace Game.Guild.Members;

/// <summary>Invites a player by name or by id.</summary>
public sealed class GuildInviteView : Component
{
    public TextField playerNameInput = null!;
    public CheckBox? toggle_useUid;

    public bool IsUseUid => toggle_useUid?.IsChecked == true;

    protected override void Disabled() => toggle_useUid?.IsChecked = false;

    private void OnSendClicked()
    {
        string text = playerNameInput.Text.Trim();
        GuildProxy.Instance?.inviteJoinGuild(IsUseUid ? null : text, IsUseUid ? text : null);
        Close();
    }

    private void Close() => SetActive(false);
}
