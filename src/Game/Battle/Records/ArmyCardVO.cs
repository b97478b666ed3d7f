namespace Game.Battle.Records;

/// <summary>A card of a squad in battle.</summary>
public sealed class ArmyCardVO : DeckItemVO
{
}
