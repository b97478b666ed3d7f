namespace Game.Player.LoginRewards;

/// <summary>A reward for logging in.</summary>
public sealed class LoginRewardVO : RewardBaseVO
{
    public int times;

    [NotOnWire] public bool getted;

    public bool isGold => type == GDS_TYPE.T_PLAYERINFO && subtype == PLAYER_SUBTYPE.ST_GOLD;
}
