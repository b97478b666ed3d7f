namespace Game.GuildWar.Classes;

/// <summary>The class screen.</summary>
[StartupMediator(17, ApplicationFacade.MODULE_CLASS_VIEW)]
public sealed partial class ClassesMediator(ClassView view) : GameModuleMediator(NAME, view)
{
    public const string NAME = "ClassesMediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_CLASS_VIEW;

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_deck");

    public override void OnModuleSwitchedOut() => view.id = -1;

    protected override Change LoadsAgainAfter => Change.Means;

    protected override void LoadAgain() => ProxyManager.GetProxy<ClassesProxy>()?.LoadAgain();

    [Hears(ApplicationFacade.MODULE_CLASS_VIEW)]
    private void Load(object? position) => ProxyManager.GetProxy<ClassesProxy>()?.GetClassInfo(position as int? ?? -1);

    [Hears(ApplicationFacade.FTE_PING_HOLE_MASK_OBJECT)]
    private void PointAtCoins(string hole)
    {
        if (hole == "fte_hole_gvgClass_coin")
            SendNotification(ApplicationFacade.FTE_PONG_HOLE_MASK_OBJECT, view.CoinRegion);
    }

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void PointAt(string hint)
    {
        if (hint == "gvg_class_arrow")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.HintArrow);
        else if (hint == "gvg_class_select")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CHANGE_POS, view.selectBtn.Object);
    }

    [Hears(ApplicationFacade.CLASS_INFO_OK)]
    private void ShowClasses(ClassInfo info)
    {
        if (!isActive)
            Push();
        view.SetContent(info);
        if (TutorialState.IsFirstStageOver)
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gvgClass");
    }
}
