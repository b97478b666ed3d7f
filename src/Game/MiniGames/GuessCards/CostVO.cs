namespace Game.MiniGames.GuessCards;

/// <summary>The price of a guess.</summary>
public sealed class CostVO
{
    public int gems;
    public int stones;
}
