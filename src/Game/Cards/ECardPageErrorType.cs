namespace Game.Cards;

public class ECardPageErrorType
{
}
