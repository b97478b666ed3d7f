namespace Game.MiniGames.ScratchCards;

public sealed class ScratchAllRewardsVO : BaseVO
{
    public DropVO? drop;
    public int[] mapInfo = [];
}
