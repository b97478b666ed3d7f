namespace Game.Events.Zodiacs;

/// <summary>One star up close.</summary>
public sealed class ZodiacSealVO : BaseVO
{
    /// <summary>The constellation.</summary>
    public int id;

    public int star;
    public int boss;

    /// <summary>The card that sleeps in the star.</summary>
    public int seal;

    public ZodiacSealStatus status;
    public ZodiacDesealerInfo[] desealer = [];
}
