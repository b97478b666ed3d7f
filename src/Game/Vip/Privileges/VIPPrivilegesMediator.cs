namespace Game.Vip.Privileges;

/// <summary>The table of what each VIP level gives.</summary>
[StartupMediator(99)]
public sealed class VIPPrivilegesMediator() : ModuleMediator(NAME)
{
    public const string NAME = "VIPPrivilegesMediator";

    private const string ViewPath = "Prefabs/VIP/CollapsibleTable";

    public override string GetModuleName() => ApplicationFacade.MODULE_VIP_PRIVILEGE;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR);
    }

    /// <summary>Closes the module and destroys its view, which is made anew the next time.</summary>
    public void OnClose()
    {
        Pop();
        (ViewComponent as Component).OrNone()?.Object.DestroyNow();
        ViewComponent = null;
        Resources.UnloadUnused();
    }

    [Hears(ApplicationFacade.MODULE_VIP_PRIVILEGE)]
    private void Open(ViewObject? parent)
    {
        var view = (ViewComponent as VIPPrivilegesView).OrNone()
            ?? Resources.Template<VIPPrivilegesView>(ViewPath)!.Copy(parent ?? MainContainerUtils.GetRootPanel()!, new Vector3(0, 0, -10));
        ViewComponent = view;
        Push();
        if (BenefitsTable.Full.Configure(PlayerInfoProxy.GetPlayerInfo()?.VIPLV ?? 0) is { } content)
            view.table.SetContent(content);
    }
}
