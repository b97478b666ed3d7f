using LocalServer.Deeds;
using LocalServer.Events.DailyChests;

namespace Tour.Events;

/// <summary>Both flip boards, the pumpkin, the daily chest and the survey.</summary>
public sealed class FestivalStops
{
    /// <summary>Taps the home screen's icon of this type of event.</summary>
    public static Visit TapIcon(Visit visit, int type) => visit.Tap<HomeEventInfo>(icon => icon.eventInfo?.eventType == type);

    [Stop("festival.autumn", Moment = "festival.autumn")]
    private static void Autumn(Visit visit) => OpenBoard(visit).Wait(2);

    [Stop("festival.autumn.flip", Moment = "festival.autumn")]
    private static void Flip(Visit visit)
    {
        Autumn(visit);
        visit.Tap<FestivalItem>(tile => tile.CanBeTapped).Film(3);
        FinishRound(visit);
    }

    [Stop("festival.autumn.help", Moment = "festival.autumn")]
    private static void Help(Visit visit) => OpenBoard(visit).Menu("help").WaitFor("@festival.help.title").Wait(1);

    [Stop("festival.winter", Moment = "festival.winter")]
    private static void Winter(Visit visit) => OpenBoard(visit).Wait(2);

    [Stop("festival.winter.fire", Moment = "festival.winter")]
    private static void Fire(Visit visit)
    {
        Winter(visit);
        while (World.Root.GetAll<FestivalReward>().Any(step => step.isOpposite))
        {
            visit.Tap<FestivalItem>(tile => tile.CanBeTapped).Wait(2);
            FinishRound(visit);
        }
    }

    [Stop("festival.pumpkin", Moment = "festival.autumn")]
    private static void Pumpkin(Visit visit) =>
        visit.Drag("Pumpkin", new Vector2(-40, 0)).Wait(1).Tap("Pumpkin").WaitFor(() => visit.Find<HalloweenModule>().tweener.Object.Shown).Wait(1);

    [Stop("festival.pumpkin.trade", Moment = "festival.autumn")]
    private static void Trade(Visit visit)
    {
        Pumpkin(visit);
        ProxyManager.GetProxy<HalloweenProxy>()!.GetNextItemByType(HalloweenData.HalloweenItemVO.Exchange);
        visit.WaitFor("@pumpkin.button.treat").Wait(1);
    }

    [Stop("festival.chest", Moment = "festival.winter")]
    private static void Chest(Visit visit) => TapIcon(visit, 10).See<DailyChestItem>().Wait(1);

    [Stop("festival.chest.price")]
    private static void ChestPrice(Visit visit)
    {
        Chest(visit.Given(player => player.Section<ChestCalendar>().LastFreeDay = player.Today));
        visit.Tap<DailyChestItem>(chest => chest.go_today.Active).WaitFor("@common.cancel");
    }

    [Stop("festival.chest.opened")]
    private static void ChestOpened(Visit visit)
    {
        Chest(visit);
        visit.Tap<DailyChestItem>(chest => chest.go_today.Active).OpenGift().WaitFor("@cardBingo.hint.cardClaim");
    }

    [Stop("festival.survey", Moment = "survey")]
    private static void Survey(Visit visit) => visit.Tap("@questionnaire.answer.02").Tap("Commit").Wait(1).Tap("@questionnaire.answer.03").Wait(1)
        .LeaveBy(() => visit.Tap("Commit").Wait(2));

    [Stop("festival.survey.text", Moment = "survey")]
    private static void SurveyText(Visit visit) =>
        visit.Tap("@questionnaire.answer.02").Tap("Commit").Wait(1).Tap("@questionnaire.answer.04").Tap("Commit").Wait(1)
        .Type("Answer", "The goose").LeaveBy(() => visit.Tap("Commit").Wait(2));

    [Stop("festival.spending")]
    private static void Spending(Visit visit) => visit
        .Given(player => player.Did(Deed.GoldSpent, 40_000))
        .Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_EVENT_CENTER).Tap("@event.gold.name").See<EventConsumptionView>().Wait(1);

    private static Visit OpenBoard(Visit visit) => visit.Tap(() => visit.Find<HomePanelView>().festivalActivity).See<FestivalItem>();

    private static void FinishRound(Visit visit)
    {
        while (World.Root.GetAll<FestivalBoardView>().Count == 0)
            visit.Wait(2).Back().Wait(2);
        visit.Wait(1);
    }
}
