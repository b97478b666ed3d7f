namespace Game.Cards;

public class UICardPageItemVO
{
}
