namespace Game.Home.Bars;

public class TopStatusBarVO
{
    /// <summary>The title itself ...</summary>
    public string? titleName;

    /// <summary>... or else its key.</summary>
    public string? titleKey;
}
