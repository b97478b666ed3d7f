namespace Game.Home.EventCentre;

/// <summary>
/// A window with three tabs over the current screen: what is on, the news, and the gems for sale. Each tab shows a reply of
/// the server, so its button only asks for the data and the tab changes when that arrives.
/// </summary>
[StartupView(147, "billborad", KeepsDepth = true)]
public sealed class BillBoardView : Component
{
    private const float TabDepth = -10;

    public EventCenterPanel eventCenterPrefab = null!;

    // Without its template a tab isn't offered.
    public SystemMessageCon? systemMsgPrefab;
    public PaymentPanelView? paymentPrefab;

    public ToggleButton eventCenterToggle = null!;
    public ToggleButton messageToggle = null!;
    public ToggleButton paymentToggle = null!;

    /// <summary>Red dots.</summary>
    public ViewObject? go_msgTip;
    public ViewObject? go_paymentTip;

    private EventCenterPanel? eventCenterView;
    private SystemMessageCon? systemMsgView;
    private PaymentPanelView? paymentView;
    private BillBoardType billBoardType;
    private IRefreshView? curRefreshView;

    /// <summary>The player hasn't seen the gems yet.</summary>
    private bool payoutTipShow = true;

    /// <summary>The player wants another tab; gets the name of what brings its data.</summary>
    public event Action<string>? OnToggleClick;

    /// <summary>A tab was made.</summary>
    public event Action<Component>? OnViewCreate;

    public event Action? OnCloseClick;

    public bool ShowsEvents => billBoardType == BillBoardType.EventCenter;

    /// <summary>The open news.</summary>
    public SystemMessageCon? News => billBoardType == BillBoardType.SystemMsg ? systemMsgView : null;

    public enum BillBoardType { None = 0, EventCenter = 1, SystemMsg = 2, Payment = 3 }

    /// <summary>Opens the tab that a reply belongs to. For any other there is no tab to show.</summary>
    public void ShowView(object? reply)
    {
        SetActive(true);
        HideAllInnerView();
        (billBoardType, curRefreshView) = reply switch
        {
            PayoutVO payouts => (BillBoardType.Payment, SetContent(payouts)),
            EventCenterVO events => (BillBoardType.EventCenter, SetContent(events)),
            SystemMessageListVO news => (BillBoardType.SystemMsg, SetContent(news)),
            _ => (BillBoardType.None, null),
        };
        MarkTab();
        UpdatePaymentTip();
        UpdateMsgTip();
    }

    public void RefreshView() => curRefreshView?.Refresh();

    public void UpdatePaymentTip()
    {
        if (go_paymentTip != null)
            go_paymentTip.Active = payoutTipShow && ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO?.hasOffer != null;
    }

    public void UpdateMsgTip()
    {
        if (go_msgTip != null)
            go_msgTip.Active = ProxyManager.GetProxy<GameMessageProxy>()?.HasUnreadMsg() == true;
    }

    public void HideView()
    {
        HideAllInnerView();
        SetActive(false);
        OnCloseClick?.Invoke();
    }

    protected override void Created()
    {
        messageToggle.SetActive(systemMsgPrefab != null);
        paymentToggle.SetActive(paymentPrefab != null);
        Listen(eventCenterToggle, BillBoardType.EventCenter, ApplicationFacade.MODULE_EVENT_CENTER);
        Listen(messageToggle, BillBoardType.SystemMsg, ApplicationFacade.MSG_SYSMSG_GET);
        Listen(paymentToggle, BillBoardType.Payment, ApplicationFacade.MODULE_BUY_GEMS);
    }

    protected override void Enabled()
    {
        EscapeResponseManager.RegisterResponse(Object, nameof(HideView));
        if (billBoardType == BillBoardType.None)
            return;
        UpdatePaymentTip();
        UpdateMsgTip();
    }

    protected override void Disabled() => EscapeResponseManager.UnRegisterResponse(Object);

    private IRefreshView? SetContent(PayoutVO payouts)
    {
        paymentView ??= InitView(paymentPrefab);
        paymentView?.SetActive(true);
        paymentView?.SetContent(payouts);
        payoutTipShow = false;
        return paymentView;
    }

    private EventCenterPanel? SetContent(EventCenterVO events)
    {
        eventCenterView ??= InitView(eventCenterPrefab);
        eventCenterView?.SetActive(true);
        eventCenterView?.SetContent(events, 0);
        return eventCenterView;
    }

    private SystemMessageCon? SetContent(SystemMessageListVO news)
    {
        systemMsgView ??= InitView(systemMsgPrefab);
        systemMsgView?.OnRead = UpdateMsgTip;
        systemMsgView?.SetActive(true);
        systemMsgView?.setMessageList(news);
        systemMsgView?.show(true);
        return systemMsgView;
    }

    private T? InitView<T>(T? template) where T : Component
    {
        if (template == null)
            return null;
        var view = template.CopyInPlace(Object);
        view.LocalPosition = view.LocalPosition with { Z = TabDepth };
        OnViewCreate?.Invoke(view);
        return view;
    }

    private void HideAllInnerView()
    {
        eventCenterView?.SetActive(false);
        systemMsgView?.show(false);
        paymentView?.SetActive(false);
    }

    private void Listen(ToggleButton button, BillBoardType type, string module) => button.Changed += isOn =>
    {
        if (!isOn || billBoardType == type)
            return;
        MarkTab();
        OnToggleClick?.Invoke(module);
    };

    /// <summary>The buttons show the tab that is open, not the one that is still on its way.</summary>
    private void MarkTab()
    {
        eventCenterToggle.SetSilently(billBoardType == BillBoardType.EventCenter);
        messageToggle.SetSilently(billBoardType == BillBoardType.SystemMsg);
        paymentToggle.SetSilently(billBoardType == BillBoardType.Payment);
    }
}
