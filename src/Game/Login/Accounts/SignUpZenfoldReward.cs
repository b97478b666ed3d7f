namespace Game.Login.Accounts;

/// <summary>What the player gets for binding an account.</summary>
public sealed class SignUpZenfoldReward : BaseVO
{
    public List<QuestRewardNewVO>? rewards;
}
