namespace Game.GuildWar.Classes;

// The list of talents, and the panel of running upgrades.
public partial class ClassView
{
    private const int RefreshDelayMs = 1000;
    private const int ProgressWidth = 650;
    private const int ProgressRowHeight = 108;

    public ClassTalentItem itemClone = null!;
    public Table itemGrid = null!;
    public ScrollPanel m_RightPanel = null!;

    public ViewObject progressGroupObj = null!;

    /// <summary>The rows, which a tap on the time opens.</summary>
    public ViewObject progressPanel = null!;

    public Label progressLeftTimeLabel = null!;
    public OTA_Texture progressTexture = null!;
    public Sprite progressMaskSprite = null!;
    public Sprite progressBgSprite = null!;
    public List<ClassTalentUpgradeItem> progressTalents = [];

    private readonly List<ClassTalentItem> classTalentItemList = [];
    private List<TalentVO> upgradeTalentVOs = [];
    private SkillType m_currentTab = SkillType.gvg;

    private enum SkillType
    {
        shared,
        gvg,
        combat,
    }

    private static IEnumerable<List<TalentVO>> TalentLists(ClassInfo info) =>
        [[.. info.sharedTalent.Values], .. info.classes.Values.Concat(info.combatClasses.Values).Select(own => own.talent.Values.ToList())];

    private static string TimeLeft(TalentVO talent) => TalentUtils.TimeText((int)talent.SecondsLeft);

    private void OnSelectGeneral() => SelectTab(SkillType.shared);

    private void OnSelectGVG() => SelectTab(SkillType.gvg);

    private void OnSelectCombat() => SelectTab(SkillType.combat);

    private void OnProgressClick() => progressPanel.Active = !progressPanel.Active;

    private void SelectTab(SkillType tab)
    {
        m_currentTab = tab;
        UpdateItems(ClassOnShow);
    }

    private void UpdateItems(int classId)
    {
        if (m_classInfo is not { } info)
            return;
        classTalentItemList.ForEach(item => item.Object.DestroyNow());
        classTalentItemList.Clear();

        var talents = m_currentTab == SkillType.shared
            ? info.sharedTalent
            : (m_currentTab == SkillType.gvg ? info.classes : info.combatClasses).GetValueOrDefault(Utils.IntToString(classId))?.talent;
        var shareSkills = TalentUtils.InListOrder((talents ?? []).Values);
        foreach (var talent in shareSkills)
        {
            var item = itemClone.Copy(itemGrid.Object);
            item.Object.Name = "item" + Utils.IntToString(talent.talentId).PadLeft(4, '0');
            item.SetActive(true);
            item.shareSkills = shareSkills;
            item.SetInfo(info.classCoin, talent, classId, info);
            classTalentItemList.Add(item);
        }

        itemGrid.Reposition();
        m_RightPanel.ResetPosition();
    }

    private void UpdateSketch()
    {
        progressGroupObj.Active = upgradeTalentVOs.Count > 0;
        progressLeftTimeLabel.Text = "";
        if (upgradeTalentVOs is [var first, ..])
            progressTexture.SetMiscRes(TalentUtils.PictureOf(first), poolID: AssetPoolId.GVG_OTHERS);
        else
            progressPanel.Active = false;
    }

    private void UpdateTalentProgress()
    {
        foreach ((int place, var row) in progressTalents.Index())
        {
            row.SetActive(place < upgradeTalentVOs.Count);
            if (place < upgradeTalentVOs.Count)
                row.SetContent(upgradeTalentVOs[place]);
            else
                row.ClearData();
        }

        progressBgSprite.LocalScale = new Vector3(ProgressWidth, ProgressRowHeight * Math.Min(upgradeTalentVOs.Count, 2), 1);
    }

    private void CountDown(ClassInfo info)
    {
        for (int i = 0; i < upgradeTalentVOs.Count; i++)
        {
            var talent = upgradeTalentVOs[i];
            if (talent.IsRunning)
            {
                ShowTimeLeft(talent);
                continue;
            }

            upgradeTalentVOs.RemoveAt(i--);
            Complete(talent, info);
        }

        // The bar has the picture of the first.
        if (upgradeTalentVOs is [var first, ..])
            (progressLeftTimeLabel.Text, progressMaskSprite.FillAmount) = (TimeLeft(first), first.ShareLeft);
    }

    private void ShowTimeLeft(TalentVO talent)
    {
        string time = TimeLeft(talent);
        progressTalents.Find(row => row.talentInfo == talent)?.UpdateProgress(time);
        classTalentItemList.Find(item => item.talentInfo == talent)?.UpdateProgress(time);
    }

    /// <summary>The talent rises on whichever list it stands, or that list would offer the level just paid for again.</summary>
    private void Complete(TalentVO talent, ClassInfo info)
    {
        UpdateSketch();
        UpdateTalentProgress();
        FPSDisplay.SetTimeout(RefreshDelayMs, () => Proxy?.GetClassInfo(-1, refreshBackend: true));
        talent.Upgrade(TalentLists(info).First(talents => talents.Contains(talent)));
        UpdateItems(ClassOnShow);
    }
}
