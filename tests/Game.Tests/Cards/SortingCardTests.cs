using Game.Tests.Data;

namespace Game.Tests.Cards;

public sealed class SortingCardTests : DataTest
{
    /// <summary>By name: star, base id, id, level, gid.</summary>
    private readonly Dictionary<string, DeckItemVO> cards = new()
    {
        ["a"] = new DeckItemVO { star = 5, baseId = 1, id = 1, level = 3, gid = 30, clan = 2, HP = 10 },
        ["b"] = new DeckItemVO { star = 5, baseId = 2, id = 2, level = 1, gid = 20, clan = 1, HP = 30 },
        ["c"] = new DeckItemVO { star = 7, baseId = 3, id = 3, level = 1, gid = 10, clan = 1, HP = 20 },
        ["d"] = new DeckItemVO { star = 5, baseId = 1, id = 1, level = 3, gid = 40, clan = 2, HP = 10 },
        ["lost"] = new DeckItemVO { star = 5, baseId = 99, id = 99, level = 1, gid = 50, clan = 2, HP = 5 },
    };

    public SortingCardTests()
    {
        GDSProxy.Instance.gdsVO = new GDSVO
        {
            card = new Dictionary<string, GDS_CardVO>
            {
                ["1"] = new() { Star = 4, Clan = 2, Gender = 1 },
                ["2"] = new() { Star = 3, Clan = 1, Gender = 2 },
                ["3"] = new() { Star = 7, Clan = 1, Gender = 2 },
            },
        };
    }

    [Theory]
    [InlineData("HP", false, "a d c b")]
    [InlineData("HP", true, "b c d a")]
    [InlineData("level", true, "d a c b")]
    // Among equal stars the family's own stars decide.
    [InlineData("star", false, "b a d c")]
    [InlineData("star", true, "c d a b")]
    public void TheGridIsSortedInStepsThatAllTurnRound(string key, bool isDescending, string expected)
    {
        var list = Items("c b d a");
        SortingCard.TwiceSort2(list, key, isDescending);
        Assert.Equal(expected, NamesOf(list));
    }

    [Fact]
    public void AnUnknownKeyLeavesTheOrderAsItIs() =>
        Assert.Equal([cards["b"], cards["c"], cards["a"]], SortingCard.ResortDeckitemVo([cards["b"], cards["c"], cards["a"]], "luck"));

    [Theory]
    [InlineData(0, 0, 0, 0, "a b c d lost")]
    [InlineData(4, 0, 0, 0, "a d")]
    [InlineData(0, 1, 0, 0, "b c")]
    [InlineData(0, 1, 2, 1, "c")]
    [InlineData(0, 0, 0, 2, "a b d")]
    [InlineData(7, 2, 0, 0, "")]
    public void FiltersAddUpAndDropCardsWithoutAFamily(int stars, int clan, int gender, int owned, string expected)
    {
        var all = Items("a b c d lost");
        SortingCard.AllSelect(all, out var chosen, stars, clan, gender, owned, baseId => baseId == 3);
        Assert.Equal(expected, NamesOf(chosen));

        Assert.Same(all, SortingCard.AllSelect(all, out _, stars, clan, gender, owned, null, isReset: true));
    }

    [Fact]
    public void ObjectsRewardsAndRecordsAreSortedInPlace()
    {
        List<ViewObject> objects = [.. "a b c d".Split(' ').Select(name =>
        {
            var thing = new ViewObject(name);
            thing.Add<SortingCard>().data = cards[name];
            return thing;
        })];
        SortingCard.TwiceSort(objects, "star", true, "HP", false);
        Assert.Equal("c a d b", string.Join(' ', objects.Select(thing => thing.Name)));

        QuestRewardNewVO[] rewards = [new() { count = 1 }, new() { card = cards["a"] }, new() { card = cards["c"] }];
        SortingCard.TwiceSort(rewards, "star", true);
        Assert.Equal([cards["c"], cards["a"], null], rewards.Select(reward => reward.card));

        Assert.Same(cards["c"], SortingCard.ResortDeckitemVo([cards["b"], cards["c"]], "star")[0]);
    }

    private List<UICardPageItemVO> Items(string names) => [.. names.Split(' ').Select(name => new UICardPageItemVO(cards[name]))];

    private string NamesOf(List<UICardPageItemVO> items) =>
        string.Join(' ', items.Select(item => cards.Single(card => card.Value == item.data).Key));
}
