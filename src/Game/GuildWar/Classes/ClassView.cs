namespace Game.GuildWar.Classes;

/// <summary>The four classes in a carousel, beside the talents of the one in the middle.</summary>
[StartupView(97, ApplicationFacade.MODULE_CLASS_VIEW)]
public sealed partial class ClassView : Component
{
    public ClassIcon iconClone = null!;
    public Grid classesGrid = null!;
    public CentreOnChild classesCenter = null!;
    public ScrollPanel m_DragPanel = null!;
    public Label classNameLabel = null!;
    public Label classDespLabel = null!;
    public Label currLvLabel = null!;
    public Label classesCoinLabel = null!;
    public ItemIcon coinIcon = null!;
    public Slider expSlider = null!;
    public ViewObject leftBtn = null!;
    public ViewObject rightBtn = null!;
    public PictureButton selectBtn = null!;

    /// <summary>Marks the player's own class.</summary>
    public ViewObject m_selectObj = null!;

    public ViewObject ClassCoinTopLeft = null!;
    public ViewObject ClassCoinBottomRight = null!;

    /// <summary>The class whose talents were last listed when the carousel stopped.</summary>
    [SetByCode] public int id = -1;

    private readonly List<ClassIcon> m_lstIcons = [];
    private ClassInfo? m_classInfo;
    private int m_nIndex;
    private bool bInitMoveIndex;

    /// <summary>The arrow that the tutorial points at: one that leads somewhere.</summary>
    public ViewObject HintArrow => m_nIndex < m_lstIcons.Count - 1 ? rightBtn : leftBtn;

    /// <summary>Left, top, width and height of the coins on the screen.</summary>
    public Vector4 CoinRegion
    {
        get
        {
            var camera = MainContainer.instance!.rootCamera;
            var first = camera.ToScreen(ClassCoinTopLeft.Position);
            var last = camera.ToScreen(ClassCoinBottomRight.Position);
            return new Vector4((int)first.X, (int)first.Y, (int)(last.X - first.X), (int)(first.Y - last.Y));
        }
    }

    private static ClassesProxy? Proxy => ProxyManager.GetProxy<ClassesProxy>();

    private int ClassOnShow => m_lstIcons.ElementAtOrDefault(m_nIndex)?.classesId ?? 1;

    public void SetContent(ClassInfo info)
    {
        m_classInfo = info;
        upgradeTalentVOs = [.. TalentLists(info).SelectMany(talents => talents).Where(talent => talent.IsRunning)];
        UpdateItems((info.isInit ? info.clickClass : m_nIndex) + 1);
        UpdateClasses(info);
        UpdateSketch();
        UpdateTalentProgress();
        bInitMoveIndex = info.isInit && info.clickClass >= 0;
    }

    protected override void Frame()
    {
        if (m_classInfo == null)
            return;
        if (m_DragPanel.IsMoving || m_DragPanel.IsGliding)
            HideMarks();
        if (bInitMoveIndex)
            MoveIndex(m_classInfo.clickClass);
        bInitMoveIndex = false;
        FollowCarousel(m_classInfo);
        CountDown(m_classInfo);
    }

    /// <summary>Names the class that the carousel is on its way to, for the button chooses that one already.</summary>
    private void FollowCarousel(ClassInfo info)
    {
        m_nIndex = classesCenter.centeredObject?.Index ?? m_nIndex;
        if (id != ClassOnShow)
            ShowClass(info);
    }

    private void UpdateClasses(ClassInfo info)
    {
        classesCoinLabel.Text = Utils.IntToString(info.classCoin);
        coinIcon.ShowItem(ClassTalentItem.CoinItem);
        while (m_lstIcons.Count < info.classes.Count)
        {
            var icon = iconClone.Copy(classesGrid.Object);
            icon.Object.Name = Utils.IntToString(m_lstIcons.Count);
            icon.SetActive(true);
            m_lstIcons.Add(icon);
        }

        foreach (var (icon, playerClass) in m_lstIcons.Zip(info.classes.Values))
            icon.SetClass(playerClass.classId);
        classesGrid.Reposition();
        ShowDetails(info);
        MoveIndex(m_nIndex);
    }

    private void ShowDetails(ClassInfo info)
    {
        var shown = info.classes[Utils.IntToString(ClassOnShow)];
        currLvLabel.Text = DataStr.getString("class.classLevel.text.level", shown.level);
        classDespLabel.Text = ClassesMediator.GetClassDesc(shown.classId);
        classNameLabel.Text = ClassesMediator.GetClassName(shown.classId);
        expSlider.Value = GDSProxy.Instance.GetClassLevelConfig(shown.level + 1) is { classExp: not 0 } next ? (float)shown.xp / next.classExp : 1;
        selectBtn.isEnabled = shown.classId != info.selectedClass;
    }

    private void MoveIndex(int index)
    {
        m_nIndex = Math.Clamp(index, 0, m_lstIcons.Count - 1);
        HideMarks();
        classesCenter.MoveIndex(m_nIndex);
    }

    private void HideMarks()
    {
        m_selectObj.Active = false;
        foreach (var icon in m_lstIcons)
            icon.EnableEffect = false;
    }

    private void OnMoved(CentreOnChild.CenterInfo centred)
    {
        if (m_classInfo == null || bInitMoveIndex)
            return;
        m_nIndex = centred.index;
        ShowClass(m_classInfo);
        foreach (var icon in m_lstIcons)
            icon.EnableEffect = icon.classesId == id;
        m_selectObj.Active = id == m_classInfo.selectedClass;
    }

    private void ShowClass(ClassInfo info)
    {
        if (id != ClassOnShow)
            UpdateItems(ClassOnShow);
        id = ClassOnShow;
        ShowDetails(info);
        leftBtn.Active = m_nIndex > 0;
        rightBtn.Active = m_nIndex < m_lstIcons.Count - 1;
    }

    private void OnLeft() => Step(-1);

    private void OnRight() => Step(1);

    private void Step(int places)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        MoveIndex(m_nIndex + places);
    }

    private void OnSelect() => Proxy?.SwitchClass(ClassOnShow);

    private void OnHomeClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);

    private void OnCoinClick() => ConfirmationExtension.Tell("item.desc.10052");
}
