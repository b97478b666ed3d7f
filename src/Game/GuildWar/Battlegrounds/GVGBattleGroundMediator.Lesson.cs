namespace Game.GuildWar.Battlegrounds;

// The drill before a player's first battle.
public partial class GVGBattleGroundMediator
{
    private const int LessonCell = 4;
    private const int LessonPotions = 5, MostLessonPotions = 10;

    /// <summary>By the place of the chosen class in the dialog: the post of the defender whom that class has the edge on.</summary>
    private static readonly int[] EasiestDefender = [2, 3, 0, 1];

    private int fteSelectClass;

    /// <summary>The map while the drill runs.</summary>
    private GVGBattleGroundView? Drill => TutorialState.AnswersForServer ? View : null;

    [Hears(ApplicationFacade.FTE_GVGBATTLE_STARTFOCUS)]
    private void StartOverview() => Drill?.StartOverview();

    [Hears(ApplicationFacade.FTE_GVGBATTLE_SHOWCLASS)]
    private void OfferClasses() => Drill?.fteDialog.SetActive(true);

    [Hears(ApplicationFacade.FTE_GVGBATTLE_SELECTCLASS)]
    private void TakeClass(int place)
    {
        if (Drill is not { } view || GvGProxy.Instance is not { } war)
            return;
        fteSelectClass = EasiestDefender[place];
        war.fteSelectClass = ClassesMediator.GetClassIndex(place + 1);
        war.fteEnemyClass = fteSelectClass + 1;
        view.TopBar.SetClass(war.fteSelectClass);
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gvgbattleground_attack");
    }

    [Hears(ApplicationFacade.FTE_GVGBATTLE_USE_POTION)]
    private void DrinkPotion()
    {
        if (Drill is not { } view)
            return;
        SoundHelper.PlaySFX(SoundName.GVG_HEALTHPOTIONUSE);
        view.TopBar.SetLP(view.TopBar.MaxLP, view.TopBar.MaxLP);
        view.TopBar.bloodBottleTip.SetCurValue(LessonPotions, MostLessonPotions);
    }

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void Point(string hint)
    {
        if (Drill is not { } view)
            return;
        const string Lift = ApplicationFacade.FTE_PONG_HINT_OBJECT, InPlace = ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CHANGE_POS;
        (string Answer, ViewObject?[] Targets) pointed = hint switch
        {
            "gvg_battleground_time_score" => (
                ApplicationFacade.FTE_PONG_HINT_OBJECT_FLASH,
                [view.TopBar.battleRemainTimeTip.Object, .. view.TopBar.guildScore.Select(score => score.Object)]),
            "gvg_battleground_potion" => (Lift, [view.TopBar.bloodBottleTip.Object]),
            "gvg_battleground_enemy" => (Lift, [view.EnemySide.GetBuilding(LessonCell)?.Object]),
            "gvg_battle_enemy_defensetab" => (InPlace, [view.BuildingInfo?.togDefend.Object]),
            "gvg_battle_enemy_target" => (InPlace, [view.BuildingInfo?.GetFTETarget(fteSelectClass)]),
            "gvg_battle_enemy_building" => (InPlace, [view.BuildingInfo?.btnAttackBuilding]),
            _ => ("", []),
        };
        foreach (var target in pointed.Targets.OfType<ViewObject>())
            SendNotification(pointed.Answer, target);
    }
}
