using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Tests.Battle;

public sealed class ResolverTests
{
    private const int Strike = 1, LowerAttack = 6, Stun = 16, Poison = 17, Tangle = 23, Thunder = 48, Dodge = 50, Antidote = 52;

    [Fact]
    public void TheSameSeedGivesTheSameBattle()
    {
        var (self, other) = (Recruit(1), Recruit(2));
        string Record(int seed) => Resolver.Fight(self, other, Rules.Usual, seed).Record.ToJsonString();

        Assert.Equal(Record(7), Record(7));
        Assert.NotEqual(Record(7), Record(8));
    }

    [Fact]
    public void CardsCauseAllThatABattleCanShow()
    {
        string[] expected =
        [
            "roundHP", "attackFeedback", "skillFeedback", "passiveSkills", "showList", "extraAttack", "avoidMagicHurtDetail", "AvoidHurt",
            "stun", "silence", "freeze", "dodge", "TriggerPossibleAdd", "AntiProtect", "AntiRevive", "Imprecation", "Purify", "Dispel",
            "PurifyOne", "PurifyTwo", "PurifyThree", "PurifyFour", "PurifyFive", "DispelOne", "DispelTwo", "DispelThree",
            "StunThunder", "SilenceFireball", "FreezeIceArrow", "comboShouldRemove",
            "Rejuvenation", "Bleeding", "Poison", "Enrage", "Curse", "AvoidSkillHurt", "Divine",
            "ReviveType\":\"roundHP", "ReviveType\":\"combo", "ReviveType\":\"skill", "ReviveType\":\"defend",
        ];
        var missing = expected.ToList();

        for (int seed = 0; seed < 1000 && missing.Count > 0; seed++)
        {
            int strength = 2_000 << seed % 5;
            string rounds =
                Resolver.Fight(Recruit(seed, strength), Recruit(-seed - 5000, strength), Rules.Usual, seed).Record["rounds"]!.ToJsonString();
            missing.RemoveAll(word => rounds.Contains($"\"{word}\"", StringComparison.Ordinal));
        }

        Assert.Empty(missing);
    }

    [Fact]
    public void WhenTheRoundsRunOutTheAttackerHasLost()
    {
        var outcome = Resolver.Fight(Recruit(1, 20_000), Recruit(2), new Rules { Rounds = 5, OtherHealth = 1000, OtherAttack = 0.01 }, seed: 1);

        Assert.Equal((false, 5, "rival"), (outcome.Won, outcome.Rounds, (string?)outcome.Record["winner"]));
        Assert.All(outcome.SelfHealth, health => Assert.True(health > 0));
    }

    [Fact]
    public void InASeriesTheWinnerFightsOnWithItsWounds()
    {
        var battles = Resolver.Series([Recruit(1, 2_000), Recruit(2, 30_000)], [Recruit(3, 9_000), Recruit(4, 9_000)], Rules.Usual, seed: 1);

        Assert.Equal([false, true, true], battles.Select(battle => battle.Won));
        Assert.Equal(battles[0].OtherHealth, battles[1].Record["rivalSquads"]!.AsArray().Select(squad => (int)squad!["status"]!["HP"]!));
        Assert.Equal(battles[1].SelfHealth, battles[2].States[0].Self.Select(squad => squad.Health));
    }

    [Fact]
    public void ABossTakesNoLastingEffectAndIsNeverStunnedTwiceRunning()
    {
        var side = Recruit(1) with { Talents = [Stun, Stun, Stun, Thunder, Thunder, Thunder, Poison] };
        var boss = Boss.Of(7001, level: 1, strength: 100);
        boss.Health = boss.FullHealth = int.MaxValue;

        var outcome = Resolver.Fight(side, boss, Rules.Usual, seed: 1);

        var rounds = outcome.Record["rounds"]!.AsArray();
        var onBoss = rounds.SelectMany(round => round!["skills"]?.AsArray() ?? []).Where(skill => (string?)skill!["targetTeam"] == "boss").ToList();
        bool[] acts = [.. rounds.Where(round => (string?)round!["attackTeam"] == "boss").Select(round => (bool)round!["action"]!)];
        Assert.Contains(onBoss, skill => (int)skill!["skill"]! == Poison);
        Assert.All(onBoss, skill => Assert.Null(skill!["lastSkillDetail"]));
        Assert.Contains(false, acts);
        Assert.DoesNotContain((false, false), acts.Zip(acts.Skip(1)));
        Assert.Equal(int.MaxValue - outcome.Damage, outcome.OtherHealth[0]);
    }

    [Fact]
    public void SkillChanceFromEquipmentAlsoCountsForSkillsThatAnswer()
    {
        var (self, other) = (Recruit(1) with { Talents = [Strike] }, Recruit(2) with { Talents = [Dodge], SkillChance = 60 });

        var strikes = Casts(Strike, on: "rival", self, other, Rules.Usual);

        Assert.NotEmpty(strikes);
        Assert.All(strikes, strike => Assert.Equal(1, (int?)strike["passiveSkills"]?[0]!["skillDetail"]!["dodge"]));
    }

    [Fact]
    public void TheCureForWeaknessAlsoReachesSquadsWithoutWoundsAndOnlyWhileItHelps()
    {
        // These rivals have neither poison nor hexes, so weakness is all that there is to cure.
        var (self, other) = (Recruit(1) with { Talents = [Antidote] }, Recruit(3) with { Talents = [LowerAttack, Tangle] });

        var cures = Casts(Antidote, on: "self", self, other, new Rules { SelfAttack = 0.01, OtherAttack = 0.01 });

        Assert.NotEmpty(cures);
        Assert.All(cures, cure => Assert.True((int?)cure["skillDetail"]!["ATK"] > 0));
    }

    private static List<JsonNode> Casts(int skill, string on, Side self, Side other, Rules rules) =>
    [
        .. Enumerable.Range(0, 10)
            .SelectMany(seed => Resolver.Fight(self, other, rules, seed).Record["rounds"]!.AsArray())
            .SelectMany(round => round!["skills"]?.AsArray() ?? [])
            .OfType<JsonNode>()
            .Where(cast => (int)cast["skill"]! == skill && (string?)cast["targetTeam"] == on),
    ];

    private static Side Recruit(int seed, int strength = 6_000) => new(PartyMaker.Recruit(strength, Party.Squads, new Random(seed)));
}
