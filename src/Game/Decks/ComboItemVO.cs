namespace Game.Decks;

public class ComboItemVO
{
}
