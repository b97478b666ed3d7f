namespace Game.Upgrades.Prayer;

/// <summary>A guild mate who can be asked for a candle.</summary>
public sealed class MembersItemView : Component
{
    public GuildMemberScrollViewItem guildItem = null!;
    public Label lab_relationship = null!;
    public PictureButton imgBtn_invite = null!;
    public Action<MembersItemView, PrayerMembers>? OnInviteClick;

    [NotCopied]
    public PrayerMembers? memberVo { get; private set; }

    public void SetContent(PrayerMembers? member, bool mayInvite)
    {
        memberVo = member;
        SetActive(member != null);
        if (member == null)
            return;
        guildItem.SetContent(member, new GuildInfo(), GuildMembersRankType.LEVEL);
        lab_relationship.Text = Utils.IntToString(member.relationship);
        imgBtn_invite.SetActive(member.canInvite > 0);
        imgBtn_invite.isEnabled = mayInvite;
    }

    private void OnButton() => OnInviteClick?.Invoke(this, memberVo!);
}
