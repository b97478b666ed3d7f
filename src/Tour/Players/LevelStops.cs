using LocalServer.Players;

namespace Tour.Players;

public sealed class LevelStops
{
    /// <summary>Its place among the later stages.</summary>
    private const int PointsLesson = 8;

    [Stop("levelup", Player = StartingState.Settled)]
    private static void LevelUp(Visit visit) => Rise(visit, from: 9).Film(1.2f, 6);

    [Stop("levelup.points", Player = StartingState.Settled)]
    private static void SpendAtOnce(Visit visit) => Rise(visit, from: 2).Wait(1).Tap("LevelUp").See<PointDispatchView>().Tap("Plus");

    [Stop("levelup.lesson", Player = StartingState.Settled)]
    private static void Lesson(Visit visit)
    {
        visit.Given(player => player.Section<Profile>().LaterTutorial = new string('1', PointsLesson));
        Rise(visit, from: 1).Wait(1).Tap("LevelUp").WaitFor("@fte.points.choose").LeaveBy(() =>
        {
            while (TutorialState.IsRunning)
                TapOn(visit);
        });
    }

    [Stop("levelup.lesson.save", Player = StartingState.Settled)]
    private static void LessonOfSaving(Visit visit)
    {
        Lesson(visit);
        while (!visit.Game.Texts.Contains(DataStr.getString("fte.points.save")))
            TapOn(visit);
    }

    private static void TapOn(Visit visit) => visit.Wait(1).Game.Tap(new Vector2(Screen.Width, Screen.Height) / 2);

    /// <summary>Earns the next level and hands the client the record, as the answer of a quest would.</summary>
    private static Visit Rise(Visit visit, int from)
    {
        PlayerInfo? record = null;
        visit.See<HomePanelView>().Given(player => player.Give(Goods.Of(PlayerValue.Level, from - 1))).Given(player =>
        {
            player.Give(Goods.Of(PlayerValue.Experience, PlayerLevel.At(from + 1).Experience - PlayerLevel.At(from).Experience));
            record = Json.Read<PlayerInfo>(player.Info().ToJsonString());
        });
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.USER_INFO_UPDATE, record);
        PlayerInfoProxy.Instance!.LevelUpEventProcess();
        return visit.See<LevelUpAnimView>();
    }
}
