namespace Game.Cards.Faces;

public partial class Card : Component
{
    /// <summary>The sizes of cards; each has pictures of its own.</summary>
    public enum CardSizeT
    {
        SIZE_126_126 = 0,
        SIZE_195_293 = 1,
        SIZE_360_540 = 2,
        SIZE_640_960 = 3,
        SIZE_784_164 = 4,
        SIZE_NONE = 5,
    }
}
