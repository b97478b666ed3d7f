namespace Game.Tests.Data;

/// <summary>The screens promise these numbers; the server then keeps or breaks the promise.</summary>
public sealed class CardGrowthTests : DataTest
{
    private const int Hero = 1001;
    private const int Tome = 2001;
    private const int Elixir = 2002;

    private static GDSProxy gds => GDSProxy.Instance;

    public CardGrowthTests()
    {
        gds.gdsVO = new GDSVO
        {
            card = new()
            {
                [$"{Hero}"] = new() { ID = Hero, baseId = Hero, MaxLevel = 4, GrowType = "multiple1", HP = 100, ATK = 50, Star = 5 },
            },
            rare = new() { ["5"] = new() { BaseExp = 10, BaseMergeCost = 100.5f, BaseEvolveCost = 1000 } },
            evolveLevel = new() { ["1"] = new() { BaseExp = 1.5f } },
            grow = new()
            {
                ["1"] = new()
                {
                    exp = 20, exp5 = 30.9f, multiple1 = 1.1f, multiple2 = 2, multiple3 = 3,
                    targetprice = 7.4f, feederprice = 5, fatherprice = 0.6f, motherprice = 0.3f,
                },
                ["2"] = new()
                {
                    exp = 40, exp5 = 0, multiple1 = 1.1f, multiple2 = 1, multiple3 = 1,
                    targetprice = 9, feederprice = 6, feederprice5 = 8.2f, motherprice = 0.5f,
                },
                ["3"] = new() { exp = 60, exp5 = 70, multiple1 = 1.5f, multiple2 = 1, multiple3 = 1 },
                ["4"] = new() { exp = 80, multiple1 = 1, multiple2 = 1, multiple3 = 1 },
            },
            specialEnhance = new()
            {
                [$"{Tome}"] = new() { addLvl = 2, addExp = 999 },
                [$"{Elixir}"] = new() { addExp = 25 },
            },
            VIPCardEnhanceBonus = [0, 3],
        };
    }

    [Theory]
    [InlineData(1, 5, 30.9f)]
    [InlineData(2, 5, 40)] // no value for this star
    [InlineData(1, 10, 20)]
    public void ALevelTakesTheExperienceOfTheCardsStar(int level, int star, float expected) =>
        Assert.Equal(expected, gds.getGrowExp(level, star));

    [Theory]
    [InlineData(1, 4, 30 + 40 + 70)]
    [InlineData(5, 5, 0)]
    [InlineData(6, 5, 0)]
    public void ExperienceToALevelCutsEachLevelsFraction(int from, int to, int expected) =>
        Assert.Equal(expected, gds.CalculateExpToLevel(from, to, 5));

    [Fact]
    public void AFeederGivesPartOfItsExperienceAndItsRanksWorth()
    {
        var feeder = Card(level: 3, exp: 4);

        Assert.Equal(74, gds._Get_Card_Total_Exp(feeder)); // 4 + 30.9 + 40
        Assert.Equal((float)(74 * 0.7 + 15), gds.CalculateCardExp(feeder));

        Assert.Equal(0, gds.GetVipEnhanceBonuses());
        ApplicationFacade.Instance.RegisterProxy(new PlayerInfoProxy { data = new PlayerInfo { VIPLV = 2, VIPLeftSecs = 60 } });
        Assert.Equal((float)(74 * 0.7 + 15) + 3, gds.CalculateCardExp(feeder));
    }

    [Theory]
    // A plain card of level 1 is worth 15: with 15 more of its own the level is full.
    [InlineData(0, new[] { Hero }, 1, 15, 30)]
    [InlineData(0, new[] { Hero, Hero, Hero }, 2, 15, 40)]
    [InlineData(2, new[] { Hero, Hero, Hero }, 2, 24, 40)]
    [InlineData(2, new[] { Elixir }, 1, 28, 30)]
    [InlineData(2, new[] { Tome }, 3, 3, 70)]
    // The highest level: what follows is wasted.
    [InlineData(2, new[] { Tome, Tome, Hero }, 4, 1, 1)]
    public void AnEnhancementIsForetold(int vipLevel, int[] feeders, int level, int exp, int neededExp)
    {
        var leader = Card(level: 1);

        var preview = gds.CalcEnhancedPreview(leader, [null, .. feeders.Select(id => Card(1, id: id))], vipLevel);

        Assert.Equal((level, exp, neededExp), (preview.level, preview.exp, preview.EXP));
        Assert.Equal((1, 0), (leader.level, leader.exp));
    }

    [Theory]
    [InlineData("multiple1", 1, 110, 55)]
    [InlineData("multiple2", 1, 200, 100)]
    [InlineData("multiple1,multiple3", 1, 110, 150)]
    [InlineData("whatever", 1, 300, 150)]
    [InlineData("multiple1", 3, 181, 90)] // 181.5 and 90.75
    [InlineData("multiple1", 0, 100, 50)]
    [InlineData("multiple1", 6, 181, 90)] // previews look beyond the last level
    public void HealthAndAttackGrowWithEachLevel(string growType, int level, int hp, int atk)
    {
        gds.gdsVO!.card![$"{Hero}"].GrowType = growType;

        var card = gds._Update_HP_ATK(Card(level));

        Assert.Equal((hp, atk), (card.HP, card.ATK));
    }

    [Fact]
    public void EnhancingAndEvolvingCostGold()
    {
        var leader = Card(1);

        Assert.Equal(0, gds.CalcEnhanceCost(leader, []));
        Assert.Equal(121, gds.CalcEnhanceCost(leader, [Card(1), null, Card(2)])); // 100.5 + 7.4 + 5 + 8.2
        Assert.Equal(1001, gds.calcEvolveCost(leader, Card(2))); // 1000 + 0.6 + 0.5
        Assert.Equal(0, gds.calcEvolveCost(leader, null));
    }

    [Fact]
    public void AGapInTheTablesIsNoPrice()
    {
        Assert.Contains("ths lv is : 9, star is : 5", Assert.Throws<InvalidOperationException>(() => gds.getGrowExp(9, 5)).Message);
        Assert.ThrowsAny<Exception>(() => gds.CalcEnhanceCost(Card(9), [Card(1)]));
        Assert.ThrowsAny<Exception>(() => gds.getFeederPrice(Card(9)));
    }

    [Theory]
    [InlineData(4, false, 41, 42)]
    [InlineData(4, true, 51, 52)]
    [InlineData(3, true, 31, 32)]
    [InlineData(0, false, 0, 0)]
    [InlineData(5, false, 0, 0)]
    public void FoilingCostsMaterialByEvolveLevel(int tier, bool isRecast, int common, int rare)
    {
        gds.gdsVO!.foil = Enumerable.Range(1, 5)
            .ToDictionary(row => $"{row}", row => new GDS_FoilVO { CommonStar5 = row * 10 + 1, RareStar5 = row * 10 + 2 });
        var card = Card(1);
        card.evolveLevel = tier;
        card.isRecast = isRecast;

        card.UpdateFoilLimit();

        Assert.Equal([common, rare], card.foilLimit);
        Assert.Equal(0, gds.GetFoilCost(true, 10, 1, false));
    }

    private static DeckItemVO Card(int level, int exp = 0, int id = Hero) =>
        new() { id = id, baseId = Hero, level = level, exp = exp, star = 5, evolveLevel = 1, baseHP = 100, baseATK = 50 };
}
