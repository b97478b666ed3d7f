using System.Numerics;
using Tour.Battle;

namespace Game.Tests.Battle;

/// <summary>The rules of a squad that the numbers of a whole battle don't show: marks, and what floats up.</summary>
public sealed class SquadTests : BattleTest
{
    private readonly Army squad;

    public SquadTests()
    {
        GoHome();
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, StagedBattles.Reply(StagedBattles.Duel(seed: 1)));
        var view = View<PlayerFightingPanelView>();
        view.SetBattleData(new BattleInfoVO
        {
            selfSquads = [new ArmyVO { cards = view.data.selfSquads![0].cards, status = new() { ATK = 100, HP = 400, maxHP = 500 } }],
        });
        squad = ((ArmyForce)view.host).armyViews[0];
    }

    [Theory]
    [InlineData(-900, 0, "-900")]
    [InlineData(300, 500, "+300")]
    public void HealthStopsAtItsLimitsButTheWholeChangeIsShown(int change, int health, string number)
    {
        Cast(new() { HP = change });
        Game.Step(0.2f);

        Assert.Equal(health, squad.mLastHP);
        Assert.Contains(number, Game.Texts);
    }

    [Fact]
    public void WhatABlowTookCanBeSeenAlsoWhenTheOneBeforeHasJustRunOut()
    {
        squad.UpdateHP(-100, showsNumber: false);
        Game.Step(0.8f);
        squad.UpdateHP(-100, showsNumber: false);
        Game.Step(0.35f);
        Assert.InRange(squad.hpStat.lost.Value, 0.6f, 0.7f);

        Game.Step(1);
        Assert.Equal(0, squad.hpStat.lost.Value);
    }

    [Fact]
    public void ACutOfMoreThanTheAttackGivesBackOnlyWhatItTook()
    {
        Cast(new() { ATK = -250 });
        Assert.Equal(0, squad.mLastATK);

        squad.AttackClearup();

        Assert.Equal(100, squad.mLastATK);
        Assert.Empty(squad.Marks);
    }

    [Fact]
    public void ADodgeKeepsOffDamageAndAttackChangesButNotAStun()
    {
        var dodge = new PkSkill { targetSquad = ["squad1"], skillDetail = new() { dodge = 1 } };

        squad.PlayAniSkill(new PkSkill { skillDetail = new() { HP = -50, ATK = -20, stun = 1 }, passiveSkills = [dodge] });

        Assert.Equal((400, 100), (squad.mLastHP, squad.mLastATK));
        Assert.Equal([SkillMarks.Stun], squad.Marks);
    }

    [Fact]
    public void ASkillShieldTakesAsManyHindrancesAsItHasChances()
    {
        squad.PlayAniSkill(new PkSkill { subType = "AvoidSkillHurt", lastSkillDetail = new() { lastRound = 5, lastChance = 2 } });

        Cast(new() { stun = 1 });
        Assert.Equal([SkillMarks.SkillShield], squad.Marks);
        Cast(new() { freeze = 1 });
        Assert.Empty(squad.Marks);
        Cast(new() { silence = 1 });
        Assert.Equal([SkillMarks.Silence], squad.Marks);
    }

    [Fact]
    public void MarksEndEachAtTheirOwnMoment()
    {
        Cast(new() { stun = 1, AvoidHurt = 1, Imprecation = 2, AntiRevive = 2 });

        squad.AttackClearup();
        Assert.Equal([SkillMarks.AvoidHurt, SkillMarks.Imprecation, SkillMarks.AntiRevive], squad.Marks);
        squad.DefendClearup(avoided: true);
        squad.AttackClearup();
        Assert.Equal([SkillMarks.AvoidHurt, SkillMarks.Imprecation], squad.Marks);
        squad.DefendClearup(avoided: false);
        Assert.Equal([SkillMarks.Imprecation], squad.Marks);
        Cast(new() { PurifyTwo = 1 });
        Assert.Empty(squad.Marks);
    }

    [Fact]
    public void OnlyCardsFallAndTheyGetUpTheShortWay()
    {
        var view = View<PlayerFightingPanelView>();
        view.data.selfSquads![0].cards!.RemoveRange(2, 2);
        view.SetBattleData(view.data);
        var places = squad.soldierRoot.GetAll<Soldier>();

        squad.UpdateHP(-900, showsNumber: true);
        Game.Step(2);
        Assert.Equal([true, true, false, false], places.Select(static place => place.go_cracks.Active));

        squad.UpdateHP(300, showsNumber: true);
        for (int frame = 0; frame < 10; frame++)
        {
            Game.Step();
            Assert.All(places, static place => Assert.InRange(place.go_card.Up.Y, 0.9f, 1.1f));
        }
    }

    [Fact]
    public void ABattleThatBeginsInTheMiddleOfADeadlyBlowShowsNothingOfIt()
    {
        var view = View<PlayerFightingPanelView>();
        var (host, guest) = (view.host.LocalPosition, view.guest.LocalPosition);
        squad.Defend(Color.White);
        squad.UpdateHP(-900, showsNumber: true);
        Game.Step(0.1f);
        Assert.NotEqual(host, view.host.LocalPosition);

        view.SetBattleData(view.data);
        Game.Step(2);

        Assert.Equal((host, guest), (view.host.LocalPosition, view.guest.LocalPosition));
        Assert.False(squad.go_fallen.Active || squad.danger.IsRunning);
        Assert.All(view.furniture, static panel => Assert.Equal(1, panel.Alpha));
        Assert.All(squad.soldierRoot.GetAll<Soldier>(), static card =>
            Assert.Equal((Vector3.Zero, false), (card.go_card.LocalAngles, card.go_cracks.Active)));
    }

    [Fact]
    public void EveryCardWithStarsCanShowThatItHasFullyEvolved() => Assert.All(
        World.Root.GetAll<Card>(hiddenToo: true).Where(static card => card.go_starlist != null), static card => Assert.NotNull(card.superStar));

    private void Cast(PkSkillShowList values) => squad.PlayAniSkill(new PkSkill { skill = 1, skillDetail = values });
}
