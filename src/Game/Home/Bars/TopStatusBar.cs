namespace Game.Home.Bars;

/// <summary>The strip at the top of a screen: the way home, a title and some of the player's values.</summary>
public sealed class TopStatusBar : Component
{
    public ViewObject? GoHomeTrigger;
    public TopStatusBarComponent[] StatusComponents = [];
    public Label? labelTitle;

    /// <summary>Home is reached by leaving the quest, which loads the home screen's data anew.</summary>
    public bool goHomeLoadInfo { get; set; }

    /// <summary>Shows the first component of this kind, with the given values or the player's own.</summary>
    public void SetStatusValue(EStatusComponentID id, object?[]? values = null)
    {
        if (Find(id) is not { } part)
            return;
        part.SetActive(true);
        part.Set(values ?? [null]);
    }

    public void SetClickResponse(EStatusComponentID id, OnTopBarClickedDelegate? response)
    {
        if (Find(id) is { } part)
            part.OnComponentClicked = response;
    }

    public void Hide(EStatusComponentID id)
    {
        foreach (var part in StatusComponents.Where(part => part.ID == id))
            part.SetActive(false);
    }

    public void HideAll()
    {
        foreach (var part in StatusComponents)
            part.SetActive(false);
    }

    public void ShowTitle(bool show, string? title)
    {
        if (!labelTitle.IsAlive())
            return;
        labelTitle.SetActive(show);
        if (show)
            labelTitle.Text = title;
    }

    public void GoHome()
    {
        string top = ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() ?? "";
        var facade = ApplicationFacade.Instance;
        if (goHomeLoadInfo)
            facade.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME_FROM_QUESTING);
        else if (top == ApplicationFacade.MODULE_ACHIEVEMENT)
            facade.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        else if (top != ApplicationFacade.MODULE_CARD_BROWSER)
            facade.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
    }

    /// <summary>Says what gold is good for.</summary>
    public void OnClickGold(EStatusComponentID id) =>
        ConfirmationExtension.Tell("chrome.gold.confirmation");

    /// <summary>Lets the back key press the bar's way home, or no longer.</summary>
    public void TakeBackKey(bool takes)
    {
        if (GoHomeTrigger == null)
            return;
        if (takes)
            EscapeResponseManager.RegisterResponse(GoHomeTrigger, "OnClick");
        else
            EscapeResponseManager.UnRegisterResponse(GoHomeTrigger);
    }

    protected override void Created()
    {
        if (GoHomeTrigger != null)
            TouchEvents.Of(GoHomeTrigger).Click = _ => GoHome();
        SetClickResponse(EStatusComponentID.ESC_Gold, OnClickGold);
        ShowTitle(false, null);
    }

    private TopStatusBarComponent? Find(EStatusComponentID id) => Array.Find(StatusComponents, part => part.ID == id);
}
