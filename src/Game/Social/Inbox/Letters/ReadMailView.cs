namespace Game.Social.Inbox.Letters;

/// <summary>A mail or a notice on parchment, with what can be done about it. Only the system's texts have colours and links.</summary>
[StartupView(66, ApplicationFacade.MODULE_READ_MAIL)]
public sealed class ReadMailView : Component
{
    public const string AC_USER_ACTION = "ac_user_action";

    private const int ButtonRowWidth = 960;
    private const float ButtonY = 60;
    private const float DeleteAloneX = 470;
    private const float DeleteBesideReplyX = 600;

    public MailHeader comp_header = null!;
    public Label lb_body = null!;

    /// <summary>Lets the player copy what others have written. It is off for the system's texts, for it knows no links.</summary>
    public TextField letter = null!;

    /// <summary>Scrolls a long text by dragging it.</summary>
    public DragsPanel drags = null!;
    public ScrollPanel dragPanel = null!;
    public ViewObject btn_delete = null!;
    public ViewObject btn_reply = null!;
    public ViewObject btn_block = null!;
    public ViewObject btn_unblock = null!;
    public PictureButton btn_UserAction = null!;

    /// <summary>Parent of a notice's buttons.</summary>
    public ViewObject actionsT = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    /// <summary>There is a single player at the mail's other end, who can be answered and blocked.</summary>
    private bool IsPersonal => comp_header.data is { type: not MailItemVO.PUBLIC } mail && mail.OtherUid() > 0;

    /// <summary>Opens a link of the system's text, telling the page who comes. The browser takes web addresses only.</summary>
    public static void OpenURL(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var link))
            return;
        var page = new UriBuilder(link);
        if (PlayerInfoProxy.GetPlayerInfo() is { } player)
        {
            string who = $"uid={Uri.EscapeDataString(player.uid ?? "")}&serverid={Utils.IntToString(player.worldId)}";
            page.Query = page.Query.Length > 1 ? $"{page.Query}&{who}" : who;
        }

        Browser.Open(page.Uri.AbsoluteUri);
    }

    /// <summary>Shows a mail whose text is still to come.</summary>
    public void SetHeader(MailItemVO mail)
    {
        comp_header.SetContent(mail);
        ShowText("", hasMarkup: false);
        btn_reply.Active = IsPersonal;
        btn_delete.Active = true;
        btn_delete.LocalPosition = new Vector3(IsPersonal ? DeleteBesideReplyX : DeleteAloneX, ButtonY, 0);
    }

    public void SetBody(string? body)
    {
        if (comp_header.data is { } mail)
            ShowText(mail.Shown(body), hasMarkup: mail.IsFromSystem());
    }

    public void SetBlockState(bool isBlocked)
    {
        btn_block.Active = IsPersonal && !isBlocked;
        btn_unblock.Active = IsPersonal && isBlocked;
    }

    public void SetNotificationBody(NotificationItemVO notice)
    {
        comp_header.SetNotificationItems(notice);
        ShowText(notice.BodyText(), hasMarkup: true);
        btn_block.Active = btn_unblock.Active = btn_reply.Active = btn_delete.Active = false;
        foreach ((int i, var action) in notice.actions.Index())
        {
            var button = btn_UserAction.Copy(actionsT, new Vector3((i + 1) * ButtonRowWidth / (notice.actions.Count + 1), ButtonY, 0));
            TouchEvents.Of(button).Click = _ => Follow(action);
            if (!string.IsNullOrEmpty(action.stringId))
                button.Caption!.Text = DataStr.getString(action.stringId);
        }
    }

    protected override void Created()
    {
        lb_body.LinkClicked += OpenURL;
        letter.SelectionChanged += isSelecting => drags.On = !isSelecting;
    }

    private void Report(string action) => actionHandler?.handleAction(action, comp_header.data, this);

    private void Follow(ActionsVO button)
    {
        string action = button.action ?? "";
        if (action.StartsWith("module_", StringComparison.Ordinal) || action.StartsWith("open_minigame", StringComparison.Ordinal))
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, action);
        else if (action == "GameService.userRequest")
            Browser.Open(button.param ?? "");
        else
            actionHandler?.handleAction(AC_USER_ACTION, button, this);
    }

    private void ShowText(string? text, bool hasMarkup)
    {
        actionsT.DestroyChildren();
        letter.On = !hasMarkup;
        letter.Text = text;
        lb_body.Markup = hasMarkup;
        lb_body.Text = text;
        dragPanel.ResetPosition();
    }
}
