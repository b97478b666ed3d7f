using LocalServer.Deeds;
using LocalServer.Players;
using LocalServer.Vip.Ladder;

namespace Game.Tests.Player;

public sealed class DailyRewardTests : ClientTest
{
    private static DailyQuestView Quests => World.Root.GetAll<DailyQuestView>().Single();

    [Fact]
    public void TheBonusOfANewDayOpensByItselfOnceAndBeforeTheMorningsGift()
    {
        GoHome();
        Server.Skip(LocalServer.Time.Calendar.Day);
        Model<HomeProxy>()!.loadInfo(forceload: true);
        Game.WaitFor("Daily bonus");
        int gold = PlayerInfoProxy.GetPlayerInfo()!.gold;
        Assert.Contains("Gold", Game.Texts);
        Game.Step(1);
        Game.Tap("Collect");
        Game.WaitFor(() => PlayerInfoProxy.GetPlayerInfo()!.gold == gold + 2000);
        Assert.DoesNotContain("Collect", Game.Texts);

        Game.Step(1);
        Assert.Null(World.Find("GiftChest"));
        Game.Tap("Received");
        Game.Step(1);
        Assert.Contains("Daily bonus", Game.Texts);
        Game.Tap("CloseBonus");
        Game.WaitFor(() => World.Find("GiftChest") != null);
        Open(ApplicationFacade.MODULE_HOME);
        Game.Step(2);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Model<ModuleStackProxy>()!.PeekModule());
    }

    [Fact]
    public void AClaimMarksTheFirstStepAndSwapsRunOut()
    {
        GoHome();
        ChangePlayer(player => player.Did(Deed.QuestStepTaken, 12));
        Open(ApplicationFacade.MODULE_DAILY_QUEST);
        Game.WaitFor("Steps taken on quests: 10/10");
        Game.Step(1);
        Assert.False(Quests.refreshButton.isEnabled);
        Game.Tap("Claim");
        Game.WaitFor("Claimed");
        Assert.Equal([true, false, false, false, false], Quests.steps.Select(step => step.doneMark.Shown));

        Game.Step(1);
        Game.Tap("Tab2");
        for (int left = 2; left >= 0; left--)
        {
            int before = Quests.CurrentMission!.missionID;
            Swap();
            Game.Tap("OK");
            Game.WaitFor($"Swaps left: {left}/3");
            Assert.Equal(2, Quests.CurrentMission!.index);
            Assert.NotEqual(before, Quests.CurrentMission.missionID);
        }

        Swap();
        Game.Tap("Not now");
        Assert.Equal(3, Sent("DailyService.refresh").Count);

        // VIP time brings another one, without a look at home.
        Game.Step(1);
        Game.Tap("MoreSwaps");
        Game.WaitFor(() => Model<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_VIP);
        ChangePlayer(player => VipStanding.Add(player, experience: 1, days: 0));
        Game.Step(2);
        Game.Key(Key.Escape);
        Game.WaitFor("Swaps left: 1/4");

        void Swap()
        {
            Game.Step(1);
            Game.Tap("Swap");
            Game.Step(0.5f);
        }
    }

    [Theory]
    [InlineData(0, false, "R------")]
    [InlineData(3, false, "xxxR---")]
    [InlineData(3, true, "xxx----")]
    [InlineData(7, true, "xxxxxxx")]
    public void TheFirstWeekChecksItsDaysAndRingsTodays(int drawn, bool isTodayDrawn, string marks)
    {
        GoHome();
        ChangePlayer(
            player => (player.Section<FirstWeek>().DaysDrawn, player.Section<FirstWeek>().LastDay) = (drawn, isTodayDrawn ? player.Today : 0));
        Model<HomeProxy>()!.loadInfo(forceload: true);
        Game.Step(1);
        Open(ApplicationFacade.MODULE_DAILY_REWARD);
        var view = World.Root.GetAll<DailyRewardView>().Single();

        Assert.Equal(marks, string.Concat(view.days.Select(day => day.marks.checkMark.Shown ? 'x' : day.marks.goldenRing.Shown ? 'R' : '-')));
        Assert.Equal(!isTodayDrawn, view.drawButton.isEnabled);
    }

    [Fact]
    public void TheOpenFirstWeekHasTheNextDaysCard()
    {
        GoHome();
        ChangePlayer(player => (player.Section<FirstWeek>().DaysDrawn, player.Section<FirstWeek>().LastDay) = (1, player.Today));
        Model<HomeProxy>()!.loadInfo(forceload: true);
        Game.Step(1);
        Open(ApplicationFacade.MODULE_DAILY_REWARD);
        var view = World.Root.GetAll<DailyRewardView>().Single();
        Assert.False(view.drawButton.isEnabled);

        Server.Skip(LocalServer.Time.Calendar.Day);
        Send(ApplicationFacade.NEW_DAY);
        Game.WaitFor(() => view.drawButton.isEnabled);
    }
}
