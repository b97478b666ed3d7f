namespace Game.Cards;

public partial class CardBrowser
{
    /// <summary>The tutorial has a card on the pointer, so no card may be looked at.</summary>
    public static bool bCouldNotBeShown;
}
