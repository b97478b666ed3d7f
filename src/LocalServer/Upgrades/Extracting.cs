namespace LocalServer.Upgrades;

/// <summary>An evolved card becomes its first forms again. A rest follows.</summary>
public sealed class Extracting
{
    internal const int RestSeconds = Calendar.Hour;

    /// <summary>The second from which a card can be extracted again.</summary>
    public long Next { get; set; }

    [TakesOver("Decomposing.NextExtraction")]
    public static void TakeOver(EarlierDay day) => day.Player.Section<Extracting>().Next = (long?)day.Section<Decomposing>()?["NextExtraction"] ?? 0;

    internal static int PriceOf(int stars, int form) => 250 * stars * stars * form;
}
