namespace Game.Pvp.Teams;

/// <summary>A member of the guild with the button that invites them or accepts their invitation.</summary>
public sealed class Tournament3v3Invite : Component
{
    public GuildMemberScrollViewItem guildItem = null!;
    public PictureButton inviteButton = null!;
    public Label inviteLabel = null!;

    public Tournament3v3MemberVO data { get; private set; } = new();

    public void SetContent(Tournament3v3MemberVO member)
    {
        data = member;
        guildItem.SetContent(member, new GuildInfo(), GuildMembersRankType.LEVEL);
        guildItem.hightLightBGSprite.SetActive(member.invite == Tournament3v3MemberVO.Accepted);
        inviteButton.isEnabled = member.invite is not (Tournament3v3MemberVO.OutOfReach or Tournament3v3MemberVO.Accepted);
        inviteLabel.Text = DataStr.getString(member.invite switch
        {
            Tournament3v3MemberVO.Invited => "teamLeague.button.invited",
            Tournament3v3MemberVO.Inviting => "teamLeague.button.acceptInvitation",
            Tournament3v3MemberVO.Accepted => "teamLeague.button.invitationAccepted",
            _ => "common.sidebar.invite",
        });
    }

    public void OnClickInvite()
    {
        int uid = data.uid;
        switch (data.invite)
        {
            case Tournament3v3MemberVO.Free:
                TournamentProxy.Instance?.Invite3v3(uid);
                break;

            case Tournament3v3MemberVO.Invited:
                ApplicationFacade.Instance.SendNotification(
                    ApplicationFacade.SHOW_WARNING,
                    ConfirmationExtension.GetConfirmationVO("teamLeague.hintBoard.cancelInvitation").SetConfirmCallBack(CancelIf));
                break;

            case Tournament3v3MemberVO.Inviting:
                TournamentProxy.Instance?.Accept3v3Invite(uid);
                break;
        }

        void CancelIf(bool isSure)
        {
            if (isSure)
                TournamentProxy.Instance?.CancelInvite3v3(uid);
        }
    }
}
