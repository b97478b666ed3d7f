namespace Game.GuildWar.Donations;

public class GvGEnterDonate : BaseVO
{
    public GvGDonateVO? donate;
}
