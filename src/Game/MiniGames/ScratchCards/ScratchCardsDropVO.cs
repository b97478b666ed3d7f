namespace Game.MiniGames.ScratchCards;

public class ScratchCardsDropVO : BaseVO
{
    public DropVO? drop;
}
