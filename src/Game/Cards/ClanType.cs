namespace Game.Cards;

public class ClanType
{
}
