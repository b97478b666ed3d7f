namespace Game.GuildWar.Classes;

/// <summary>The class screen.</summary>
[StartupMediator(17, ApplicationFacade.MODULE_CLASS_VIEW)]
public partial class ClassesMediator(ClassView view) : GameModuleMediator(NAME, view)
{
    public const string NAME = "ClassesMediator";

    public override string GetModuleName() => ApplicationFacade.MODULE_CLASS_VIEW;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_CLASS_VIEW,
        ApplicationFacade.CLASS_INFO_OK,
        ApplicationFacade.FTE_PING_HOLE_MASK_OBJECT,
        ApplicationFacade.FTE_PING_HINT_OBJECT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_CLASS_VIEW, var clicked):
                ProxyManager.GetProxy<ClassesProxy>()?.GetClassInfo(clicked as int? ?? -1);
                break;
            case (ApplicationFacade.CLASS_INFO_OK, ClassInfo info):
                ShowClasses(info);
                break;
            case (ApplicationFacade.FTE_PING_HOLE_MASK_OBJECT, "fte_hole_gvgClass_coin"):
                SendNotification(ApplicationFacade.FTE_PONG_HOLE_MASK_OBJECT, view.CoinRegion);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, "gvg_class_arrow"):
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.HintArrow);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, "gvg_class_select"):
                SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CHANGE_POS, view.selectBtn.Object);
                break;
        }
    }

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_deck");

    public override void OnModuleSwitchedOut() => view.id = -1;

    protected override Change LoadsAgainAfter => Change.Means;

    protected override void LoadAgain() => ProxyManager.GetProxy<ClassesProxy>()?.LoadAgain();

    private void ShowClasses(ClassInfo info)
    {
        if (!isActive)
            Push();
        view.SetContent(info);
        if (TutorialState.IsFirstStageOver)
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gvgClass");
    }
}
