namespace Game.MiniGames.ScratchCards;

public sealed class ScratchCardsDropVO : BaseVO
{
    public DropVO? drop;
}
