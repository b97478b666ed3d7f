namespace Game.Upgrades.Prayer;

public class PrayerData : BaseVO
{
    public PrayerDataVo? prayData;
}
