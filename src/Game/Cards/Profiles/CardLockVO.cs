namespace Game.Cards.Profiles;

public sealed class CardLockVO : BaseVO
{
    /// <summary>The card after it was locked or unlocked.</summary>
    public DeckItemVO? lockcard;
}
