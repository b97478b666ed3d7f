namespace Game.Upgrades.Prayer;

public sealed class PrayerData : BaseVO
{
    public PrayerDataVo? prayData;
}
