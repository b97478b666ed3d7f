namespace Game.Tests.Cards;

public sealed class DeckItemVOTests
{
    [Theory]
    [InlineData(0, 100, 0, false, false)]
    [InlineData(1, 0, 0, true, false)]
    [InlineData(2, 0, 0, false, false)]
    [InlineData(2, 100, 0, true, true)]
    [InlineData(2, 100, 200, false, false)]
    public void StaysLockedWhileUnlocking(int state, int seconds, int age, bool locked, bool unlocking)
    {
        var card = new DeckItemVO { lock_state = state, unlock_countdown = seconds };
        card.fixed_time -= age;

        Assert.Equal((locked, unlocking), (card.IsLocked, card.IsUnlocking));
    }

    [Fact]
    public void FoilProgressStopsOnceTheLimitIsReached()
    {
        var card = new DeckItemVO { commonProgress = 4, foilLimit = [5, 0] };

        Assert.Equal(0.8f, card.GetFoilProgress(DeckItemVO.FoilType.common));
        Assert.True(card.AddFoilProcess(DeckItemVO.FoilType.common, 3));
        Assert.True(card.AddFoilProcess(DeckItemVO.FoilType.common, 3));
        Assert.Equal(7, card.commonProgress);
        Assert.Equal(0, card.GetFoilProgress(DeckItemVO.FoilType.rare));
    }

    [Theory]
    [InlineData(0, 0, 12, "12")]
    [InlineData(0, 2, 12, "10 [FF00FF](+2)[-]")]
    [InlineData(1, 2, 12, "10 [FF00FF](+3)[-]")]
    public void TellsWhatSpeedLevelsAdd(int speedUp, int speedLevel, int speed, string text) =>
        Assert.Equal(text, new DeckItemVO { speed = speed, speedlv = speedLevel }.GetSpeedDesc(speedUp));

    [Fact]
    public void BonusIsCutToWholePoints()
    {
        var card = new DeckItemVO { HP = 15, maxLevel = 2 };
        Assert.Equal(0, card.getBonusHP());

        card.level = 2;
        Assert.Equal(1, card.getBonusHP());
    }
}
