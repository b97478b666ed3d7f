namespace Game.Guild.Crests;

/// <summary>Composes a crest from a style, an emblem and two colours. Premium parts cost a crest item.</summary>
[StartupView(72, ApplicationFacade.MODULE_GUILD_EDIT_CREST)]
public sealed class GuildEditCrestView : Component
{
    public const string AC_SAVE_BTN_CLICKED = "action_save_btn_clicked";
    public const string AC_CLOSE_BTN_CLICKED = "action_close_btn_clicked";
    public const string AC_CHEER_BG_CLICKED = "action_cheer_bg_clicked";

    private const int BossGroup = 2;

    public OTA_Crest crestItem = null!;
    public CheckBox basicCrest = null!;
    public CheckBox premiumCrest = null!;
    public ViewObject premiumTipLabel = null!;
    public CrestChoice styleList = null!;

    /// <summary>The emblems of Valmoor, of Zidar and of the bosses.</summary>
    public List<CrestChoice> emblemLists = [];

    public CrestColorButton baseColBtn = null!;
    public CrestColorButton primaryColBtn = null!;
    public CrestColorPopupWnd baseColPopupWnd = null!;
    public CrestColorPopupWnd primaryColPopupWnd = null!;
    public ViewObject moneyItem = null!;
    public Label moneyCount = null!;
    public GuildCrestCheer cheer = null!;
    [SetByCode] public IActionHandler? actionHandler;

    private GuildInfo? guild;

    public static bool HasCrestItem => CommonProxyProvider.ItemProxy?.GetItemCount(UseItemConfirmationVO.crestItemID) >= 1;

    private bool OffersPremium => premiumCrest.IsChecked;

    /// <param name="bFirstTime">Offers the basic parts only, and begins with a random crest.</param>
    public void SetContent(GuildVO? vo, bool bFirstTime)
    {
        if (vo?.guildInfo == null)
        {
            Log.Error("vo is null!");
            return;
        }

        guild = vo.guildInfo;
        if (bFirstTime)
        {
            basicCrest.SetSilently(true);
            premiumCrest.SetSilently(false);
        }

        basicCrest.SetActive(!bFirstTime);
        premiumCrest.SetActive(!bFirstTime);
        premiumTipLabel.Active = bFirstTime;
        Grow(basicCrest);
        Grow(premiumCrest);
        SetGDSControlsContent();
        if (bFirstTime)
            OnRndBtnClicked();
    }

    /// <summary>Fills the lists for the present mode and marks the parts of the crest that is shown.</summary>
    public void FillLists()
    {
        styleList.Fill<CrestStyleItem, GDS_CrestStyle>(
            GuildProxy.CrestStyle.Where(style => OffersPremium || !style.IsPremium), (cell, style) => cell.SetContent(style), OffersPremium);
        foreach ((int group, var list) in emblemLists.Index())
        {
            list.Fill<CrestEmblemItem, GDS_CrestEmblem>(
                GuildProxy.CrestEmblem.Where(emblem => GroupOf(emblem) == group && (OffersPremium || !emblem.IsPremium)),
                (cell, emblem) => cell.SetContent(emblem),
                OffersPremium);
        }

        baseColPopupWnd.SetContent(OffersPremium);
        primaryColPopupWnd.SetContent(OffersPremium);
        ShowChoice();
    }

    public void ClearAllList()
    {
        foreach (var list in Object.GetAll<CrestChoice>(hiddenToo: true))
            list.Clear();
    }

    /// <summary>Draws the crest anew, for it forgets its pictures whenever it is hidden.</summary>
    public void ResetCrest()
    {
        if (guild != null)
            crestItem.SetContent(crestItem.Setting);
    }

    public void ShowCheer()
    {
        ClearAllList();
        cheer.SetActive(true);
        cheer.mCrest.SetContent(crestItem.Setting);
    }

    protected override void Created()
    {
        moneyCount.Follow(static () => HasCrestItem, hasItem => moneyCount.Color = hasItem ? Color.White : Means.Lacking);
        Follow(styleList, id => crestItem.StyleID = id);
        emblemLists.ForEach(list => Follow(list, id => crestItem.EmblemID = id));
        Follow(baseColPopupWnd, id => crestItem.BaseColorID = id);
        Follow(primaryColPopupWnd, id => crestItem.PrimaryColorID = id);
        basicCrest.Changed += _ => Grow(basicCrest);
        premiumCrest.Changed += _ => Grow(premiumCrest);
    }

    protected override void Disabled()
    {
        OnTapColorPopup();
        cheer.SetActive(false);
    }

    /// <summary>The chosen mode stands out.</summary>
    private static void Grow(CheckBox mode) => mode.Get<TweenScale>()!.Play(mode.IsChecked);

    private static int GroupOf(GDS_CrestEmblem emblem) => emblem.CrestType is ClanType.VALMOOR or ClanType.ZIDAR ? emblem.CrestType - 1 : BossGroup;

    private void Follow(CrestChoice list, Action<int> apply) => list.Picked += id =>
    {
        apply(id);
        ShowChoice();
    };

    /// <summary>Begins again with the guild's own crest.</summary>
    private void SetGDSControlsContent()
    {
        crestItem.SetContent(guild?.ToCrest());
        FillLists();
    }

    private void ShowChoice()
    {
        styleList.Mark(crestItem.StyleID);
        emblemLists.ForEach(list => list.Mark(crestItem.EmblemID));
        baseColPopupWnd.Mark(crestItem.BaseColorID);
        primaryColPopupWnd.Mark(crestItem.PrimaryColorID);
        baseColBtn.SetContent(crestItem.BaseColorID);
        primaryColBtn.SetContent(crestItem.PrimaryColorID);
        moneyItem.Active = crestItem.IsPremium();
    }

    private void OnPremiumCrestActivate(bool isOn)
    {
        premiumTipLabel.Active = !isOn;
        SetGDSControlsContent();
    }

    private void OnRndBtnClicked()
    {
        baseColPopupWnd.PickAny();
        primaryColPopupWnd.PickAny();
        styleList.PickAny();
        emblemLists[Dice.Shared.Next(OffersPremium ? emblemLists.Count : BossGroup)].PickAny();
    }

    private void OnBaseColBtnClicked() => Toggle(baseColPopupWnd);

    private void OnPrimaryColBtnClicked() => Toggle(primaryColPopupWnd);

    private void Toggle(CrestColorPopupWnd popup)
    {
        bool wasOpen = popup.Object.Active;
        OnTapColorPopup();
        popup.SetActive(!wasOpen);
    }

    private void OnTapColorPopup()
    {
        baseColPopupWnd.SetActive(false);
        primaryColPopupWnd.SetActive(false);
    }

    private void Report(string action) => actionHandler?.handleAction(action, null, this);
}
