namespace Game.Cards.Grids;

/// <summary>Why a card can't be taken.</summary>
public enum ECardPageErrorType
{
    DEFAULT = 0,
    CARD_DUPLICATED = 1,
    CARD_FULL = 2,
    CARD_IN_PARTY = 3,
    CARD_LOCKED = 4,
    CARD_IN_GROUPS = 5,
}
