namespace Game.Player;

public class LevelUpExtraVO
{
    public List<LevelUpRewardItemVO>? extra;
    public List<DeckItemVO>? card;
}
