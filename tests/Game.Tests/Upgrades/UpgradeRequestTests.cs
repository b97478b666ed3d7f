namespace Game.Tests.Upgrades;

/// <summary>What the enhance screen's list and prices do around its requests.</summary>
public sealed class UpgradeRequestTests : ClientTest
{
    [Theory]
    [InlineData(4999, 0, 0)]
    [InlineData(20_000, 0, 4000)]
    [InlineData(2_000_000_000, 500, 10_000_000_000)]
    public void BoughtExperienceCostsWholeThousands(int exp, int rate, long gold) =>
        Assert.Equal(gold, new MergeProxy { AutoEnhanceRate = rate }.CalculateAutoEnhanceCost(exp));

    [Fact]
    public void ARefusedAutoEvolveKeepsItsCards()
    {
        GoHome();
        MergeProxy.allCards = [new DeckItemVO { gid = 1 }, new DeckItemVO { gid = 2 }];
        Server.Trouble.Fail("CardService.autoEvolve", 10015, times: 1);
        Model<MergeProxy>()!.MultiEvolve([1], [2], []);
        Game.Step(1);

        Assert.Equal("[2]", Sent("CardService.autoEvolve").Single()["enhancer"]);
        Assert.Equal(2, MergeProxy.allCards.Count);
    }
}
