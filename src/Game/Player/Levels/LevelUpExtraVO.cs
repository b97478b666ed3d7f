namespace Game.Player.Levels;

public class LevelUpExtraVO
{
    public List<LevelUpRewardItemVO>? extra;
    public List<DeckItemVO>? card;
}
