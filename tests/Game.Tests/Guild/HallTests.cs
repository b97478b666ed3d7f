using System.Numerics;
using System.Text.Json.Nodes;
using LocalServer.Guild;
using LocalServer.Guild.Raids;
using LocalServer.Players;

namespace Game.Tests.Guild;

public sealed class HallTests : GuildClientTest
{
    private const string Leader = "guild.leader";

    [Fact]
    public void TheLeaderSwipesToTheAnnouncementAndWritesIt()
    {
        EnterHall(Leader);
        WriteAnnouncement("[FF0000]Tea at five");
        // The paper's edge lies beside the lines.
        var paper = See<GuildSlides>().dragInput.Get<TouchBox>()!.ScreenBox;
        Game.Tap(new Vector2(paper.Left + 5, paper.Bottom + 5));
        Tap("Post");

        Assert.Equal("[FF0000]Tea at five", StoredGuild!.Announcement);
        Assert.Single(Sent("GuildService.editAnnouncement"));

        // Another window changes it, and something is bought over the hall.
        Server.Do(turn => Guilds.Of(turn.Other(Uid))!.Announcement = "Cake at six");
        Open(ApplicationFacade.MODULE_SHOP);
        Send(ApplicationFacade.USER_INFO_UPDATE, PlayerInfoProxy.GetPlayerInfo());
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Equal("Cake at six", See<GuildSlides>().annuInput.Text);
        Assert.Equal(2, Sent("GuildService.getGuild").Count);
    }

    /// <summary>The guild reads only what was posted: by the button, or by Enter with Control.</summary>
    [Fact]
    public void AHalfWrittenAnnouncementIsNotPostedByTurningToSomethingElse()
    {
        EnterHall(Leader);
        string announced = See<GuildSlides>().annuInput.Text;
        WriteAnnouncement("Tea at");
        TextInput.Key(EditKey.Escape);
        Game.Step(1);
        Assert.Equal(announced, See<GuildSlides>().annuInput.Text);

        Write("Tea at five");
        TextInput.Key(EditKey.Enter, control: true);
        Game.Step(1);
        Assert.Null(TextField.Selected);
        Assert.Equal(("Tea at five", "Tea at five"), (StoredGuild!.Announcement, See<GuildSlides>().annuInput.Text));

        Write("Cake at");
        Tap("MembersTab");
        Assert.Equal("Tea at five", StoredGuild!.Announcement);
        Assert.Single(Sent("GuildService.editAnnouncement"));
    }

    [Fact]
    public void TheNextNameIsTypedInPlaceOfTheLast()
    {
        EnterHall(Leader);
        Tap("MembersTab", "Invite", "Guest");
        Game.Type("Maud");
        Tap("CloseInvitation", "Invite");
        Assert.Equal("Maud", See<GuildInviteView>().playerNameInput.Text);
        Tap("Guest");
        Game.Type("Bert");
        Assert.Equal("Bert", See<GuildInviteView>().playerNameInput.Text);
    }

    [Fact]
    public void OneLineFollowsTheOtherInTheGuildsChat()
    {
        EnterHall();
        Tap("ChatTab");
        Game.WaitFor(() => See<GuildChatView>().mInput.InputEnabled);
        Tap("GuildLine");
        Game.Type("Tea at five");
        Tap("SendGuildLine");
        Game.Type("Or at six");
        Assert.Equal("Or at six", See<GuildChatView>().mInput.InputField.Text);
    }

    [Fact]
    public void TheHallFollowsTheBattleWithoutLosingAHalfWrittenAnnouncement()
    {
        GoHome(StartingState.Rich);
        Server.Reach("guild.leader", Uid);
        Server.Skip(2 * 60 * 60);
        ChangePlayer(player =>
        {
            var diary = player.Turn.Record<LocalServer.GuildWar.Battlegrounds.WarDiary>(Guilds.Require(player).Id);
            diary.ChosenHour = (int)(player.Now / 3600 + 1) % 24;
        });
        Server.Skip(3600 - Server.Now.ToUnixTimeSeconds() % 3600 - 20);
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_GUILD);
        See<GuildMainView>();
        Assert.Contains("The battleground is staked out", Game.Texts);
        Game.Drag(All<GuildEventItem>()[2], new Vector2(220, 0));
        Game.Step(1);
        Tap("Announcement");
        Game.Type("Tea at");

        Game.WaitFor("Costs 20", seconds: 25);
        Game.Step(1);
        Game.Type(" five");
        Tap("Post");
        Assert.EndsWith("Tea at five", StoredGuild!.Announcement);
        Assert.Equal(2, Sent("GuildService.getGuild").Count);
    }

    /// <summary>The clock stands at noon.</summary>
    [Theory]
    [InlineData(3, "09:00")]
    [InlineData(20, "16:00")]
    [InlineData(47, "1 d ago")]
    public void TheNewsTellsTheTimeAndAfterADayTheDays(int hoursAgo, string expected)
    {
        GoHome();
        Assert.Equal(expected, GuildEventItem.GetDateSpan(Clock.UtcNow.ToUnixTimeSeconds() - hoursAgo * 3600));
    }

    [Fact]
    public void TheWarTabKnowsAChangedHourAtOnce()
    {
        EnterHall(Leader);
        Server.Skip(2 * 60 * 60);
        Send(ApplicationFacade.BACK_TO_GUILD_MAIN);
        Game.Step(1);
        Tap("ScheduleTab");
        var later = All<TimeItem>().Find(row => !row.box.IsChecked)!;
        string inForce = See<GuildSchedule>().ltitle.Text, before = WarTimes();
        Game.Tap(later);
        Assert.Equal(inForce, See<GuildSchedule>().ltitle.Text);
        Tap("Set this time");
        Assert.Contains("The battle time has been changed.", Game.Texts);
        Assert.NotEqual(inForce, See<GuildSchedule>().ltitle.Text);
        Tap("WarTab");
        Assert.NotEqual(before, WarTimes());

        static string WarTimes() => World.Root.GetInChildren<GuildNewMain>()!.lTime2.Text;
    }

    [Fact]
    public void ARaidThatTheLeaderBeginsShowsByItself()
    {
        EnterHall();
        Tap("BossTab", "EnterRaids");
        See<MapListItemView>();
        Tap("The Deep Pits");
        See<GuildBossListItem>();
        Assert.DoesNotContain(All<GuildBossListItem>(), IsRunning);

        Game.WaitFor(() => All<GuildBossListItem>().Exists(IsRunning), 70);

        static bool IsRunning(GuildBossListItem row) => row.bossVO!.status == GuildBossVO.Running;
    }

    [Fact]
    public void AfterARefusalTheRaidsListShowsTheOneThatRuns()
    {
        EnterHall(Leader);
        Tap("BossTab", "EnterRaids");
        See<MapListItemView>();
        Tap("The Deep Pits");
        See<GuildBossListItem>();
        ChangePlayer(player => GuildRaids.Unleash(player, RaidBoss.All[0]));
        Tap("Unleash", "OK");
        Assert.Contains(All<GuildBossListItem>(), row => row.bossVO!.status == GuildBossVO.Running);
    }

    [Fact]
    public void WhoUnleashesABossFurtherDownFindsItsRaidInSight()
    {
        EnterHall(Leader);
        Tap("BossTab", "EnterRaids");
        See<MapListItemView>();
        Tap("The Deep Pits");
        Game.Drag(See<GuildBossListItem>(), new Vector2(0, 300));
        Game.Step(1);
        Tap("Unleash");
        See<GuildBossView>();
        Game.Key(Key.Escape);
        See<GuildBossListView>();
        Game.WaitFor("Join");
    }

    [Fact]
    public void TheRaidsListStaysWhereItIsWhenTheNextBossMayBeUnleashed()
    {
        EnterHall(Leader);
        ChangePlayer(player =>
        {
            var raid = GuildRaids.Unleash(player, RaidBoss.All[0]);
            GuildRaids.End(player.Turn, Guilds.Require(player), raid);
            raid.EndedAt -= GuildRaids.RestSeconds - 20;
        });
        Tap("BossTab", "EnterRaids");
        See<MapListItemView>();
        Tap("The Deep Pits");
        Game.Drag(See<GuildBossListItem>(), new Vector2(0, 300));
        Game.Step(1);
        float place = See<GuildBossListView>().dragPanel.LocalPosition.Y;
        Game.WaitFor(() => !All<GuildBossListItem>().Exists(row => row.bossVO!.isInCoolDown), 30);
        Game.Step(1);
        Assert.Equal(place, See<GuildBossListView>().dragPanel.LocalPosition.Y);
    }

    [Fact]
    public void AFoundersFlagOutlivesTheHomeScreenThatShowedItToo()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player =>
        {
            Guilds.Leave(player);
            Guilds.Found(player, "Teapots");
        });
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_GUILD);
        var hall = See<GuildMainView>();
        Game.WaitFor(() => hall.guildMainInfo.guildFlag.texture?.Texture is { IsDiscarded: false });
    }

    [Fact]
    public void TheRaidTabLeadsToTheGuildsCityAlsoFromTheNightmare()
    {
        EnterHall();
        PlayerSettingsProxy.crtQuestMode = QuestMode.EQM_Nightmare;
        Tap("BossTab", "EnterRaids");
        See<MapListItemView>();
        Tap("The Deep Pits");
        See<GuildBossListItem>();
    }

    [Theory]
    [InlineData(10, false)]
    [InlineData(15, true)]
    public void TheFirstStepTowardsTheWarLeadsToItsDrillOnceThePlayerCanFight(int level, bool isDrilled)
    {
        const int drill = 24;
        GoHome(StartingState.Rich);
        Server.Reach("guild.member", Uid);
        ChangePlayer(player =>
        {
            player.Section<Progress>().Level = level;
            player.Section<Profile>().Tutorial &= ~(1 << drill);
        });
        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_GUILD);
        See<GuildMainView>();
        Tap("BaseTab", "EnterBase");
        Game.Step(1);
        Assert.Equal(isDrilled, FTEProxy.IsInFTEStage());
        if (!isDrilled)
            See<GvGBuilding>();
    }

    [Fact]
    public void AnEndedPeriodIsAskedForOnce()
    {
        Server.Trouble.Change(
            "GuildService.getGuild", reply => reply["gvgInfo"] = new JsonObject { ["period"] = GvGPeriod.Match, ["surpluseTime"] = 4 });
        EnterHall();
        Server.Trouble.Delay("GuildService.getGuild", TimeSpan.FromSeconds(15));
        Game.Step(12);
        Assert.Equal(2, Sent("GuildService.getGuild").Count);
    }

    [Fact]
    public void TheLeaderRemovesAMemberAndHandsTheGuildOver()
    {
        EnterHall(Leader);
        Tap("MembersTab");
        int removed = Choose(GuildMemberType.MEMBER);
        Tap("Remove", "OK");
        Assert.Null(StoredGuild!.Member(removed));

        int heir = Choose(GuildMemberType.OFFICER);
        Tap("Promote", "OK");
        Assert.Equal(heir, StoredGuild.Leader.Uid);

        Choose(GuildMemberType.LEADER);
        Assert.Empty(Game.Texts.Intersect(["Promote", "Demote", "Remove"]));
        Choose(GuildMemberType.MEMBER);
        Assert.Equal(["Remove"], Game.Texts.Intersect(["Promote", "Demote", "Remove"]));
    }

    [Fact]
    public void AfterAProfileTheMembersStandAsTheirMenuSays()
    {
        EnterHall();
        Tap("MembersTab", "RankBy", "Might, all time", "Profile");
        Game.Key(Key.Escape);
        var page = See<GuildMembersPageView>();
        Assert.Equal("Level", page.guildRankTypeList.Selection);
        Assert.All(All<GuildMemberScrollViewItem>(), row => Assert.Equal(Utils.IntToString(row.vo.level), row.mightLabel.Text));
    }

    [Fact]
    public void AMemberIsStillChosenAfterTheirProfile()
    {
        EnterHall();
        Tap("MembersTab");
        int chosen = Choose(GuildMemberType.OFFICER);
        Tap("Profile");
        Game.Key(Key.Escape);
        See<GuildMembersPageView>();
        Assert.Equal(chosen, Assert.Single(All<GuildMemberScrollViewItem>(), row => row.hightLightBGSprite.Object.Shown).vo.uid);
        Tap("Profile");
    }

    [Fact]
    public void APracticeFightLeadsBackToTheHall()
    {
        EnterHall();
        Tap("MembersTab");
        Choose(GuildMemberType.LEADER);
        Tap("Spar");
        See<VersusAnimView>();
        Game.Step(3);
        Tap("Fight");
        Game.WaitFor("Skip");
        Game.Step(3);
        Tap("Skip");
        Game.WaitFor("Continue", 600);
        Game.Step(2);
        Tap("Continue");
        See<GuildMembersPageView>();
    }

    [Fact]
    public void OptionsAreSavedWhenThePageIsLeftUnlessTheTitlesAreWrong()
    {
        EnterHall(Leader);
        Tap("OptionsTab", "HallTab", "OptionsTab");
        See<GuildOptionsPageView>().titleInputGroup[0].Text = "Officer";
        Tap("HallTab", "OK", "OptionsTab");
        Assert.Empty(Sent("GuildService.saveOption"));

        See<GuildOptionsPageView>().titleInputGroup[0].Text = " Chief ";
        See<GuildOptionsPageView>().descInput.Text = "Tea for all";
        Tap("Invitation", "CloseHall");
        Game.Step(1);

        var guild = StoredGuild!;
        Assert.Equal((JoinRule.Invite, "Tea for all"), (guild.JoinRule, guild.Description));
        Assert.Equal(new Dictionary<GuildRank, string> { [GuildRank.Leader] = "Chief" }, guild.Titles);
    }

    [Fact]
    public void ClosingTheGameSavesWhatTheLeaderHasFinishedAndPublishesNothingHalfWritten()
    {
        EnterHall(Leader);
        string announced = StoredGuild!.Announcement;
        WriteAnnouncement("Tea at");
        World.Quit();
        Assert.Equal(announced, StoredGuild!.Announcement);

        Game.Step(1);
        Tap("Post", "OptionsTab");
        var page = See<GuildOptionsPageView>();
        page.descInput.Text = "Tea for all";
        Tap("Invitation");
        page.titleInputGroup[0].Select();
        TextInput.Type("Chi");
        World.Quit();
        var guild = StoredGuild!;
        Assert.Equal((JoinRule.Invite, "Tea for all"), (guild.JoinRule, guild.Description));
        Assert.Empty(guild.Titles);
    }

    [Theory]
    [InlineData(false, "OptionsTab", "Leave", "OK")]
    [InlineData(true, "MembersTab")]
    [InlineData(true, "GiftsTab")]
    [InlineData(true, "OptionsTab")]
    public void WhoLeavesOrWasRemovedEndsAtHomeAndOnlyTheLatterIsTold(bool wasRemoved, params string[] taps)
    {
        EnterHall();
        if (wasRemoved)
            ChangePlayer(Guilds.Leave);
        Tap(taps);
        See<HomePanelView>();
        Assert.Null(StoredGuild);
        Assert.Equal(wasRemoved, Game.Texts.Contains("You no longer belong to this guild."));
    }

    [Fact]
    public void WhoIsRemovedOnTheBattlegroundFindsTheWayHome()
    {
        EnterHall();
        Tap("EnterBattleground");
        See<GVGBattleGroundView>();
        Game.WaitFor(() => Touch);
        ChangePlayer(Guilds.Leave);
        Game.Key(Key.Escape);
        See<HomePanelView>();
        Assert.Equal([ApplicationFacade.MODULE_HOME], Stack);
    }

    [Fact]
    public void ChestsAreCollectedUntilNoneIsLeft()
    {
        EnterHall();
        Tap("GiftsTab");
        List<GuildGiftItem> ready = [.. All<GuildGiftItem>().Where(row => row.collectBtn.isEnabled)];
        Assert.Equal([1, 2, 6], ready.Select(row => row.ivo.id));
        foreach (var row in ready)
        {
            Game.Tap(row.collectBtn);
            Assert.NotEmpty(See<GuildChestGiftView>().scrollParent.Object.GetAll<ChestRewardsItem>());
            Tap("OK");
            Assert.False(row.collectBtn.isEnabled);
        }
    }

    [Fact]
    public void ARankingIsAskedForOnlyWhenItChanges()
    {
        EnterHall();
        Tap("RankingTab", "ByMight", "RankBy", "This week", "RankBy");
        See<GuildLeaderboardMightPageView>().guildRankTypeList.Selection = "This week";
        Game.Step(1);

        Assert.Equal(["5", "1", "2"], Sent("GuildService.lookupGuild").Select(form => form["searchType"]));
        Assert.Equal(16, See<GuildList>().Rows.Count);
    }

    [Fact]
    public void ARefusedCrestCanBeEditedAndANobleOneCostsALicence()
    {
        EnterHall(Leader);
        ChangePlayer(player => player.Pay(Goods.Item(14, player.Section<Backpack>()[14])));
        ChangePlayer(player => player.Give(Goods.Item(14)));
        Model<ItemProxy>()!.GetItemsConfig();
        Game.Step(1);
        Tap("EditCrest");
        See<GuildEditCrestView>();
        Tap("Noble");
        Game.Tap(All<CrestStyleItem>().Single(cell => cell.Id == 8));
        Server.Trouble.Fail("GuildService.editCrest", GuildError.RankTooLow, times: 1);
        Tap("SaveCrest", "Cheer", "OK");
        Assert.Equal(8, All<CrestStyleItem>().Single(cell => cell.BeChosen).Id);

        Tap("SaveCrest", "Cheer");
        See<GuildMainView>();
        Assert.Equal(8, StoredGuild!.Crest.Style);
        Assert.False(GuildEditCrestView.HasCrestItem);
    }

    [Fact]
    public void WhoCannotPayForANobleCrestIsLedToTheGemsBeforeItIsCheered()
    {
        EnterHall(Leader);
        ChangePlayer(player => player.Pay(Goods.Item(14, player.Section<Backpack>()[14]), Goods.Gems(player.Section<Purse>().Count(player, 6))));
        Model<ItemProxy>()!.GetItemsManifest(ApplicationVO.uid, ApplicationVO.world);
        Game.Step(1);
        Tap("EditCrest");
        See<GuildEditCrestView>();
        Tap("Noble");
        Game.Tap(All<CrestStyleItem>().Single(cell => cell.Id == 8));
        Tap("SaveCrest", "Buy");
        Game.WaitFor("Purchases count towards VIP");
        Game.Key(Key.Escape);
        Assert.Equal(8, See<GuildEditCrestView>().crestItem.StyleID);
        Assert.Empty(All<GuildCrestCheer>());
    }

    [Fact]
    public void TheHallShowsTheClassThatWasChosenMeanwhile()
    {
        EnterHall();
        var before = See<GuildMainView>().classIcon.texture?.Texture;
        int other = All<GuildMainView>()[0].mGetVO!.myClass % 4 + 1;
        Model<ClassesProxy>()!.SwitchClass(other);
        See<ClassView>();
        Game.Key(Key.Escape);
        Assert.NotEqual(before, See<GuildMainView>().classIcon.texture?.Texture);
    }

    [Fact]
    public void ATapOnAClassShowsThatClass()
    {
        EnterHall();
        for (int place = 0; place < 4; place++)
        {
            Tap("ClassTab");
            var tapped = All<MainClassItem>()[place];
            Game.Tap(tapped);
            Assert.Equal(tapped.lblName.Text, See<ClassView>().classNameLabel.Text);
            Game.Key(Key.Escape);
            See<GuildMainView>();
        }
    }

    [Fact]
    public void TheFeedWordsItsEventsWithoutChangingThem()
    {
        GoHome();
        (int Type, string Actors, string? Sentence)[] cases =
        [
            (GuildEventType.GUILD_PROMOTE, "Ann,Bo,2", "Ann promoted Bo to Officer."),
            (GuildEventType.GUILD_JOIN_RULE_CHANGE, "Ann,3", "Ann changed who may join: By invitation."),
            (GuildEventType.GVG_LEAGUE_CHANGE, "2,3", "The guild rose from the Bronze League to the Silver League."),
            (GuildEventType.GVG_LEAGUE_CHANGE, "3,2", "The guild fell from the Silver League to the Bronze League."),
            (GuildEventType.GVG_LEAGUE_CHANGE, "x,2", null),
            (GuildEventType.GUILD_DEMOTE, "Ann", null),
        ];
        Assert.All(cases, known =>
        {
            var happened = new GuildEvent { type = known.Type, actor = [.. known.Actors.Split(',')] };
            Assert.Equal(known.Sentence, GuildEventItem.Sentence(happened)?.Replace("[FFE9A0]", "").Replace("[-]", ""));
            Assert.Equal(known.Actors, string.Join(',', happened.actor));
        });
    }

    private int Choose(int memberType)
    {
        var row = All<GuildMemberScrollViewItem>().First(row => row.vo.memberType == memberType);
        Game.Tap(row);
        Game.Step(0.5f);
        return row.vo.uid;
    }

    private void WriteAnnouncement(string text)
    {
        Game.Drag(All<GuildEventItem>()[2], new Vector2(220, 0));
        Game.Step(1);
        Write(text);
    }

    private void Write(string text)
    {
        Tap("Announcement");
        TextField.Selected!.Clear();
        Game.Type(text);
    }
}
