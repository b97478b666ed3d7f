namespace Game.Pvp.Rankings;

/// <summary>What a page of the ranking pop-up shows.</summary>
public enum PlayerBattleRewardContentType
{
    None = 0,
    Rank = 1,
    Reward = 2,
    Daily = 3,
}
