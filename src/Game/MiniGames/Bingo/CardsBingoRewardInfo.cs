namespace Game.MiniGames.Bingo;

/// <summary>The two prizes.</summary>
public sealed class CardsBingoRewardInfo : Component
{
    public Card slash = null!;
    public Card line = null!;

    public void SetContent(CardsBingoRewardsInfoVO info)
    {
        slash.SetDecorator(info.rewards?.slash);
        line.SetDecorator(info.rewards?.line);
        slash.TouchToOpenCardProfile = line.TouchToOpenCardProfile = true;
    }
}
