namespace Game.Cards.Profiles;

// The card's values and texts, and its lock.
public partial class CardBrowser
{
    private const string LockTag = "card_lock";
    private const string FoilTag = "card_browser_foil";
    private const string PlainTag = "card_browser_standard";

    public Label lb_name = null!;
    public Label lb_lv = null!;
    public Label lb_maxLv = null!;
    public Label lb_rare = null!;
    public Label lb_hp = null!;
    public Label lb_atk = null!;
    public Label lb_cost = null!;
    public Label lb_speed = null!;
    public Picture skillIcon = null!;
    public Label lb_skill_name = null!;
    public Label lb_skill_desc = null!;
    public ScrollPanel scoll_skill = null!;

    /// <summary>One for each speed level.</summary>
    public List<ViewObject> speedLevel = [];

    /// <summary>For up to eight stars; nine and ten have marks of their own.</summary>
    public List<ViewObject> stars = [];

    public Sprite star9 = null!;
    public Sprite star10 = null!;
    public List<Sprite> evolveLevel = [];

    public ViewObject bonusGroup = null!;
    public Label lb_foilBonus = null!;
    public Label lb_hpBonus = null!;
    public Label lb_atkBonus = null!;

    public Sprite lockStatusSprite = null!;
    public CountDown unlockCountdown = null!;

    public EXT_Texture bgPanel = null!;
    public EXT_Texture comboBar = null!;
    public EXT_Texture splitBar = null!;
    public EXT_Texture comboBG = null!;

    /// <summary>Shows whether the card is locked, here and on the tool bar.</summary>
    public void RefreshLockButton()
    {
        lockStatusSprite.SetActive(false);
        unlockCountdown.SetActive(false);
        if (data == null)
            return;

        SwitchFoilSideBar(data);
        if (!IsLockingOn)
            return;
        if (data.gid <= 0 || data is MirrorDeckItemVO)
        {
            Send(ApplicationFacade.ENABLE_SIDE_TOOL_BAR, new SideButtonActionVO(LockTag, false));
            Send(ApplicationFacade.SET_SIDE_BAR_GRAY, new SideButtonGrayVO(LockTag, true));
            return;
        }

        lockStatusSprite.SetActive(data.IsLocked);
        unlockCountdown.SetActive(data.IsUnlocking);
        if (data.IsUnlocking)
        {
            unlockCountdown.localizationKey = "Unlock.Time";
            unlockCountdown.SetCountDown(data.unlock_countdown - (Clock.RealTime - data.fixed_time), _ => OnUnlockCountdown());
        }

        string caption = data.IsUnlocking ? "card.status.locking" : data.IsLocked ? "card.status.unlock" : "card.status.lock";
        Send(ApplicationFacade.UPDATE_SIDE_TOOL_BAR, new SideButtonDataVO(LockTag, data.IsLocked ? "UnlockInventory" : "card_lock", caption, ""));
    }

    /// <summary>The card has opened.</summary>
    public void OnUnlockCountdown() => RefreshLockButton();

    private static void Send(string notification, object body) => ApplicationFacade.Instance.SendNotification(notification, body);

    private void UpdateRightPanel(DeckItemVO shown)
    {
        lb_name.Text = shown.Name;
        lb_lv.Text = DataStr.getString("common.card.lv", shown.level);
        lb_maxLv.Text = DataStr.getString("common.card.maxlv", shown.maxLevel);
        lb_rare.Text = DataStr.getString($"card.rare.{shown.star}");
        skillIcon.Texture = TextureManager.Instance.GetCombo(Utils.IntToString(shown.skillId));
        lb_skill_name.Text = Names.OfSkill(shown.skillId);
        lb_skill_desc.Text = DataStr.getString($"skill.desc.{shown.skillId}");
        lb_hp.Text = Utils.IntToString(shown.HP);
        lb_atk.Text = Utils.IntToString(shown.ATK);
        lb_cost.Text = Utils.IntToString(shown.cost);
        lb_speed.Text = shown.GetSpeedDesc(0);
        scoll_skill.ResetPosition();
        for (int i = 0; i < speedLevel.Count; i++)
            speedLevel[i].Active = i < shown.speedlv;

        for (int i = 0; i < stars.Count; i++)
            stars[i].Active = shown.star <= stars.Count && i < shown.star;
        star9.SetActive(shown.star == 9);
        star10.SetActive(shown.star == 10);
        star10.SpriteName = $"common_icon_star_10_{shown.clan}";
        for (int i = 0; i < evolveLevel.Count; i++)
        {
            evolveLevel[i].SpriteName = i < shown.evolveLevel ? "card_border_ev" : "card_border_ev_bg";
            evolveLevel[i].SetActive(i < shown.maxEvolveLevel);
        }

        evolveLevel[0].Object.Parent?.Get<ILayout>()?.Reposition();

        UpdateComboIcons(shown);
    }

    private void ShowFoilBonus(DeckItemVO shown)
    {
        bonusGroup.Active = shown.foilBonus != 0;
        lb_foilBonus.Text = $"{DataStr.getString("foil.foil.name")} +{shown.foilBonus}%";
        lb_hpBonus.Text = $"+({Utils.IntToString(shown.foilExtraHP)})";
        lb_atkBonus.Text = $"+({Utils.IntToString(shown.foilExtraATK)})";
    }

    /// <summary>The tool bar offers a look at the card in foil, or without it.</summary>
    private void SwitchFoilSideBar(DeckItemVO shown)
    {
        bool canSwitch = GDSProxy.Instance.gds_GetCard(shown.id) is { canFoil: not 0 }
            && PlayerInfoProxy.GetPlayerInfo() is { level: >= CardFoilView.UnlockLevel };
        ToolBarPanelHelper.ShowButton(FoilTag, canSwitch && !shown.isFoil);
        ToolBarPanelHelper.ShowButton(PlainTag, canSwitch && shown.isFoil);
    }

    private void LoadBackgrounds()
    {
        bgPanel.setTexturePath("UI/cardProfile_bg");
        comboBar.setTexturePath("UI/combo_bar");
        splitBar.setTexturePath("UI/cardProfile_split");
        comboBG.setTexturePath("UI/combo_bg");
    }

    private void UnloadBackgrounds()
    {
        foreach (var ground in new[] { bgPanel, comboBar, splitBar, comboBG })
            ground.releaseTexture();
    }
}
