namespace Game.Cards;

public class UICardGroupPageItemVO
{
}
