using Game.Tests.Data;

namespace Game.Tests.Decks;

/// <summary>What the workspace makes of a reply: open squads, cost, rank, combos and buffs.</summary>
public sealed class PartyRuleTests : DataTest
{
    private readonly DeckProxy decks = new();

    [Theory]
    [InlineData(new[] { 1, 1, 1 }, "1,2,3,4,5,6,7,8,9,10,11,12", 90)]
    [InlineData(new[] { 1, 1, 0 }, "1,2,3,4,5,6,7,8,-1,-1,-1,-1", 60)]
    [InlineData(new[] { 1, 0, 1 }, "1,2,3,4,-1,-1,-1,-1,-1,-1,-1,-1", 30)]
    [InlineData(null, "1,2,3,4,-1,-1,-1,-1,-1,-1,-1,-1", 30)]
    public void ClosedSquadsAreEmptyAndFullOnesCheaper(int[]? unlocked, string party, int cost)
    {
        Load(12, unlocked);

        Assert.Equal(party, decks.ConvertSlotsGidToString(DeckProxy.cardSlots));
        Assert.Equal(cost, decks.CalculateTotalCost());
    }

    [Theory]
    [InlineData(19999, new[] { 1 }, 1, "e")]
    [InlineData(20000, new[] { 1 }, 1, "d")]
    [InlineData(18000, new[] { 1 }, 3, "d")]
    [InlineData(6500, new[] { 3, 3, 2 }, 1, "e")]
    [InlineData(6500, new[] { 3, 3, 3 }, 1, "d")]
    [InlineData(300000, new[] { 6 }, 1, "sss")]
    public void RankCountsStarsAndEvolutions(int health, int[] stars, int evolveLevel, string rank)
    {
        DeckProxy.cardSlots = [null, .. stars.Select(star => new DeckItemVO { HP = health, star = star, evolveLevel = evolveLevel })];

        Assert.Equal(rank, decks.GetDeckRankByStar());
    }

    [Theory]
    [InlineData("ss", "SS")]
    [InlineData("s10", "S10")]
    [InlineData("SS1", "")]
    [InlineData("A+", "")]
    [InlineData(null, "")]
    public void OnlyRanksAreShown(string? rank, string shown) => Assert.Equal(shown, DeckRankUtil.GetDeckRank(rank));

    [Theory]
    [InlineData("103,101", 0, new[] { 3, 1 })]
    [InlineData("101,105", 0, null)]
    [InlineData("101", 0, null)]
    [InlineData("101,103,105", 2, new[] { 1, 3 })]
    [InlineData("101,102,103", 2, null)]
    public void ACombosCardsStandInOneSquad(string cards, int needed, int[]? formedBy)
    {
        DeckProxy.skillGds =
            new() { ["7"] = new SkillVO { skillId = 7, whenTrigger = "Squadcombo", switchSpecial = cards, needCardNumber = needed } };
        Load(8, [1, 1]);

        Assert.Equal(formedBy, decks.CalculateSquadCombo(0).SingleOrDefault()?.cards);
    }

    [Fact]
    public void BuffsOfEveryCardNeedFullSquadsThoseOfSumsDoNot()
    {
        DeckProxy.skillGds = new()
        {
            ["1"] = new SkillVO { skillId = 1, whenTrigger = "Teambuff", switchStar = "4_all" },
            ["2"] = new SkillVO { skillId = 2, whenTrigger = "Teambuff", switchStar = "5_all" },
            ["3"] = new SkillVO { skillId = 3, whenTrigger = "Teambuff", switchHPNum = "10000" },
            ["4"] = new SkillVO { skillId = 4, whenTrigger = "Teambuff", switchHPNum = "20000" },
        };
        Load(8, [1, 1]);
        Assert.Equal((2, 4), (decks.CalculateSkillByStar()?.skillId, decks.CalculateSkillByHp()?.skillId));

        DeckProxy.cardSlots[7] = null;
        Assert.Equal((null, 3), (decks.CalculateSkillByStar()?.skillId, decks.CalculateSkillByHp()?.skillId));
    }

    [Fact]
    public void ASavedPartyComesBackWithoutCardsThatHaveGone()
    {
        Load(3, [1]);
        DeckProxy.deckProfile!.Check();
        decks.UpdateProfile(1);
        string saved = Json.Write(DeckProxy.deckProfile.profile);

        decks.SetDeckAndCards(new GetCardsVO { cards = [Card(1), Card(3)], profileObj = new DeckProfileVO { profileStr = saved } });
        Assert.Equal([true, false], decks.getCardAll().Select(card => card.IsParted));

        decks.UseProfile(1);
        Assert.Equal("1,-1,3,-1,-1,-1,-1,-1,-1,-1,-1,-1", decks.ConvertSlotsGidToString(DeckProxy.cardSlots));
        Assert.Equal(30, decks.GetDeckManaCost(1));
    }

    [Fact]
    public void ACardEvolvesOnlyWithAPartnerThatIsNoFurther()
    {
        GDSProxy.Instance.gdsVO = new GDSVO { card = new() { ["101"] = new() { nextEvolve = 102 }, ["102"] = new() } };
        DeckItemVO young = Form(1, 101, 1), older = Form(2, 101, 2), done = Form(3, 101, 4), lonely = Form(4, 102, 1);
        decks.SetDeckAndCards(new GetCardsVO { cards = [young, older, done, lonely] });

        Assert.Equal([older], decks.GetEvolveCards());
        Assert.Equal([young], decks.GetEvolveCards(older));

        static DeckItemVO Form(int gid, int baseId, int form) =>
            new() { gid = gid, id = 101, baseId = baseId, evolveLevel = form, maxEvolveLevel = 4 };
    }

    private static DeckItemVO Card(int gid) => new() { gid = gid, id = 100 + gid, baseId = 100 + gid, cost = 10, star = 5, HP = 2500 };

    private void Load(int cards, int[]? unlocked)
    {
        GDSProxy.Instance.gdsVO = new GDSVO();
        int[] gids = [.. Enumerable.Range(1, cards)];
        decks.SetDeckAndCards(new GetCardsVO { cards = Array.ConvertAll(gids, Card), deck = gids, unlocked = unlocked });
    }
}
