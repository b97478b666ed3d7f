using Game.Tests.Data;

namespace Game.Tests.Home.Talks;

public sealed class SecretaryTests : DataTest
{
    private static readonly SecretarySpeechVO[] Tips =
    [
        new() { id = 1, type = SecretaryProxy.TYPE_TIPS, priority = 2 },
        new() { id = 2, type = SecretaryProxy.TYPE_TIPS, priority = 3 },
        new() { id = 3, type = SecretaryProxy.TYPE_TIPS, priority = 5 },
    ];

    [Theory]
    [InlineData(0, 1), InlineData(2, 1), InlineData(3, 2), InlineData(5, 2), InlineData(6, 3), InlineData(9, 3)]
    public void PrioritiesWeighTheTips(int draw, int tip) => Assert.Equal(tip, SecretaryProxy.Pick(Tips, draw)!.id);

    [Fact]
    public void TheLastLineForAnEventIsTold()
    {
        var secretary = new SecretaryProxy { gds = [] };
        Assert.Equal("", secretary.GetTips());
        secretary.gds = new Dictionary<string, SecretarySpeechVO>
        {
            ["1"] = new() { id = 1, type = SecretaryProxy.TYPE_TIPS, level = 50, priority = 1 },
            ["7"] = new() { id = 7, type = SecretaryProxy.TYPE_STORY, trigger = "quest:0_1" },
            ["8"] = new() { id = 8, type = SecretaryProxy.TYPE_STORY, trigger = "quest:0_1" },
        };
        Assert.Equal("", secretary.GetTips());
        secretary.ProcessEvent("quest:0_1");
        secretary.ProcessEvent("quest:0_2");
        Assert.Equal(DataStr.getString("tips.8"), secretary.GetTips());
    }
}
