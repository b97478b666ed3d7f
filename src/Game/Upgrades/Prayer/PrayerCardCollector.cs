namespace Game.Upgrades.Prayer;

/// <summary>One page of the card chooser.</summary>
public sealed class PrayerCardCollector : Component
{
    public PrayerCard[] m_cards = [];

    /// <summary>The page that it shows.</summary>
    [SetByCode] public int Number;
}
