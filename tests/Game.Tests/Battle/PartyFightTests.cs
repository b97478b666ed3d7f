using LocalServer.Players;
using Tour.Battle;

namespace Game.Tests.Battle;

public sealed class PartyFightTests : BattleTest
{
    private const int BlowStep = 9;
    private const int RetreatStep = 12;

    [Theory]
    [InlineData("self rival self", "Victory", 1, 2)]
    [InlineData("self self -", "Victory", 1, 3)]
    [InlineData("self rival -", "Defeat", 2, 2)]
    public void ASeriesIsPlayedToItsLastBattleAndFlagsShowTheLosses(string winners, string result, int ownLosses, int rivalLosses)
    {
        GoHome();
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, Series(winners));

        Game.WaitFor("Watch again", LongestBattle);

        var view = View<PlayerFightingPanelView>();
        Assert.Contains(result, Game.Texts);
        Assert.Equal((ownLosses, rivalLosses), (Losses(view.selfFlags), Losses(view.rivalFlags)));
        Assert.All(view.Object.GetAll<Army>(), squad => Assert.Equal(0, squad.LocalPosition.Y));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(4, 1)]
    public void ASkipPlaysTheRunningRoundToItsEndAndLeavesOutTheRest(float seconds, int shownRounds)
    {
        GoHome();
        var battle = StagedBattles.Read(StagedBattles.Duel(seed: 1));
        var blow = new PkRound { attackTeam = "self", attackSquad = "squad1", defendSquad = "squad1", hurtHP = -1, roundHP = [-1, -1] };
        (battle.rounds, battle.winner) = ([blow, blow, blow], "self");
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, new PVPInfoVO { battle = battle });
        var victim = ((ArmyForce)View<PlayerFightingPanelView>().guest).armyViews[0];
        long health = victim.mLastHP;

        Game.Step(seconds);
        Game.Tap("Skip");
        Game.WaitFor(() => victim.mLastHP < health, LongestBattle);

        Assert.Equal(health - (shownRounds > 0 ? 1 : 3), victim.mLastHP);
        Game.WaitFor("Victory");
        Assert.Equal(health - 3, victim.mLastHP);
    }

    [Fact]
    public void WhoWillBeStruckStandsAheadOfTheLineUntilTheBlowIsOver()
    {
        GoHome();
        var battle = StagedBattles.Read(StagedBattles.Duel(seed: 1));
        battle.rounds = [new PkRound { action = true, attackTeam = "self", attackSquad = "squad2", defendSquad = "squad1", hurtHP = -1 }];
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, new PVPInfoVO { battle = battle });
        var rivals = ((ArmyForce)View<PlayerFightingPanelView>().guest).armyViews;
        var (victim, other) = (rivals[0], rivals[1]);
        long health = victim.mLastHP;

        Game.WaitFor(() => victim.mLastHP < health);
        Assert.True(victim.go_row.Position.Y < other.go_row.Position.Y);
        Game.Step(2);
        Assert.Equal(other.go_row.Position.Y, victim.go_row.Position.Y, tolerance: 0.001f);
    }

    [Fact]
    public void ABlowFlashesByItsOwnWeightAlsoWhenItIsAvoided()
    {
        GoHome();
        var battle = StagedBattles.Read(StagedBattles.Duel(seed: 1));
        battle.rounds = [.. new[] { -1, -9000, 0 }.Select(static health => new PkRound { action = true, attackTeam = "rival", hurtHP = health })];
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, new PVPInfoVO { battle = battle });
        var view = View<PlayerFightingPanelView>();

        float[] glows = [.. battle.rounds.Select((_, round) =>
        {
            Game.WaitFor(() => view.mRoundIndex == round && view.hurtMask!.IsRunning && view.hurtMask.Alpha > 0);
            return view.hurtGlow!.Alpha;
        })];

        Assert.True(glows[1] > glows[0]);
        Assert.Equal(glows[0], glows[2]);
    }

    [Theory]
    [InlineData("self", 960)]
    [InlineData("rival", 960)]
    [InlineData("self", 1059)]
    [InlineData("rival", 1059)]
    [InlineData("self", 1060)]
    [InlineData("rival", 1060)]
    [InlineData("self", 1280)]
    [InlineData("rival", 1280)]
    public void TheCardThatCastsStaysOnTheScreenClearOfFlagsAndButtons(string team, int width)
    {
        Screen.SetShape(width, 720);
        GoHome();
        var series = Series("self self");
        var (view, caster) = Cast(series, series.battles![0], team, squad: 2);
        Game.Step(0.5f);

        var card = Bounds.InWorld(caster.GetInChildren<Card>()!.Object);
        Assert.False(card.Overlaps(Bounds.InWorld(view.go_flags)));
        Assert.False(card.Overlaps(Bounds.InWorld(view.btnSkip)));
        Assert.True(Bounds.InWorld(caster.go_light.Object).Right <= (float)width / Screen.Height);
    }

    [Fact]
    public void BannersOfAComboAndItsAnswerAreGoneWhenACardStepsForward()
    {
        GoHome();
        FightingContext.Instance.PvpSpeed = FightingContext.Fastest;
        var reply = new PVPInfoVO { battle = Short("self") };

        var answer = new PkSkill { skill = 2, passiveTeam = "rival", passiveSquad = "squad1" };

        var (view, _) = Cast(reply, reply.battle, "self", squad: 0, combos: [new() { skill = 1, passiveSkills = [answer] }]);

        Assert.DoesNotContain(view.Object.GetAll<ArmySkill>(), static banner => banner.ani_blackTape.IsRunning);
    }

    [Fact]
    public void ASquadsNumberMakesWayForItsNextCardAndItsBannerGoesWhenItStepsBack()
    {
        GoHome();
        FightingContext.Instance.PvpSpeed = FightingContext.Fastest;
        var battle = Short("self");
        var casts = battle.selfSquads![0].cards!.ConvertAll(
            static card => new PkSkill { skill = 1, card = card!.id, skillFeedback = [new() { HP = -77 }] });
        battle.rounds =
        [
            new PkRound { attackTeam = "self", attackSquad = "squad1", hurtHP = -1, action = true, skills = casts[..2] },
            new PkRound { attackTeam = "self", attackSquad = "squad1", hurtHP = -1, action = true, combos = [new() { skill = 1 }] },
        ];
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, new PVPInfoVO { battle = battle });
        var view = View<PlayerFightingPanelView>();
        var squad = ((ArmyForce)view.host).armyViews[0];

        Game.WaitFor("-77");
        Game.WaitFor(() => squad.GetSoldierById(casts[1].card)!.go_light.IsRunning);
        Assert.DoesNotContain("-77", Game.Texts);

        Game.WaitFor(() => squad.GetInChildren<ArmySkill>()!.ani_blackTape.IsRunning);
        Game.WaitFor(() => view.m_devData.CurrentStep == RetreatStep);
        Assert.False(squad.GetInChildren<ArmySkill>()!.ani_blackTape.IsRunning);
    }

    [Fact]
    public void ASkillsBannerStaysUntilTheNextCardStepsForwardAndDuringTheBlow()
    {
        GoHome();
        FightingContext.Instance.PvpSpeed = 2;
        var battle = Short("self");
        var casts = battle.selfSquads![0].cards!.ConvertAll(static card => new PkSkill { skill = 1, card = card!.id });
        battle.rounds = [new PkRound { attackTeam = "self", attackSquad = "squad1", hurtHP = -1, action = true, skills = casts }];
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, new PVPInfoVO { battle = battle });
        var host = (ArmyForce)View<PlayerFightingPanelView>().host;
        var banner = host.skillPanel.ani_blackTape;

        Game.WaitFor(() => banner.IsRunning);
        Game.WaitFor(() => !banner.IsRunning);
        Assert.True(host.armyViews[0].GetSoldierById(casts[1].card)!.go_light.IsRunning);
        Game.WaitFor(() => View<PlayerFightingPanelView>().m_devData.CurrentStep == BlowStep);
        Assert.True(banner.IsRunning);
    }

    [Fact]
    public void ACastThatThePlayerQuickensIsOverWhenTheNextSquadActs()
    {
        GoHome();
        var reply = new PVPInfoVO { battle = Short("self") };
        var (view, caster) = Cast(reply, reply.battle, "self", squad: 0);
        Assert.True(caster.figure.IsRunning);
        Game.Tap("Accelerator");
        Game.Tap("Accelerator");

        Game.WaitFor(() => view.mRoundIndex == 1);

        Assert.False(caster.go_light.IsRunning);
        Assert.False(caster.figure.IsRunning);
        Assert.False(((ArmyForce)view.host).skillPanel.ani_blackTape.IsRunning);
    }

    [Fact]
    public void FiguresKeepTheirPicturesWhenWholeSquadsCastOneAfterAnother()
    {
        GoHome();
        var battle = StagedBattles.Read(StagedBattles.Duel(seed: 1));
        battle.rounds = [Everybody("self", battle.selfSquads!), Everybody("rival", battle.rivalSquads!)];
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, new PVPInfoVO { battle = battle });
        var casters = ((ArmyForce)View<PlayerFightingPanelView>().host).armyViews[0];

        Game.WaitFor(() => casters.Object.GetAll<ActingFigure>().Count > 0);
        Game.Step(1);

        var pictures = casters.Object.GetAll<ActingFigure>(hiddenToo: true).SelectMany(static figure => new[] { figure.art, figure.place });
        Assert.DoesNotContain(pictures, static picture => picture.texture!.Texture is { IsDiscarded: true });

        static PkRound Everybody(string team, List<ArmyVO> squads) => new()
        {
            action = true, attackTeam = team, attackSquad = "squad1", defendSquad = "squad1", hurtHP = -1,
            skills = squads[0].cards!.ConvertAll(card => new PkSkill { card = card!.id, targetTeam = team, targetSquad = ["squad1"] }),
        };
    }

    [Fact]
    public void ANewBattlesHealthBarsShowNothingOfWhatTheLastOneTook()
    {
        GoHome();
        var battle = StagedBattles.Read(StagedBattles.Duel(seed: 1));
        battle.rounds = [new PkRound { action = true, attackTeam = "self", attackSquad = "squad1", defendSquad = "squad1", hurtHP = -1 }];
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, new PVPInfoVO { battle = battle });
        var victim = ((ArmyForce)View<PlayerFightingPanelView>().guest).armyViews[0];
        long health = victim.mLastHP;
        Game.WaitFor(() => victim.mLastHP < health);

        battle.rivalSquads![0].status.HP /= 2;
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, new PVPInfoVO { battle = battle });
        Game.Step(1);
        Assert.Equal(health / 2, victim.mLastHP);
        Assert.InRange(victim.hpStat.lost.Value, 0, victim.hpStat.sliderValue);
    }

    [Fact]
    public void SkippingASeriesShowsItsFinalResult()
    {
        GoHome();
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, Series("rival rival self"));

        SkipToBanner();

        Assert.Contains("Victory", Game.Texts);
    }

    [Fact]
    public void ARecordWithoutAnEnvelopeIsPlayedAndWithoutPointsLeadsStraightBack()
    {
        GoHome();
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, new PVPInfoVO { battle = Short("self") });

        Game.WaitFor("Watch again");
        Continue();

        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
        Assert.True(Shows<HomePanelView>());
    }

    [Fact]
    public void WhatABattleBringsIsToldWithTheNextAnswer()
    {
        GoHome(StartingState.Rich);
        Meet(Weak, guard: StagedBattles.Recruit(seed: 1) with { HealthLeft = [1, 1, 1] });
        Game.Tap("Fight");
        Game.WaitFor(Shows<PlayerFightingPanelView>);
        Assert.DoesNotContain(Game.Texts, NamesTheBounty);

        SkipToBanner();
        Assert.DoesNotContain(Game.Texts, NamesTheBounty);
        Continue();
        Open(ApplicationFacade.MODULE_INBOX);
        Game.WaitFor(() => Game.Texts.Any(NamesTheBounty));

        static bool NamesTheBounty(string text) => text.Contains(" gold, ", StringComparison.Ordinal);
    }

    [Fact]
    public void AReplyWithoutABattleOpensNothing()
    {
        GoHome();

        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, new PVPInfoVO { success = true });

        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
    }

    [Fact]
    public void ACastleBattleAfterATowerBattleHasItsOwnBackgroundAndResult()
    {
        GoHome();
        Send(ApplicationFacade.GET_BATTLE_ROBOT_INFO_OK, new PVPInfoVO
        {
            battle = Short("rival"), bossTowerMapInfo = new() { battleBg = "duel_bg" },
        });
        Assert.Equal("duel_bg", MainContainer.lastBGPath);
        Game.WaitFor("Watch again");
        Continue();

        MainContainer.SetOTABackground("bg_battle");
        Send(ApplicationFacade.GET_CASTLE_SIEGE_ENCOUNTER_GARRISON_BATTLE_INFO_OK, new CastleSiegeEncounterBattleVO
        {
            battle = Short("self"),
            thirdResult = [new() { type = "basePoint", point = 30 }, new() { type = "dominationPoints", point = 7 }, new() { point = 37 }],
        });
        Assert.Equal("bg_battle", MainContainer.lastBGPath);
        Game.WaitFor("Watch again");
        Continue();

        Assert.Equal(PVPMode.PVP_CASTLE_GARRISON_ENCOUNTER, View<PVPResultViewNew>().pvpMode);
        Assert.Contains("37", Game.Texts);
    }

    [Fact]
    public void TheSpeedButtonGoesRoundAndShortensTheBattle()
    {
        GoHome();
        var reply = StagedBattles.Reply(StagedBattles.Duel(seed: 3));
        reply.battle!.rounds = reply.battle.rounds![..4];
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, reply);
        double slow = SecondsToBanner();

        Game.Tap("Watch again");
        Game.Step(1);
        Game.Tap("Accelerator");
        Game.Tap("Accelerator");
        Assert.InRange(SecondsToBanner(), 0, slow * 0.6);

        Game.Tap("Watch again");
        Game.Step(1);
        Game.Tap("Accelerator");
        Assert.True(FightingContext.Instance.IsNormalSpeed);
    }

    /// <summary>Plays a battle until its first card casts, the outermost one of a squad.</summary>
    private (PlayerFightingPanelView View, Soldier Caster) Cast(PVPInfoVO reply, BattleInfoVO battle, string team, int squad,
        List<PkSkill>? combos = null)
    {
        bool isOwn = team == BattleSides.Self;
        var cards = (isOwn ? battle.selfSquads : battle.rivalSquads)![squad].cards!;
        int card = cards[squad == 0 ? 0 : ^1]!.id;
        var cast = new PkSkill { skill = 1, card = card };
        var round = new PkRound { attackTeam = team, attackSquad = BattleSides.ParseSquadName(squad), combos = combos, skills = [cast] };
        battle.rounds = [round, round];
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, reply);

        var view = View<PlayerFightingPanelView>();
        var caster = ((ArmyForce)(isOwn ? view.host : view.guest)).armyViews[squad].GetSoldierById(card)!;
        Game.WaitFor(() => caster.go_light.IsRunning);
        return (view, caster);
    }

    private static int Losses(List<Sprite> flags) => flags.Count(flag => flag.SpriteName == "battle_state_grey");

    /// <summary>A battle of one round; "-" is a draw.</summary>
    private static BattleInfoVO Short(string winner)
    {
        var battle = StagedBattles.Read(StagedBattles.Duel(seed: 1));
        battle.rounds = battle.rounds![..1];
        battle.winner = winner.Trim('-');
        return battle;
    }

    private static PVPInfoVO Series(string winners) => new() { success = true, battles = [.. winners.Split(' ').Select(Short)] };

    private double SecondsToBanner()
    {
        double start = Clock.GameTime;
        Game.WaitFor("Watch again", LongestBattle);
        return Clock.GameTime - start;
    }
}
