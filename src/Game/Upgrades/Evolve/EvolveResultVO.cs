namespace Game.Upgrades.Evolve;

/// <summary>A card after it has evolved, was foiled or got a stone.</summary>
public sealed class EvolveResultVO : BaseVO
{
    public DeckItemVO? newCard;
}
