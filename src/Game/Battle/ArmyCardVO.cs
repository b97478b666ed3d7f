namespace Game.Battle;

/// <summary>A card of a squad in battle.</summary>
public class ArmyCardVO : DeckItemVO
{
}
