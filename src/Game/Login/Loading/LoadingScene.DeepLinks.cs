namespace Game.Login.Loading;

// Links from outside. One can come before the game is ready for it and then waits in the settings.
public partial class LoadingScene
{
    private const string StoredLink = "DeepLink";

    /// <summary>Off while the player walks a quest.</summary>
    public static bool canDeeplinkShow = true;

    /// <summary>The player is being asked whether to follow a link.</summary>
    public static bool isDeeplinkPopup;

    private static bool isDeeplinkNeedConfirm = true;

    /// <summary>The modules that links lead to. One link has none yet.</summary>
    private static Dictionary<string, string> places = new()
    {
        ["payment"] = ApplicationFacade.MODULE_BUY_GEMS,
        ["inbox"] = ApplicationFacade.MODULE_INBOX,
        ["guild"] = ApplicationFacade.MODULE_GUILD,
        ["home"] = ApplicationFacade.MODULE_HOME,
        ["vault"] = ApplicationFacade.MODULE_GLOBAL_INVENTORY,
        ["inventory"] = ApplicationFacade.MODULE_INVENTORY,
        ["redeem"] = "",
    };

    /// <summary>The link that waits; empty for none.</summary>
    public static string GetDeepLink() => Preferences.GetString(StoredLink);

    public static void SetDeepLink(string link)
    {
        if (GetDeepLink() == link)
            return;
        Preferences.SetString(StoredLink, link);
        Preferences.Save();
    }

    /// <summary>Whether the next stored link has to be confirmed by the player.</summary>
    public static void SetDeeplinkConfirmState(bool needsConfirmation) => isDeeplinkNeedConfirm = needsConfirmation;

    /// <summary>Follows a link, asks about it, or keeps it until the game is ready.</summary>
    public static void DeepLinkReceive(string link)
    {
        // A word that leads nowhere isn't worth a question.
        if (link != "" && !places.ContainsKey(link))
            return;
        if (IsInLoadingScreen || TutorialState.IsRunning || !TutorialState.IsFirstStageOver || !canDeeplinkShow)
        {
            if (link != "")
                SetDeepLink(link);
            return;
        }

        if (!isDeeplinkNeedConfirm && GetDeepLink() is not "" and string stored)
        {
            isDeeplinkNeedConfirm = true;
            Follow(stored);
        }
        else if (link != "")
        {
            AskAbout(link);
        }
    }

    /// <summary>Takes up the link that waited, after the tutorial or a quest.</summary>
    public static void DeepLinkAfterAction()
    {
        string link = GetDeepLink();
        SetDeepLink("");
        DeepLinkReceive(link);
    }

    /// <summary>Takes the question away when the tutorial needs the screen; the link stays.</summary>
    public static void CloseDeepLinkPopup()
    {
        if (!isDeeplinkPopup || GetDeepLink() == "")
            return;
        isDeeplinkPopup = false;
        Send(ApplicationFacade.HIDE_CONFIRMATION);
    }

    private static void AskAbout(string link)
    {
        SetDeepLink(link);
        isDeeplinkPopup = true;
        new ConfirmationVO(DataStr.getString("deeplink." + link), "", ConfirmationVO.BUTTON_OK_CANCEL, yes =>
        {
            isDeeplinkPopup = false;
            if (yes)
                Follow(link);
            else
                SetDeepLink("");
        })
        {
            okKey = DataStr.getString("common.ok"),
            cancelKey = DataStr.getString("deeplink.dismiss"),
        }.ShowConfirmView();
    }

    private static void Follow(string link)
    {
        if (places.GetValueOrDefault(link) is { Length: > 0 } module)
        {
            Send(ApplicationFacade.CLEAR_MODULE_STACK, true);
            Send(ApplicationFacade.MENU_OPTION_GO_HOME);
            Send(ApplicationFacade.SIDE_BAR_CLICK, module);
        }

        FPSDisplay.SetTimeout(1, () => SetDeepLink(""));
    }

    private static void Send(string notification, object? body = null) =>
        ApplicationFacade.Instance.SendNotification(notification, body);
}
