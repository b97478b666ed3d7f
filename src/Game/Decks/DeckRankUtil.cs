namespace Game.Decks;

public static class DeckRankUtil
{
    /// <summary>A rank as it is shown: "E" to "SSS", or "S" and a number. Anything else is empty.</summary>
    public static string GetDeckRank(string? rank)
    {
        string shown = rank?.ToUpperInvariant() ?? "";
        bool isLetter = shown is "SSS" or "SS" or "A" or "B" or "C" or "D" or "E";
        return isLetter || (shown is ['S', .. var number] && number.All(char.IsAsciiDigit)) ? shown : "";
    }
}
