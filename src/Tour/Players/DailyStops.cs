using LocalServer.Deeds;
using LocalServer.Players;

namespace Tour.Players;

public sealed class DailyStops
{
    [Stop("daily.bonus")]
    private static void Bonus(Visit visit) =>
        visit.See<HomePanelView>().Given(player => player.Section<LoginBonus>().LastDay = 0).Tap("LeadAvatar").Menu("rewards").See<LoginRewardView>();

    [Stop("daily.bonus.received")]
    private static void Received(Visit visit)
    {
        Bonus(visit);
        visit.Tap("Collect").See<LoginRewardDetail_new>();
    }

    [Stop("daily.bonus.taken")]
    private static void Taken(Visit visit)
    {
        Received(visit);
        visit.Wait(1).Tap("Received").Wait(1);
    }

    [Stop("daily.strip")]
    private static void Strip(Visit visit)
    {
        var strip = Inventory.RewardStops.Add<LoginDayStripView>(visit);
        strip.SetActive(true);
        strip.InitRewardCard([.. Enumerable.Range(1, 7).Select(DayOf)], today: 3);
        strip.SetText(totalDays: 7, today: 3);
        strip.SetVIPCountdown(200_000);
    }

    [Stop("daily.strip.today")]
    private static void StripDetail(Visit visit)
    {
        Strip(visit);
        var strip = visit.Find<LoginDayStripView>();
        strip.StartRoutine(strip.WaitAndShowDetailScreen(DayOf(3), DayOf(4)));
        visit.Film(4.5f, 6);
    }

    [Stop("daily.card", Player = StartingState.Settled)]
    private static void FirstWeek(Visit visit) =>
        visit.Given(player => player.Section<FirstWeek>().DaysDrawn = 2).Tap("dailyReward/button").See<DailyRewardView>();

    [Stop("daily.card.combo", Player = StartingState.Settled)]
    private static void Combo(Visit visit)
    {
        FirstWeek(visit);
        visit.Tap("Draw").WaitFor(() => !visit.Find<DailyRewardView>().drawButton.isEnabled).Tap<DailyRewardItem>().See<ComboDetailView>();
    }

    [Stop("daily.quests", Player = StartingState.Settled)]
    private static void Quests(Visit visit) => visit.Given(player => player.Did(Deed.QuestStepTaken, 10)).Tap("Chain/Quests").See<DailyQuestView>();

    [Stop("daily.quests.swap", Player = StartingState.Settled)]
    private static void Swap(Visit visit)
    {
        Quests(visit);
        visit.Tap("Claim").WaitFor("@dailyquest.main.claimed").Tap("Tab3").Tap("Swap").Tap("@common.ok").Wait(1);
    }

    [Stop("daily.quests.help", Player = StartingState.Settled)]
    private static void Help(Visit visit)
    {
        Quests(visit);
        visit.Tap("QuestHelp").Wait(1);
    }

    [Stop("achievements")]
    private static void Achievements(Visit visit) => visit.Tap("Honours").See<AchievementView>().Wait(1);

    [Stop("achievements.claimed")]
    private static void Claimed(Visit visit)
    {
        Achievements(visit);
        visit.Tap("Claim").Wait(1);
    }

    [Stop("achievements.open", Player = StartingState.Settled)]
    private static void Open(Visit visit)
    {
        Achievements(visit);
        visit.Game.Drag(new Vector2(500, 200), new Vector2(0, 500));
        visit.Wait(3);
    }

    private static DailyBonusVO DayOf(int day) => new()
    {
        day = day,
        qny = 1,
        reward = day % 2 == 1
            ? new RewardVO { card = [GDSProxy.Instance.gds_GetDeckItemVO(day * 12)!] }
            : new RewardVO { extra = [new RewardBaseVO(GDS_TYPE.T_ITEM, day / 2, day)] },
    };
}
