using System.Reflection;
using LocalServer.Battle;
using LocalServer.Decks;
using Tour.Battle;

namespace Game.Tests.Battle;

/// <summary>
/// The client counts effects by itself and the server does so too. These tests play the server's battles on the real screen and
/// compare the numbers after every round.
/// </summary>
public sealed class ResolverPlaybackTests : BattleTest
{
    // The members and words of a record for which the screen does something of its own.
    private static readonly string[] Features =
    [
        "roundHP", "attackFeedback", "skillFeedback", "passiveSkills", "showList", "extraAttack", "avoidMagicHurtDetail", "AvoidHurt",
        "AvoidMagicHurt", "stun", "silence", "freeze", "dodge", "TriggerPossibleAdd", "AntiProtect", "AntiRevive", "Imprecation", "Purify", "Dispel",
        "PurifyOne", "PurifyTwo", "PurifyThree", "PurifyFour", "PurifyFive", "DispelOne", "DispelTwo", "DispelThree",
        "StunThunder", "SilenceFireball", "FreezeIceArrow", "comboShouldRemove",
        "Rejuvenation", "Bleeding", "Poison", "Enrage", "Curse", "AvoidSkillHurt", "Divine",
        "ReviveType\":\"roundHP", "ReviveType\":\"combo", "ReviveType\":\"skill", "ReviveType\":\"defend",
    ];

    private readonly HashSet<string> seenMarks = [];

    [Fact]
    public void TheScreenKeepsStepWithTheResolverThroughEveryKindOfSkill()
    {
        GoHome();
        FightingContext.Instance.PvpSpeed = 4;
        List<string> unplayed = [.. Features];
        string[] marks =
            [.. typeof(SkillMarks).GetFields(BindingFlags.Public | BindingFlags.Static).Select(field => field.GetValue(null)).OfType<string>()];

        for (int seed = 0; seed < 1000 && (unplayed.Count > 0 || !seenMarks.IsSupersetOf(marks)); seed++)
        {
            var battle = Resolver.Fight(Recruit(seed, seed), Recruit(-seed - 5000, seed), Rules.Usual, seed);
            string rounds = battle.Record["rounds"]!.ToJsonString();
            if (unplayed.Count > 0 && unplayed.RemoveAll(word => rounds.Contains($"\"{word}\"", StringComparison.Ordinal)) == 0)
                continue;

            Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, StagedBattles.Reply(battle));
            Follow(View<PlayerFightingPanelView>(), battle, seed);
        }

        Assert.Empty(unplayed);
        Assert.Empty(marks.Except(seenMarks));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void TheScreenKeepsStepWithTheResolverAgainstBosses(int speed)
    {
        GoHome();
        FightingContext.Instance.PvpSpeed = speed;
        for (int seed = 0; seed < 3 * speed; seed++)
        {
            var party = Recruit(seed, seed);
            var battle = Resolver.Fight(party, Boss.Of(kind: 7001 + seed * 7 % 40, level: 1, party.Party.Strength), Rules.Usual, seed);
            Send(ApplicationFacade.GET_BATTLE_INFO_OK, new PVEInfoVO { success = true, battle = StagedBattles.Read(battle) });
            Follow(View<BossFightingPanelView>(), battle, seed);
        }
    }

    [Fact]
    public void ASkippedBattleStandsInTheEndWhereItsRecordEnds()
    {
        GoHome();
        for (int seed = 0; seed < 12; seed++)
        {
            var battle = Resolver.Fight(Recruit(seed, seed), Recruit(-seed - 5000, seed), Rules.Usual, seed);
            Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, StagedBattles.Reply(battle));
            SkipAfter(seed, View<PlayerFightingPanelView>(), battle);
        }

        for (int seed = 0; seed < 12; seed++)
        {
            var party = Recruit(seed, seed);
            var battle = Resolver.Fight(party, Boss.Of(kind: 7001 + seed * 7 % 40, level: 1, party.Party.Strength), Rules.Usual, seed);
            Send(ApplicationFacade.GET_BATTLE_INFO_OK, new PVEInfoVO { success = true, battle = StagedBattles.Read(battle) });
            SkipAfter(seed, View<BossFightingPanelView>(), battle);
        }
    }

    // Weak and strong parties have other cards, and so other skills.
    private static Side Recruit(int seed, int tier) => new(PartyMaker.Recruit(2_000 << tier % 5, Party.Squads, new Random(seed)));

    private static string Shown(BaseForce force) => force is ArmyForce army
        ? string.Join(", ", army.armyViews.Select(squad => $"{squad.lb_hp.Text}/{squad.aniAtk.Get<Label>()!.Text}"))
        : ((BossForce)force).lb_bossHP.Text!;

    private static string Expected(BaseForce force, IReadOnlyList<Outcome.Numbers> squads) => force is ArmyForce
        ? string.Join(", ", squads.Select(squad => FormattableString.Invariant($"{squad.Health}/{squad.Attack}")))
        : Utils.IntToString(squads[0].Health);

    private void SkipAfter(float seconds, BaseFighting view, Outcome battle)
    {
        Game.Step(seconds);
        view.OnSkip();
        Game.WaitFor("Watch again", LongestBattle);
        string[] marks = ListMarks();

        Assert.Contains(battle.Won ? "Victory" : "Defeat", Game.Texts);
        var end = battle.States[battle.Rounds];
        Assert.Equal(
            $"after {seconds} s: {Expected(view.host, end.Self)} against {Expected(view.guest, end.Other)}",
            $"after {seconds} s: {Shown(view.host)} against {Shown(view.guest)}");

        // The same marks as after watching it all.
        FightingContext.Instance.PvpSpeed = 4;
        Game.Tap("Watch again");
        Game.WaitFor("Watch again", LongestBattle);
        FightingContext.ResetSpeed();
        Assert.Equal(marks, ListMarks());

        string[] ListMarks() => [.. view.Object.GetAll<Army>().Select(static squad => string.Join(' ', squad.Marks.Order()))];
    }

    private void Follow(BaseFighting view, Outcome battle, int seed)
    {
        Army[] squads = [.. view.Object.GetAll<Army>()];
        for (int round = 1; round <= battle.Rounds; round++)
        {
            Game.WaitFor(
                () =>
                {
                    seenMarks.UnionWith(squads.SelectMany(squad => squad.Marks));
                    return view.mRoundIndex == round;
                },
                LongestBattle);

            var state = battle.States[round];
            Assert.Equal(
                $"seed {seed}, round {round}: {Expected(view.host, state.Self)} against {Expected(view.guest, state.Other)}",
                $"seed {seed}, round {round}: {Shown(view.host)} against {Shown(view.guest)}");
        }

        Game.WaitFor(battle.Won ? "Victory" : "Defeat");
    }
}
