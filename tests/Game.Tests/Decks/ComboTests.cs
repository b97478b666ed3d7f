using Game.Tests.Data;

namespace Game.Tests.Decks;

/// <summary>Which cards form combos, by the table of skills.</summary>
public sealed class ComboTests : DataTest
{
    [Fact]
    public void ACardKnowsItsCombosThoseOfFewCardsFirst()
    {
        GDSProxy.Instance.gdsVO = new GDSVO { card = new() { ["101"] = new(), ["102"] = new(), ["103"] = new() } };
        DeckProxy.skillGds = new()
        {
            ["2"] = Combo(2, "101,102,103"),
            ["8"] = Combo(8, "101,102"),
            ["7"] = Combo(7, "101"),
            ["6"] = Combo(6, "101,nobody,103"),
            ["5"] = new SkillVO { skillId = 5, whenTrigger = "Teambuff", switchSpecial = "101" },
            ["4"] = Combo(4, ""),
        };
        var decks = new DeckProxy();
        decks.GenerateCardComboList();

        Assert.Equal([6, 7, 8, 2], decks.GetComboListByCardID(101).Select(combo => combo.skill));
        Assert.Equal([8, 2], decks.GetComboListByCardID(101, exceptSingle: true).Select(combo => combo.skill));
        Assert.Equal([2], decks.GetComboListByCardID(103).Select(combo => combo.skill));
        Assert.Equal([101], decks.GetComboVoById(6)!.cards);
        Assert.Empty(decks.GetComboListByCardID(999));
        Assert.Null(decks.GetComboVoById(5));
    }

    /// <summary>A third card would break it.</summary>
    [Fact]
    public void TheFinderOffersAComboOfSomeCardsWhileOnlyThoseAreLacking()
    {
        var pair = Combo(2, "101,102,103");
        pair.needCardNumber = 2;
        DeckProxy.skillGds = new() { ["2"] = pair };
        var decks = new DeckProxy();
        ApplicationFacade.Instance.RegisterProxy(decks);
        decks.GenerateCardComboList();
        DeckProxy.PlayerAllCardBaseIdCount = new() { [101] = 1, [103] = 1, [104] = 1, [105] = 1, [106] = 1 };

        Assert.Equal([2], Found(101, 104, 105));
        Assert.Empty(Found(101, 104, 105, 106));
        Assert.Empty(Found(101, 103));

        decks.AddPlayerBaseIdCardCount(103, -1);
        Assert.Empty(Found(101));

        static IEnumerable<int> Found(params int[] squad) =>
            new TeamEditorProxy().FindSquadAllTeamCombos(squad.Select(card => new DeckItemVO { baseId = card })).Select(combo => combo.skill);
    }

    private static SkillVO Combo(int id, string cards) => new() { skillId = id, whenTrigger = "Squadcombo", switchSpecial = cards };
}
