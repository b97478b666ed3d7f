namespace Game.Vip.Targets;

/// <summary>The card that the player has marked in an offer; none takes the mark away.</summary>
public sealed record TargetGachaMarkedVO(string? gachaId, DeckItemVO? targetCardVO);
