namespace Game.Home.SideBar;

/// <summary>A button like those of the side tool bar, but placed on a screen itself.</summary>
public sealed class ToolBarTemplateController : Component
{
    public string iconSpriteName = "";
    public string contextLocalizationKey = "";

    /// <summary>What a click opens.</summary>
    public string clickNotificationName = "";

    /// <summary>Names the button for those who mark it.</summary>
    public string toolbarTag = "";

    private ToolBarTemplate? toolBar;

    protected override void Created()
    {
        toolBar = Get<ToolBarTemplate>();
        if (toolBar != null)
            toolBar.clickHandler = (_, _) => Click();
    }

    protected override void Enabled() => toolBar?.SetContent(new ToolBarItemVO
    {
        iconSprite = iconSpriteName,
        context = contextLocalizationKey,
        moduleName = clickNotificationName,
        tag = toolbarTag,
        needTip = toolbarTag == "" ? 0 : 1,
    });

    private void Click() =>
        ApplicationFacade.Instance.SendNotification(ApplicationConstants.TOOL_BAR_PANEL_CUSTOME_CLICK, new SimpleEventArgs(toolBar!.data));
}
