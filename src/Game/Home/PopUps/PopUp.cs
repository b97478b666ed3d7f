namespace Game.Home.PopUps;

/// <summary>The windows that open by themselves, in the order in which they get their turn.</summary>
public enum PopUp
{
    // What the player has just reached.
    LevelUp,
    VipLevelUp,

    // Whoever comes back after days is asked before the guide goes on.
    Account,
    Survey,
    Lesson,

    Events,
    DailyBonus,
    BeginnerOffer,
    SpecialOffer,
    Promotion,
    Rating,
    SpecialGift,
}
