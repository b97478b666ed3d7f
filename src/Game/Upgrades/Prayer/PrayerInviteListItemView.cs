namespace Game.Upgrades.Prayer;

/// <summary>What a guild mate asks of the player, or has done for them.</summary>
public sealed class PrayerInviteListItemView : Component
{
    public ItemIcon ota_haedPic = null!;
    public OTA_Texture ota_country = null!;
    public Label lab_playerName = null!;
    public Label lab_content = null!;
    public Label lab_relationship = null!;
    public PictureButton imgBtn_Invite = null!;

    /// <summary>Stands in the button's place once a candle burns.</summary>
    public ViewObject candle = null!;

    public Action<PrayerInviteListItemView>? OnPrayerClick;

    [NotCopied]
    public InviteInfoVo? Request { get; private set; }

    public int PlayerUid => Request?.inviteId ?? -1;

    public void SetContent(InviteInfoVo? request, bool mayPray)
    {
        Request = request;
        SetActive(request != null);
        if (request == null)
            return;
        lab_playerName.Text = request.playerName;
        lab_relationship.Text = Utils.IntToString(request.relationship);
        ota_country.SetFlag(request.playerCountry);
        ota_haedPic.Show(GDSProxy.Instance.gds_GetDeckItemVO(request.avatar));
        lab_content.Text = request.inviteState == InviteInfoVo.LitForMe
            ? DataStr.getString(LocalizationKey.PRAYER_TIPS_HELP_ME)
            : DataStr.getString(
                LocalizationKey.PRAYER_TIPS_REQUEST, $"[FFFF00]{GDSProxy.Instance.gds_GetCard(request.baseCardId)?.GetCardName()}[-]");
        imgBtn_Invite.SetActive(request.inviteState == InviteInfoVo.Open);
        imgBtn_Invite.isEnabled = mayPray;
        candle.Active = request.inviteState != InviteInfoVo.Open;
    }

    private void OnButton() => OnPrayerClick?.Invoke(this);
}
