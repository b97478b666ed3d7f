using LocalServer.MiniGames.Snow;
using Tour.Events;

namespace Tour.MiniGames;

/// <summary>The snowball fight.</summary>
public sealed class SnowStops
{
    private const int IconType = 5;

    [Stop("snow", Moment = SnowFight.Line)]
    private static void Board(Visit visit) => Open(visit).Wait(1);

    [Stop("snow.weapons", Moment = SnowFight.Line)]
    private static void Weapons(Visit visit) => Choose(Open(visit)).Wait(1);

    [Stop("snow.throw", Moment = SnowFight.Line)]
    private static void Throw(Visit visit) => Rest(Choose(Open(visit)).Tap("Throw").Film(6));

    private static Visit Open(Visit visit) => Rest(FestivalStops.TapIcon(visit, IconType).See<SnowballFightModule>());

    /// <summary>Until the field is laid out or a round is over.</summary>
    private static Visit Rest(Visit visit) => visit.Wait(0.2f).WaitFor(() => MainContainer.instance!.EnableTouch);

    private static Visit Choose(Visit visit)
    {
        visit.Tap("Throw");
        for (int i = 0; i < SnowballFightModule.MaxAtkSequenceCount; i++)
            visit.Tap<SnowballSkillView>(weapon => weapon is { SkillLegal: true, go_leagalEff.Active: false });
        return visit;
    }
}
