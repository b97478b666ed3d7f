namespace Game.Pvp.Rankings;

/// <summary>The pages of the ranking pop-up, named after those of the duels.</summary>
public enum PlayerBattleRewardPageType
{
    Honor = 0,
    Wealth = 1,
    Betting = 2,
    Wise = 3,
}
