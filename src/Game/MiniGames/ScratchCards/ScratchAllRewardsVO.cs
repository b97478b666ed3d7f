namespace Game.MiniGames.ScratchCards;

public class ScratchAllRewardsVO : BaseVO
{
    public DropVO? drop;
    public int[] mapInfo = [];
}
