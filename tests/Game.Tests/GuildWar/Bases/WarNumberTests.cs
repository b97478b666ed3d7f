namespace Game.Tests.GuildWar.Bases;

public sealed class WarNumberTests
{
    [Theory]
    [InlineData(999, "999")]
    [InlineData(2000, "2k")]
    [InlineData(1250, "1.2k")]
    [InlineData(12345, "12.3k")]
    public void ThousandsAreShortened(int count, string text) => Assert.Equal(text, GvGProxy.wrapThousandsNum(count));

    [Theory]
    [InlineData(0.123456f, "12.34")]
    [InlineData(0.029f, "2.9")]
    [InlineData(0.12304f, "12.30")]
    [InlineData(0.99999f, "99.99")]
    [InlineData(1, "100")]
    public void SharesAreCutNotRounded(float share, string text) => Assert.Equal(text, GvGUpgradeItem.PercentOf(share));
}
