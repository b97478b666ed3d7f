namespace Game.Upgrades.Prayer;

public sealed class InviteSuccessVo : BaseVO
{
    /// <summary>The invitations that are left.</summary>
    public int inviteTimes;
}
