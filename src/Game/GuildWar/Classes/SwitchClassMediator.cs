namespace Game.GuildWar.Classes;

/// <summary>The dialog that changes the class without leaving the screen beneath.</summary>
[StartupMediator(127, ApplicationFacade.MODULE_SWITCH_CLASS)]
public sealed class SwitchClassMediator(SwitchClassView innerView) : GameModuleMediator(NAME, innerView)
{
    public const string NAME = "SwitchClassMediator";

    /// <summary>The screen beneath hears of the return even when nothing was changed.</summary>
    private bool bNotify;

    private int preClass;
    private int curClass;

    public override string GetModuleName() => ApplicationFacade.MODULE_SWITCH_CLASS;

    public override void OnRegister() => innerView.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case SwitchClassView.ACTION_SELECT when data is int chosen:
                curClass = chosen;
                break;
            case SwitchClassView.ACTION_CONFIRM when curClass != preClass:
                ProxyManager.GetProxy<ClassesProxy>()?.SwitchSimpleClass(curClass);
                break;
            case SwitchClassView.ACTION_CONFIRM or SwitchClassView.ACTION_CLOSE:
                Pop(bNotify);
                break;
        }
    }

    [Hears(ApplicationFacade.MENU_OPTION_SWITCH_CLASS)]
    private void Load() => Load(notifies: false);

    [Hears(ApplicationFacade.MENU_OPTION_SWITCH_CLASS_WITH_NOTIFY)]
    private void LoadAndNotify() => Load(notifies: true);

    private void Load(bool notifies)
    {
        ProxyManager.GetProxy<ClassesProxy>()?.GetSimpleClassInfo();
        bNotify = notifies;
    }

    [Hears(ApplicationFacade.MODULE_SWITCH_CLASS)]
    private void Open(SimpleClassVO current)
    {
        Push(needBottom: true);
        preClass = curClass = current.selectedClass;
        innerView.SetContent(preClass);
    }

    [Hears(ApplicationFacade.MODULE_SWITCH_CLASS_FINISH)]
    private void Close()
    {
        if (isActive)
            Pop();
    }
}
