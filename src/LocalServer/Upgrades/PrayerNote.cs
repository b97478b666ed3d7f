namespace LocalServer.Upgrades;

/// <summary>A guild mate's request for a candle, or the news that they have lit one.</summary>
public sealed record PrayerNote(int From, int CardId, long At, PrayerNote.Kind State)
{
    public enum Kind
    {
        Answered = 0,
        LitForMe = 1,
        Open = 2,
    }
}
