namespace Game.Cards;

public class PageEventHandlerResultId
{
}
