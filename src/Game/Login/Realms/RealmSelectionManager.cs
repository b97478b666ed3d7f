namespace Game.Login.Realms;

/// <summary>The list of all realms, which players sort and in which they choose where to go.</summary>
public sealed partial class RealmSelectionManager : Component
{
    private const float MaskAlpha = 0.6f;
    private const float DimmedAlpha = 0.4f;

    public static readonly Color redColor = new(0.93f, 0.59f, 0);
    public static readonly Color greenColor = new(0, 0.93f, 0.46f);
    public static readonly Color grayColor = new(0.917f, 0.937f, 0.917f);

    private static RealmSelectionManager? open;

    public RealmSelectionItem ItemPrefab = null!;
    public ScrollPanel DragPanel = null!;
    public Grid TableArea = null!;
    public ViewObject CloseButton = null!;
    public ViewObject SortRealmButton = null!;
    public ViewObject SortLanguageButton = null!;
    public ViewObject SortPlayerNameButton = null!;
    public ViewObject SortLoginTimeButton = null!;

    /// <summary>The legend of the states: open, full, closed.</summary>
    public Sprite Check1 = null!;

    public Sprite Check2 = null!;
    public Sprite Check3 = null!;

    /// <summary>The list on screen, if any.</summary>
    public static RealmSelectionManager? Current => open.OrNone() is { IsRunning: true } list ? list : null;

    public List<RealmSelectionItem> RealmsList { get; } = [];

    /// <summary>Adds rows for these realms; without any the list is cleared.</summary>
    public void SetContent(RealmsInfosVO? realms)
    {
        if (realms == null)
        {
            Clear();
            return;
        }

        foreach (var info in realms.RealmsInfo ?? [])
        {
            var row = ItemPrefab.Copy(TableArea.Object);
            RealmsList.Add(row);
            row.SetContent(info);
            row.SetAsCurrentRealm(Utils.IntToString(info.WorldID) == ApplicationVO.world);
        }

        TableArea.Reposition();
        DragPanel.ResetPosition();
    }

    public void RefreshRealmStatus(int worldId, RealmInfo.EWorldStatus status) =>
        RealmsList.Find(row => row.MyInfo.WorldID == worldId)?.UpdateStatus(status);

    /// <summary>Informs about a realm or asks whether to go there.</summary>
    public static void ShowRealmSelectionConfirmation(ERealmSelectionConfirmationType type, int worldId)
    {
        (string text, bool isQuestion) = type switch
        {
            ERealmSelectionConfirmationType.ERSCT_Maintenance => ("serverlist.warning2", false),
            ERealmSelectionConfirmationType.ERSCT_CreateAccount => ("serverlist.warning6", true),
            ERealmSelectionConfirmationType.ERSCT_Switch => ("serverlist.warning4", true),
            ERealmSelectionConfirmationType.ERSCT_Full => ("serverlist.warning5", false),
            _ => ("serverlist.warning1", false),
        };
        int buttons = isQuestion ? ConfirmationVO.BUTTON_OK_CANCEL : ConfirmationVO.BUTTON_OK;
        new ConfirmationVO(DataStr.getString(text, RealmInfo.GetWorldName(worldId)), "", buttons, ignoreMask: true)
            .SetOkClickHandler(isQuestion ? () => GoTo(worldId) : null)
            .ShowConfirmView();
    }

    public void Close()
    {
        SetActive(false);
        Clear();
    }

    public void SortRealm() => Sort(SortRealmButton, RealmOrder.ByRealm);

    public void SortLanguage() => Sort(SortLanguageButton, RealmOrder.ByLanguage(PlayerSettingsProxy.GetAppLanguage()));

    public void SortPlayerName() => Sort(SortPlayerNameButton, RealmOrder.ByPlayerName);

    public void SortLoginTime() => Sort(SortLoginTimeButton, RealmOrder.ByLastLogin);

    protected override void Created()
    {
        Check1.Color = greenColor;
        Check2.Color = redColor;
        Check3.Color = grayColor;
    }

    protected override void Enabled()
    {
        open = this;
        // Without a realm the game can't go on from the loading screen.
        CloseButton.Active = !LoadingScene.IsInLoadingScreen;
        SortLoginTime();
        MainContainer.ShowScreenMask(true, CoveredByObj: Object, defaultAlpha: MaskAlpha);
    }

    protected override void Disabled() => MainContainer.ShowScreenMask(false);

    protected override void FirstShown()
    {
        TouchEvents.Of(CloseButton).Click = _ => Close();
        TouchEvents.Of(SortRealmButton).Click = _ => SortRealm();
        TouchEvents.Of(SortLanguageButton).Click = _ => SortLanguage();
        TouchEvents.Of(SortPlayerNameButton).Click = _ => SortPlayerName();
        TouchEvents.Of(SortLoginTimeButton).Click = _ => SortLoginTime();
    }

    private static void GoTo(int worldId) =>
        ProxyManager.GetProxy<ApplicationProxy>()?.changeOnlineServer(Utils.IntToString(worldId));

    private void Clear()
    {
        RealmsList.Clear();
        TableArea.Object.DestroyChildren();
    }

    private void Sort(ViewObject button, Comparison<RealmInfo> order)
    {
        TableArea.Order = (a, b) =>
            a.Get<RealmSelectionItem>() is { } first && b.Get<RealmSelectionItem>() is { } second ? order(first.MyInfo, second.MyInfo) : 0;
        TableArea.Reposition();
        foreach (var other in new[] { SortRealmButton, SortLanguageButton, SortPlayerNameButton, SortLoginTimeButton })
            Utils.SetAlpha(other, other == button ? 1 : DimmedAlpha);
        DragPanel.ResetPosition();
    }
}
