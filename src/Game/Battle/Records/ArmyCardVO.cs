namespace Game.Battle.Records;

/// <summary>A card of a squad in battle.</summary>
public class ArmyCardVO : DeckItemVO
{
}
