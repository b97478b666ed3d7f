namespace Game.Player.Levels;

public sealed class LevelUpExtraVO
{
    public List<LevelUpRewardItemVO>? extra;
    public List<DeckItemVO>? card;
}
