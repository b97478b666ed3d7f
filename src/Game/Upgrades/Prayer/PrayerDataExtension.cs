namespace Game.Upgrades.Prayer;

public static class PrayerDataExtension
{
    public static bool IsPraying([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this PrayerDataVo? prayer) => prayer?.prayCardId > 0;
}
