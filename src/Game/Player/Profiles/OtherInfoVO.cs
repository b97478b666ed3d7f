namespace Game.Player.Profiles;

/// <summary>Another player. Answers "UserService.getOtherInfo".</summary>
public sealed class OtherInfoVO : BaseVO
{
    public PlayerInfo? info;
    public OtherGuildInfo? guild;
}
