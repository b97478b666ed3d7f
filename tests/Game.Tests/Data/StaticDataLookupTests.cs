namespace Game.Tests.Data;

public sealed class StaticDataLookupTests : DataTest
{
    private static GDSProxy gds => GDSProxy.Instance;

    [Fact]
    public void TheModelLivesUntilItIsDropped()
    {
        var first = GDSProxy.Instance;
        Assert.False(GDSProxy.IsInited);
        Assert.Null(first.gds_GetCard(1));
        first.gdsVO = new GDSVO();
        Assert.True(GDSProxy.IsInited);
        Assert.Same(first, ApplicationFacade.Instance.RetrieveProxy(GDSProxy.NAME));

        GDSProxy.onDestroy();

        Assert.False(GDSProxy.IsInited);
        Assert.NotSame(first, ApplicationFacade.Instance.RetrieveProxy(GDSProxy.Instance.ProxyName));
    }

    [Fact]
    public void TheFirstOfTwoVersionsCounts()
    {
        gds.gdsVO = new GDSVO
        {
            ota =
            [
                new() { id = "bg", type = OTAResType.Misc, version = 3, isInitial = 1 },
                new() { id = "bg", type = OTAResType.Misc, version = 9 },
                new() { id = "drum", type = OTAResType.Audio, version = 2, isInitial = 1 },
                new() { id = "horn", type = OTAResType.Audio, version = 4 },
            ],
        };

        Assert.Equal(3, gds.GetOTAResVersion("bg", OTAResType.Misc));
        Assert.Equal(5, gds.GetOTAResVersion("bg", OTAResType.Card));
        Assert.True(gds.IsInitialOTARes("bg", OTAResType.Misc));
        Assert.Equal(["bg"], gds.GetInitialMiscOTARes());
        Assert.Equal([new("drum", 2)], gds.GetInitialAudioOTARes());
    }

    [Theory]
    [InlineData(60, 100, GDSProxy.VIPState.Active, null)]
    [InlineData(0, 100, GDSProxy.VIPState.Expired, null)]
    [InlineData(0, 0, GDSProxy.VIPState.Disabled, null)]
    [InlineData(60, 0, GDSProxy.VIPState.Error, "Error VIP state!")]
    public void AVipIsWhoHasTimeLeftAndALevel(long secondsLeft, int levelExp, GDSProxy.VIPState expected, string? error)
    {
        Assert.Equal(expected, gds.GetVipState(new PlayerInfo { VIPLeftSecs = secondsLeft, VIPEXPOfLV = levelExp }));

        Assert.Equal(error, Errors.SingleOrDefault());
        Errors.Clear();
    }

    [Fact]
    public void VipBenefitsBeginAtTheirLevel()
    {
        gds.gdsVO = new GDSVO
        {
            VIPGuildBonus = [0, -1, 1], VIPMonthlyGift = [0, 2, 2], VIPRaiseTotal = [0, 1],
            VIPCardEnhanceBonus = [0, -1, 5], VIPAPIncreasement = [500],
        };
        var vip = new PlayerInfo { VIPLV = 2, VIPLeftSecs = 60, VIPEXPOfLV = 1 };

        Assert.Equal(2, gds.GetGuildVipToggleLevel());
        Assert.Equal(3, gds.getEnhanceVipBonusLowLevel());
        Assert.Equal(int.MaxValue, gds.GetVipMonthlyGiftRequiredLevel());
        Assert.False(gds.IsVipMonthlyGiftEnabled(vip));
        Assert.True(gds.IsVipRaiseTotalEnabled(vip));
        Assert.False(gds.IsVipImproveRecoveryEnabled(vip));
        Assert.Equal([0, 0.05f, 0], new[] { -1, 0, 1 }.Select(gds.GetIncreasementAPByVIP));

        gds.gdsVO.VIPMonthlyGift = [0, 1];
        Assert.True(gds.IsVipMonthlyGiftEnabled(vip));
    }

    [Fact]
    public void VipTextsNameTheLevelsThatGiveMore()
    {
        UseTexts(
            """
            {"chrome":{"card":{"desc":{"notvip":"from {0}","isvip":"{0}: {1}"}}},
             "gift":{"bonus":"+{0}%","unlock":"from {0}"},"vip":{"chrome":{"expiredduration":"over"}}}
            """);
        gds.gdsVO = new GDSVO { VIPMoreDeck = [0, 1, 2] };

        Assert.Equal("from 2", gds.GetVIPMoreDeckString(1));
        Assert.Equal("[00FF00]2[-]: 1\n[FF0000]3[-]: 2", gds.GetVIPMoreDeckString(2));
        Assert.Equal("[00FF00]3[-]: 2", gds.GetVIPMoreDeckString(3));
        Assert.Equal(
            ["+20%", "from 3", "over", "from 3", ""],
            new[]
            {
                (GDSProxy.VIPState.Active, 3), (GDSProxy.VIPState.Active, 2), (GDSProxy.VIPState.Expired, 3),
                (GDSProxy.VIPState.Disabled, 0), (GDSProxy.VIPState.Error, 3),
            }
                .Select(player => gds.GetVIPStatusString(player.Item1, 3, 20, player.Item2, "gift.bonus", "gift.unlock")));
    }

    [Theory]
    [InlineData(-5, "C")]
    [InlineData(99, "C")]
    [InlineData(100, "B")]
    [InlineData(299, "A")]
    [InlineData(1000, "A")]
    public void ADeckHasTheRankThatEndsAboveItsScore(int score, string expected)
    {
        gds.gdsVO = new GDSVO
        {
            DeckRank = [new() { score = 100, name = "C" }, new() { score = 200, name = "B" }, new() { score = 300, name = "A" }],
        };

        Assert.Equal(expected, gds.GetDeckRank(score));
    }

    [Fact]
    public void OddRowsOfOtherTablesHaveTheirOrder()
    {
        gds.gdsVO = new GDSVO
        {
            TalentLevel = [new() { id = 1, name = "old" }, new() { id = 1, name = "new" }],
            classLevel = new() { ["1"] = new(), ["5"] = new() },
            cardSpeedUp = new() { ["1"] = new() { stone_id = 8 }, ["2"] = new() { stone_id = 8 }, ["3"] = new() { stone_id = 7 } },
            towerFloorMap = new() { ["1"] = new() { ["2"] = new() { data = """{"row":4,"map":[{"type":5}]}""", difficultyLevel = 3 } } },
        };

        Assert.Equal("new", gds.GetTalentConfig(1)!.name);
        Assert.NotNull(gds.GetClassLevelConfig(1));
        Assert.Null(gds.GetClassLevelConfig(5));
        Assert.Equal([8, 7], gds.GetSpeedUpItemsId());
        Assert.Equal(BossTowerMapVO.CellType.Entrance, gds.GetBossTowerMap(1, 2)!.map![0].type);
        Assert.Equal(
            (3, 1, int.MinValue),
            (gds.GetBossTowerFloorDifficultyLevel(1, 2), gds.GetBossTowerFloorDifficultyLevel(2, 1), gds.GetBossTowerOrderId(1, 9)));
    }

    [Theory]
    [InlineData("lv", new[] { "30" }, new[] { "·    Level 30" })]
    [InlineData("clan", new[] { "2", "9" }, new[] { "·    Zidar" })]
    [InlineData("clan", new string[0], new string[0])]
    [InlineData("other", new[] { "1" }, new string[0])]
    public void LeaguesTellWhatTheyAskFor(string type, string[] parameters, string[] expected)
    {
        UseTexts("""{"league":{"level":"Level {0}","clan":{"v":"Valmoor","z":"Zidar","d":"Demons"}}}""");
        gds.gdsVO = new GDSVO
        {
            gaRequire =
            [
                new() { type = 0, requireTypes = "lv", requireKey = "league.level" },
                new() { type = 1, requireTypes = "clan", requireKey = "league.clan", keys = "v,z,d" },
            ],
        };
        var lines = new List<string>();

        gds.GetTournamentRequirementString(new TournamentLeagueRequirement { requireType = type, requireParam = [.. parameters] }, lines);

        Assert.Equal(expected, lines);
    }
}
