namespace Game.GuildWar.Donations;

public sealed class GvGEnterDonate : BaseVO
{
    public GvGDonateVO? donate;
}
