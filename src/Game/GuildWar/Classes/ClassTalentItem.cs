namespace Game.GuildWar.Classes;

/// <summary>A row of the talent list: what the next level gives and costs, or how long the running upgrade still takes.</summary>
public sealed class ClassTalentItem : Component
{
    public const int CoinItem = 10052;

    public PictureButton btnEvent = null!;
    public ItemIcon coinIcon = null!;
    public Label costLabel = null!;
    public Label timeLabel = null!;
    public Label lvLabel = null!;
    public Label skillNameLabel = null!;
    public Label despLabel = null!;

    /// <summary>What keeps the upgrade from starting.</summary>
    public Label limitLable = null!;

    public Label leftTimeLabel = null!;
    public Label progressLabel = null!;
    public Slider progress = null!;
    public ViewObject progressGroup = null!;
    public ViewObject btnGroup = null!;
    public OTA_Texture otaTexture = null!;

    /// <summary>The list that the row stands in; its talents may lower cost and time.</summary>
    [SetByCode] public List<TalentVO> shareSkills = [];

    private int classId;
    private int upradeTime;

    public TalentVO? talentInfo { get; private set; }

    public void SetInfo(int totalCoin, TalentVO info, int shownClass, ClassInfo classes)
    {
        talentInfo = info;
        classId = shownClass;
        var next = TalentUtils.NextRow(info);
        skillNameLabel.Text = TalentUtils.NameOf(info);
        string effect = DataStr.getString("Class.talent.desc." + Utils.IntToString(info.talentId), TalentUtils.EffectOf(next));
        despLabel.Text = info.level < info.maxLevel ? DataStr.getString("class.talent.next", next.level, effect) : effect;
        lvLabel.Text = DataStr.getString("class.talent.level", info.level, info.maxLevel);
        otaTexture.SetMiscRes(next.picId ?? "", poolID: AssetPoolId.GVG_OTHERS);

        upradeTime = TalentUtils.CalculateGvGClassTalentByType(next.id, next.level, shareSkills, TalentType.Gift_Up_Time);
        timeLabel.Text = DataStr.getString("class.talent.upgradeTime", TalentUtils.TimeText(upradeTime));
        int price = TalentUtils.CalculateGvGClassTalentByType(next.id, next.level, shareSkills, TalentType.Gift_Up_Cost);
        costLabel.Text = Utils.IntToString(price);
        coinIcon.ShowItem(CoinItem);
        ShowState(info);

        btnEvent.isEnabled = TalentUtils.CanUpgrade(info, price, totalCoin, classes, classId);
        limitLable.SetActive(!btnEvent.isEnabled);
        limitLable.Text = info.isShared
            ? DataStr.getString("class.talent.text.requireAnyClassLv", next.levelRequire)
            : DataStr.getString("class.talent.text.requireTargetClassLv", ClassesMediator.GetClassName(classId), next.levelRequire);
    }

    public void UpdateProgress(string formatTime)
    {
        if (talentInfo is not { IsRunning: true } talent)
            return;
        leftTimeLabel.Text = formatTime;
        progress.Value = talent.SecondsLeft / TalentUtils.NextRow(talent).timeRequire;
    }

    private void ShowState(TalentVO talent)
    {
        bool isMastered = talent.level == talent.maxLevel;
        progressGroup.Active = talent.IsRunning;
        btnGroup.Active = !talent.IsRunning && !isMastered;
        progressLabel.SetActive(!btnGroup.Active);
        progressLabel.Text = DataStr.getString(talent.IsRunning ? "class.talent.text.progressBar" : "class.talent.text.talentMax");
        progressLabel.Color = Color.Parse(talent.IsRunning ? "#FFE9A0" : "#8FE07A");
        leftTimeLabel.Text = DataStr.getString("class.talent.upgradeLeftTime", TalentUtils.TimeText((int)talent.SecondsLeft));
        progress.Value = upradeTime < 1 ? 1 : (upradeTime - talent.SecondsLeft) / upradeTime;
    }

    private void onClick()
    {
        if (talentInfo is not { } talent)
            return;
        int shownClass = classId;
        string question = DataStr.getString("class.upgrade.confirm", TalentUtils.NameOf(talent), talent.level + 1, TalentUtils.TimeText(upradeTime));
        new ConfirmationVO(question, "", ConfirmationVO.BUTTON_OK_CANCEL).SetOkClickHandler(Upgrade).ShowConfirmView();

        void Upgrade() => ProxyManager.GetProxy<ClassesProxy>()?.UpgradeTalent(shownClass, talent.talentId, !talent.isShared, talent.isCombat);
    }
}
