namespace Game.MiniGames.GuessCards;

/// <summary>The price of a guess.</summary>
public class CostVO
{
    public int gems;
    public int stones;
}
