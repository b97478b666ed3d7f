using System.Globalization;
using LocalServer.Guild;
using LocalServer.Players;
using LocalServer.Pvp.Leagues;
using LocalServer.Pvp.Runs;
using LocalServer.Pvp.Teams;
using LocalServer.Rankings;
using LocalServer.Social.Post;

namespace Game.Tests.Pvp;

public sealed class LeagueTests : ClientTest
{
    public LeagueTests() => GoHome(StartingState.Rich);

    private static TournamentProxy Leagues => TournamentProxy.Instance!;

    private static string? Top => Model<ModuleStackProxy>()!.PeekModule();

    [Fact]
    public void GivingUpDuringThePicksEndsTheDraftAndNotTheGradedRun()
    {
        Enter(TournamentType.Grade_ARENA);
        Tap("BySeal");
        Send(ApplicationFacade.POP_MODULE_STACK);
        BeginDraft();
        Send(ApplicationConstants.RANDOM_ARENA_CANCEL);
        Tap("OK");
        Assert.Single(Sent("RandomArenaService.quit"));
        Assert.Empty(Sent("GradeArenaService.quit"));

        CloseGift();
        Assert.Equal(ApplicationFacade.GET_TOURNAMENT_LIST, Top);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void BehindTheRankingOnlyWhoTakesPartIsOfferedToGiveUp(bool takesPart)
    {
        Enter(TournamentType.Grade_ARENA);
        if (takesPart)
            Tap("BySeal");
        Send(ApplicationFacade.TOURNAMENT_MENU_OPTION_RANK);
        Game.Step(2);
        Open(ApplicationFacade.MODULE_PLAYER_INFO);
        Game.Step(2);
        Game.Key(Key.Escape);
        Game.Step(2);
        var button = World.FindComponent<ToolBarPanelView>()!.FindToolBarItemByTag(ApplicationConstants.RANDOM_ARENA_CANCEL);
        Assert.Equal(takesPart, button?.Object.Shown == true);
    }

    [Fact]
    public void ARefusedPickComesBackAndTheLastOneLeavesTouchAlive()
    {
        BeginDraft();
        foreach (string pick in new[] { "Option1", "Option1", "Combo1", "Combo1" })
            Tap(pick);
        Server.Trouble.Fail("RandomArenaService.choose", LeagueError.WrongStep, times: 1);
        Tap("Card1");
        Tap("OK");
        for (int pick = 0; pick < Draft.CardPicks; pick++)
            Tap("Card2");
        Assert.Equal(ApplicationFacade.MODULE_NEW_DECK_EDITOR, Top);
        Assert.True(Touch);

        // Saved twice: after the picks, and from the battlefield.
        SaveParty();
        Tap("Update");
        SaveParty();
        Send(ApplicationFacade.POP_MODULE_STACK);
        Assert.Equal(ApplicationFacade.GET_TOURNAMENT_LIST, Top);
    }

    [Fact]
    public void WhoIsAskedForALeaderFindsTheEmptiedSquadsCardsAgain()
    {
        BeginDraft();
        foreach (string pick in (string[])["Option1", "Option1", "Combo1", "Combo1", .. Enumerable.Repeat("Card1", Draft.CardPicks)])
            Tap(pick);
        Send(NewDeckEditPanelMediator.CLEAN_DECK);
        Send(ApplicationFacade.MENU_OPTION_3V3_DECK_SAVE);
        Tap("OK");
        Assert.Empty(Sent("RandomArenaService.editParty"));
        var editor = World.Root.GetAll<NewDeckEditPanelView>().Single();
        Assert.Contains(editor.cardPage.Object.GetAll<UICardPageItem>(), static tile => tile.GetInnerData() != null);
    }

    [Fact]
    public void TheDraftsEditorCanBeLeftAfterAnotherWindowHasGivenUpTheRun()
    {
        BeginDraft();
        foreach (string pick in (string[])["Option1", "Option1", "Combo1", "Combo1", .. Enumerable.Repeat("Card1", Draft.CardPicks)])
            Tap(pick);
        ChangePlayer(player => player.Section<RunBook>().Draft = null);
        Send(ApplicationFacade.MENU_OPTION_3V3_DECK_SAVE);
        Game.WaitFor("OK");
        Tap("OK");
        Game.WaitFor(() => Top == ApplicationFacade.GET_TOURNAMENT_LIST);
    }

    [Fact]
    public void TheEnrolmentCanBeClosedAfterAnotherWindowHasGivenUpTheRun()
    {
        BeginDraft();
        foreach (string pick in (string[])["Option1", "Option1", "Combo1", "Combo1", .. Enumerable.Repeat("Card1", Draft.CardPicks)])
            Tap(pick);
        SaveParty();
        ChangePlayer(player =>
        {
            player.Section<RunBook>().Draft = null;
            RunMode.Random.End(player);
        });
        Leagues.RefreshTournament(getNewRivals: false);
        Game.Step(2);
        Assert.Equal(ApplicationConstants.MODULE_RANDOM_ARENA, Top);
        Game.Key(Key.Escape);
        Game.Step(2);
        Assert.Equal(ApplicationFacade.GET_TOURNAMENT_LIST, Top);
    }

    [Fact]
    public void AFinishedRunLeadsBackToTheListHoweverLongItsRewardStaysOpen()
    {
        Enter(TournamentType.Grade_ARENA);
        Tap("BySeal");
        ChangePlayer(player => RunMode.Graded.RequireRun(player).Losses = RunMode.LoseLimit);
        Leagues.RefreshTournament(getNewRivals: false);
        Game.Step(125);
        CloseGift();
        Assert.Equal(2, Sent("GradeArenaService.enter").Count);
        Assert.Equal(ApplicationFacade.GET_TOURNAMENT_LIST, Top);
    }

    [Fact]
    public void RivalsChangeByThemselvesOnlyWhileTheLeagueIsOnScreen()
    {
        EnrolIn("league.open");
        Game.Step(122);
        Assert.Single(Sent("ArenaService.refreshGlobalArena"));
        Send(ApplicationFacade.POP_MODULE_STACK);
        Game.Step(122);
        Assert.Single(Sent("ArenaService.refreshGlobalArena"));
    }

    [Fact]
    public void ANewDayBringsNewBattles()
    {
        EnrolIn("league.open");
        ChangePlayer(player => player.Section<LeagueCareer>().Entries["league.open"].Count(player.Turn, hasWon: true));
        Leagues.RefreshTournament(getNewRivals: false);
        Game.WaitFor("9/10");
        Server.Skip(LocalServer.Time.Calendar.Day);
        Send(ApplicationFacade.NEW_DAY);
        Game.WaitFor("10/10");
    }

    [Fact]
    public void TheOpenListTurnsToTheNewSeason()
    {
        Open(ApplicationFacade.GET_TOURNAMENT_LIST);
        Game.Step(1);
        string season = World.Root.GetAll<TournamentLeagueListItem>()[0].label3v3.Text;
        Server.Skip(3 * LocalServer.Time.Calendar.Day);
        Send(ApplicationFacade.NEW_DAY);
        Game.WaitFor(() => World.Root.GetAll<TournamentLeagueListItem>()[0].label3v3.Text != season);
    }

    [Fact]
    public void OverwritingTheArchiveThatASideCameFromKeepsItsCards()
    {
        EnrolIn("league.wheel");
        Tap("EditGroups");
        Leagues.GetWheelWarArchives();
        Game.Step(1);
        Tap("Save this side here");
        Tap("Load");
        Send(ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_GROUP, 1);
        (DeckProxy.cardSlots[0], DeckProxy.cardSlots[1]) = (DeckProxy.cardSlots[1], DeckProxy.cardSlots[0]);
        int leader = DeckProxy.cardSlots[0]!.gid;
        Leagues.EditWheelWarArchive(0);
        Game.Step(1);
        // The second group is still being edited.
        Assert.Equal(leader, DeckProxy.cardSlots[0]!.gid);
        Send(ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_SAVE);
        Game.WaitFor(() => Top == ApplicationFacade.ENTER_TOURNAMENT);
        ChangePlayer(player => Assert.Equal(leader, player.Section<WheelWarGroups>().Attack[1].Leader!.Gid));
    }

    [Fact]
    public void GroupsThatAreEditedWhileTheSeasonEndsAreSaved()
    {
        EnrolIn("league.wheel");
        Tap("EditGroups");
        (DeckProxy.cardSlots[0], DeckProxy.cardSlots[1]) = (DeckProxy.cardSlots[1], DeckProxy.cardSlots[0]);
        int leader = DeckProxy.cardSlots[0]!.gid;
        Server.Skip(3 * LocalServer.Time.Calendar.Day);
        ChangePlayer(player =>
        {
            // By another window. The groups decide whom the player meets in the new season.
            WheelWar(player.Turn).Enrol(player);
            WheelWar(player.Turn).RequireEntry(player).Rivals.Clear();
        });
        Send(ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_SAVE);
        Game.WaitFor(DataStr.getString("error.10405"));
        Tap("OK");
        Game.WaitFor("Daily bonus");
        ChangePlayer(player =>
        {
            Assert.Equal(leader, player.Section<WheelWarGroups>().Attack[0].Leader!.Gid);
            Assert.NotEmpty(WheelWar(player.Turn).RequireEntry(player).Rivals);
        });

        static League WheelWar(LocalServer.Requests.Turn turn) => League.Present(turn).Single(league => league.Rules.IsWheelWar);
    }

    /// <summary>Else no save of the six parties would succeed any more.</summary>
    [Fact]
    public void CardsThatAnotherWindowHasSoldLeaveAllGroupsWithTheRefusal()
    {
        EnrolIn("league.wheel");
        Tap("EditGroups");
        int[] sold = [Join(), Join()];
        Send(ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_GROUP, 1);
        int own = Join();
        ChangePlayer(player => player.Section<CardCollection>().Cards.RemoveAll(card => sold.Contains(card.Gid)));
        Send(ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_SAVE);
        Game.WaitFor(DataStr.getString("error.10916"));
        Tap("OK");
        Game.WaitFor(() => !DeckProxy.cardMap.ContainsKey(sold[0]));
        Send(ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_SAVE);
        Game.WaitFor(() => Top == ApplicationFacade.ENTER_TOURNAMENT);
        ChangePlayer(player => Assert.Equal(
            [own], player.Section<WheelWarGroups>().Attack.SelectMany(group => group.Cards).Select(card => card.Gid).Intersect([own, .. sold])));

        int Join()
        {
            int place = DeckProxy.cardSlots.FindLastIndex(card => card is null or MirrorDeckItemVO);
            var card = Leagues.GetCardInList().First(card => !Leagues.IsDuplicated(card.baseId) && !Model<DeckProxy>()!.IsDuplicated(card.baseId));
            DeckProxy.cardSlots[place] = card;
            return card.gid;
        }
    }

    [Fact]
    public void TheGradedPartyIsLeftWithAQuestionOnlyWhenItHasChanged()
    {
        Enter(TournamentType.Grade_ARENA);
        Tap("BySeal");
        Tap("EditParty");
        Game.Key(Key.Escape);
        Game.Step(2);
        Assert.Equal(ApplicationFacade.ENTER_TOURNAMENT, Top);

        Tap("EditParty");
        Send(NewDeckEditPanelMediator.CLEAN_DECK);
        Game.Key(Key.Escape);
        Game.WaitFor(DataStr.getString("deck.leave"));
        Tap("OK");
        Game.WaitFor(() => Top == ApplicationFacade.ENTER_TOURNAMENT);
    }

    [Fact]
    public void ASavedSquadStandsInTheTeamsParty()
    {
        Reach(TeamMoments.Deployment);
        Leagues.Get3v3Party();
        Game.Step(2);
        Send(ApplicationFacade.TOURNAMENT_3V3_EDIT);
        Game.Step(2);
        var card = DeckProxy.cardSlots[0] = DeckProxy.cardMap.Values.First();
        Send(ApplicationFacade.MENU_OPTION_3V3_DECK_SAVE);
        Game.WaitFor(() => Sent("PvpFightingService.getParty").Count == 2);
        Game.Step(1);
        Assert.Equal(card.id, World.Root.GetAll<Tournament3v3Party>()[0].deckTable.GetSlots()[0].data?.id);
    }

    [Fact]
    public void GroupsThatCostTooMuchCanBeMadeCheaper()
    {
        const int Mana = 20;
        EnrolIn("league.wheel");
        Tap("EditGroups");
        ChangePlayer(player => player.Section<Vigour>().Mana.Limit = Mana);
        DeckProxy.cardSlots[1] = null;
        int cost = Model<DeckProxy>()!.CalculateTotalCost();
        Send(ApplicationFacade.MENU_OPTION_WHEEL_WAR_DECK_SAVE);
        Game.WaitFor(DataStr.getString("error.20216", 1, cost, Mana));
        Tap("OK");
        Assert.Equal(ApplicationFacade.MODULE_NEW_DECK_EDITOR, Top);
        Assert.Null(DeckProxy.cardSlots[1]);
    }

    [Fact]
    public void ASeasonThatEndsOnScreenPaysOnceAndTheNextOneCanBeEntered()
    {
        EnrolIn("league.open");
        ChangePlayer(player => Board.Of(player.Turn, "league.open").Add(player.Uid, 5));
        Game.Time.PassTo(new DateTimeOffset(2030, 5, 3, 23, 59, 0, TimeSpan.Zero));
        Game.WaitFor("This season has ended. Its rewards come by mail.", seconds: 190);
        Tap("OK");
        Game.WaitFor("Daily bonus");
        Restart();
        WaitForHome();
        ChangePlayer(player => Assert.Single(player.Section<Mailbox>().Attachments, parcel => parcel.Source == "ranking_league_open"));

        EnrolIn("league.open");
        Assert.True(World.Root.GetAll<TournamentRivalItem>().Count > 0);
    }

    [Fact]
    public void GemsEndARestAndAnEndedSeasonLeadsHome()
    {
        EnrolIn("league.open");
        ChangePlayer(player => player.Section<LeagueCareer>().Entries["league.open"].RestsUntil = player.Now + 100);
        Leagues.RefreshTournament(getNewRivals: false);
        Game.Step(1);
        var rival = World.Root.GetAll<TournamentRivalItem>()[0];
        Assert.False(rival.btn_battle.isEnabled);
        Assert.True(World.Root.GetAll<TournamentArenaView>()[0].comboIcons[0].ota_icon.Object.Shown);
        Tap("Restore");
        Assert.True(rival.btn_battle.isEnabled);

        Server.Trouble.Fail("VSService.getVSInfo", LeagueError.SeasonOver, times: 1);
        Tap("Battle");
        Tap("OK");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_HOME);
    }

    [Fact]
    public void TakingAnInvitationBackAsksFirst()
    {
        Reach(TeamMoments.Enrolment);
        Leagues.Enroll3v3("Tea Party");
        Game.Step(2);
        Game.Tap("Invite");
        Game.WaitFor("Invited");
        Tap("Invited");
        Assert.Empty(Sent("PvpFightingService.cancelInvite"));
        Tap("OK");
        Assert.Single(Sent("PvpFightingService.cancelInvite"));
        Assert.DoesNotContain("Invited", Game.Texts);
    }

    [Fact]
    public void WhoHasNoGuildIsToldThatTeamsNeedOne()
    {
        Reach(TeamMoments.LateComer);
        ChangePlayer(Guilds.Leave);
        Enter(TournamentType.TEAMS);
        Tap("Enrol");
        Game.WaitFor(DataStr.getString("teamLeague.noguild"));
        Tap("OK");
        Assert.DoesNotContain("OK", Game.Texts);
        Assert.Equal(ApplicationFacade.ENTER_TOURNAMENT, Top);
    }

    [Fact]
    public void ATeamsNewRivalsComeOnlyOnRequest()
    {
        Reach(TeamMoments.Battles);
        Enter(TournamentType.TEAMS);
        Game.Step(122);
        Send(ApplicationFacade.TOURNAMENT_MENU_OPTION_REFRESH);
        Game.Step(1);
        Assert.Empty(Sent("ArenaService.refreshGlobalArena"));
        World.Root.GetAll<RefreshPrompt>().Single().OnRefreshClick();
        Game.Step(1);
        Assert.Single(Sent("ArenaService.refreshGlobalArena"));
    }

    [Theory]
    [InlineData(new[] { 1, 2, 0 }, new[] { true, false, true }, 1)]
    [InlineData(new[] { 1, 0, 0 }, new[] { true, false, false }, 1)]
    [InlineData(new[] { 1, 1, 1 }, new[] { true, true, true }, 0)]
    public void APlayerEditsTheirOwnSquadOrElseAnOpenOne(int[] states, bool[] locked, int chosen)
    {
        var party = new Tournament3v3PartyVO { states = states };
        party.FixData();
        Assert.Equal(locked, party.locked);
        Assert.Equal(chosen, party.editIndex);
    }

    private void Reach(string moment) => Server.Reach(moment, int.Parse(ApplicationVO.uid!, CultureInfo.InvariantCulture));

    private void Tap(string target)
    {
        Game.Tap(target);
        Game.Step(2);
    }

    private void Enter(string id)
    {
        Open(ApplicationFacade.GET_TOURNAMENT_LIST);
        Game.Step(1);
        Leagues.enterTournamentArena(id);
        Game.Step(2);
    }

    private void EnrolIn(string key)
    {
        Enter(Utils.IntToString(Server.Do(turn => League.Present(turn).First(league => league.Rules.Key == key).Id)));
        Tap("Enrol");
    }

    private void BeginDraft()
    {
        Enter(TournamentType.RANDOM_ARENA);
        Tap("BySeal");
        Tap("OK");
    }

    private void SaveParty()
    {
        Send(ApplicationFacade.MENU_OPTION_3V3_DECK_SAVE);
        Game.Step(2);
        Assert.Equal(ApplicationFacade.ENTER_TOURNAMENT, Top);
    }

    private void CloseGift()
    {
        OpenGift();
        Game.WaitFor("Tap to go on");
        Game.Key(Key.Escape);
        Game.Step(2);
    }
}
