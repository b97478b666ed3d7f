namespace Game.Assets.Textures;

/// <summary>
/// Shows a downloaded picture on the widget beside it. Most kinds have a default that stands in until the picture is there.
/// Whatever arrives late, only the picture asked for last is shown, so widgets of long lists may be used again and again.
/// </summary>
public partial class OTA_Texture : Component
{
    /// <summary>The picture that the widget loads by itself.</summary>
    public string? ota_misc_name;

    /// <summary>Leaves the widget shown while its own picture loads.</summary>
    public bool setSelfNeedActive;

    /// <summary>Loads its own picture each time it appears without one.</summary>
    public bool setSelfOnable;

    /// <summary>A frame around cards: it takes the colour and the metal of the one shown.</summary>
    public Sprite? rim;

    /// <summary>Called with each picture of a card, the default included, or with none when there is no such picture.</summary>
    [SetByCode] public Action<Texture?>? OnCardLoadComplete;

    private Picture? texture_;
    private Action<Texture?>? CityEventResCallback;
    private Action<Texture?>? MiscResLoadedCallback;
    private bool bRenewMaterial = true;
    private bool bIsFoil;
    private int delayFoilTimeMS;

    /// <summary>The widget that the picture is drawn on.</summary>
    public Picture? texture => texture_.OrNone() ?? (this.IsAlive() ? texture_ = Get<Picture>() : null);

    /// <param name="delayFoil">Milliseconds after which a foiled card starts to shine.</param>
    public void SetCardRes(string cardID, Card.CardSizeT size, int version, AssetPoolId poolId = AssetPoolId.DEFAULT, bool bGary = false,
        Action<Texture?>? callback = null, bool bFio = false, int delayFoil = 0)
    {
        delayFoilTimeMS = delayFoil;
        bIsFoil = bFio;
        ClearExtUItexturePath();
        if (!bFio && texture?.Object.Parent is { } card)
            FoilCoverEffect.DeleteFoilCoverEffect(card);
        ShowCard(cardID, size, version, poolId, callback, bGary ? OnLoadResComplete_gray : bFio ? OnLoadResCompleteFoil : OnLoadResComplete);
    }

    /// <summary>The same in the version that the game's data lists.</summary>
    public void SetLatestCardRes(string cardID, Card.CardSizeT size, AssetPoolId poolId = AssetPoolId.DEFAULT, bool bGary = false,
        Action<Texture?>? callback = null, bool bFoil = false) =>
        SetCardRes(cardID, size, VersionOf(cardID, OTAResType.Card), poolId, bGary, callback, bFoil);

    /// <summary>A card as a wide banner.</summary>
    public void SetAdCardRes(
        string cardID, int version, AssetPoolId poolId = AssetPoolId.DEFAULT, bool bGary = false, Action<Texture?>? callback = null) =>
        ShowCard(cardID, Card.CardSizeT.SIZE_784_164, version, poolId, callback, bGary ? OnLoadResComplete_gray : OnLoadResComplete);

    public void SetBossRes(string bossID, AssetPoolId poolId = AssetPoolId.DEFAULT) => SetBossRes(bossID, VersionOf(bossID, OTAResType.Boss), poolId);

    public void SetBossRes(string bossID, int version, AssetPoolId poolId = AssetPoolId.DEFAULT)
    {
        ShowDefault(default_boss);
        Fetch(new Request(GetBossResURL(bossID), version, poolId, OnLoadResComplete));
    }

    public void SetNpcRes(string npcID, int version)
    {
        ShowDefault(default_card_s1);
        Fetch(new Request(GetNpcResURL(npcID), version, AssetPoolId.DEFAULT, OnLoadResComplete));
    }

    /// <summary>
    /// A quest's background, if it was downloaded before. Else a plain one, and the wanted one is fetched for the next time.
    /// </summary>
    public void SetQuestRes(string mapID, int version)
    {
        string url = GetQuestResURL(mapID);
        if (DownloadCache.IsCached(url, version))
        {
            Fetch(new Request(url, version, AssetPoolId.BG_QUEST, OnLoadResComplete));
            return;
        }

        Fetch(new Request(GetQuestResURL(PlainQuest), VersionOf(PlainQuest, OTAResType.Quest), AssetPoolId.BG_QUEST, OnLoadResComplete));
        AssetPool.Instance.GetAsset(url, version, (Action<Texture?>?)null, AssetPoolId.BG_QUEST);
    }

    /// <summary>A city's icon on the quest map, by its whole address.</summary>
    public void SetCityIconOnMap(string url, int version, bool bGray, Action<Texture?>? cb)
    {
        CityEventResCallback = cb;
        ShowDefault(default_quest_city_icon);
        Fetch(new Request(url, version, AssetPoolId.DEFAULT, bGray ? OnLoadCityEventResComplete_gray : OnLoadCityEventResComplete));
    }

    /// <summary>Any other picture, by its name.</summary>
    /// <param name="needActive">Leaves the widget as it is; else it is hidden until the picture is there.</param>
    public void SetMiscRes(string miscName, bool needActive = false, AssetPoolId poolID = AssetPoolId.DEFAULT, bool renewMaterial = true,
        Action<Texture?>? callback = null)
    {
        ClearExtUItexturePath();
        bRenewMaterial = renewMaterial;
        MiscResLoadedCallback = callback;
        Fetch(MiscRequest(miscName, poolID, MiscCompletion(hides: !needActive)));
    }

    public static void SetItemOTATexture(string iconName, OTA_Texture widget) => widget.SetMiscRes(iconName);

    public void SetGachaRes(string miscName, bool needActive = false, AssetPoolId poolID = AssetPoolId.DEFAULT)
    {
        ShowDefault(default_gacha);
        Fetch(MiscRequest(miscName, poolID, MiscCompletion(hides: !needActive && IsShownOrAwaited)));
    }

    /// <summary>
    /// The background of all screens, unless the root container has been asked for another one when it arrives. The
    /// container shows and hides the widget itself.
    /// </summary>
    public void SetMainBackgroundRes(string miscName, bool needActive = false, AssetPoolId poolID = AssetPoolId.DEFAULT) =>
        Fetch(MiscRequest(miscName, poolID, OnLoadBackgroundResComplete));

    /// <summary>A picture that stays in memory until the pool's manual release.</summary>
    public void SetManualReleaseMiscRes(string miscName, bool needActive = false, AssetPoolId poolID = AssetPoolId.DEFAULT) =>
        Fetch(MiscRequest(miscName, poolID, MiscCompletion(hides: !needActive && IsShownOrAwaited)) with { IsManual = true });

    public void SetInterstitialAdsRes(string adPic, Action<Texture?>? onLoadAdsComplete, AssetPoolId poolID = AssetPoolId.DEFAULT) =>
        Fetch(MiscRequest(adPic, poolID, onLoadAdsComplete + OnLoadResComplete_misc_enable));

    public void SetMiniGameRes(string miscName)
    {
        SetActive(false);
        Await(MiscRequest(miscName, AssetPoolId.DEFAULT, picture =>
        {
            if (Paint(picture ?? default_mini_game_icon))
                SetActive(true);
        }));
    }

    public void SetAchievementIcon(int iconID)
    {
        if (iconID >= 0)
            SetAchievementIcon(GetAchievementIconResName(iconID));
    }

    public void SetAchievementIcon(string name) => SetIcon(name, default_achievement_icon, AssetPoolId.ACHIEVEMENT_ICON);

    public void SetEventCenterIcon(string? eventID)
    {
        if (!string.IsNullOrEmpty(eventID))
            SetIcon(GetEventCenterIconResName(eventID), default_event_center_icon, AssetPoolId.EVENT_CENTER);
    }

    public void SetComboIcon(string? skillType) => TrySetComboIcon(skillType);

    /// <summary>False when there is no skill to show.</summary>
    public bool TrySetComboIcon(string? skillType)
    {
        if (string.IsNullOrEmpty(skillType))
            return false;
        SetIcon(GetTeamSkillComboIconResName(skillType), default_combo_icon, AssetPoolId.SKILL_COMBO);
        return true;
    }

    /// <summary>An item's icon, downloaded or built in.</summary>
    public void SetItemRes(int itemId)
    {
        string icon = ResourcePathConfig.GetItemIcon(itemId);
        if (ResourcePathConfig.IsOTAItem(itemId))
            SetMiscRes(icon);
        else
            SetLocalTexture(icon);
    }

    /// <summary>Loads the widget's own picture, unless it shows one already.</summary>
    public void SetSelf()
    {
        if (!string.IsNullOrEmpty(ota_misc_name) && texture is { Texture: null })
            SetMiscRes(ota_misc_name, setSelfNeedActive);
    }

    public void SetLocalTexture(string path, bool isTransparent = false) => SetLocalTexture(Resources.Texture(path), isTransparent);

    /// <summary>Shows a picture that is here already, or none.</summary>
    public void SetLocalTexture(Texture? picture, bool isTransparent = false) => ShowLocal(picture, keepsMaterial: false);

    /// <summary>The same; with its material the widget keeps its grey, too.</summary>
    internal void ShowLocal(Texture? picture, bool keepsMaterial)
    {
        bool isShown = IsShownOrAwaited;
        StopWaiting();
        if (!Paint(picture, keepsMaterial: keepsMaterial) && texture is { } widget)
            widget.Texture = null;
        else if (isShown)
            SetActive(true);
    }

    /// <summary>Switches between grey and colours.</summary>
    public void SetGray(bool bGrayOn)
    {
        if (texture is not { } widget || widget.Material?.IsGray == bGrayOn)
            return;
        var picture = widget.Texture;
        widget.Material = Material.Find(bGrayOn ? Material.Gray : Material.Tinted);
        widget.Texture = picture;
    }

    public bool IsLoaded() => texture is { Texture: not null };

    /// <summary>Takes the picture off. The pools keep it for others.</summary>
    public void Release(bool deactivate = true)
    {
        StopWaiting();
        if (texture is not { } widget)
            return;
        widget.Material = null;
        widget.Texture = null;
        if (deactivate)
            SetActive(false);
    }

    /// <summary>Clears the built-in picture of an extended widget.</summary>
    public void ClearExtUItexturePath()
    {
        if (texture is EXT_Texture widget)
            widget.texturePath = null;
    }

    /// <summary>Gives a foiled card a fresh shine.</summary>
    public void UpdateFoilCoverEffect()
    {
        if (!bIsFoil || texture?.Object.Parent is not { } card)
            return;
        FoilCoverEffect.DeleteFoilCoverEffect(card);
        FoilCoverEffect.AddFoilCoverEffect(card);
    }

    protected override void Enabled()
    {
        if (setSelfOnable)
            SetSelf();
    }

    private void ShowCard(string cardID, Card.CardSizeT size, int version, AssetPoolId poolId, Action<Texture?>? callback, Action<Texture?> completed)
    {
        ShowDefault(DefaultOf(size));
        rim?.SpriteName = BorderSpriteName.getSpriteByBorderType2(GDSProxy.Instance.gds_GetCard(cardID)?.borderType ?? 0);
        OnCardLoadComplete = callback;
        Fetch(new Request(GetCardResURL(cardID, size), version, poolId, completed));
    }

    private void SetIcon(string name, Texture? standIn, AssetPoolId pool)
    {
        SetActive(true);
        OnLoadResComplete_misc(standIn);
        SetMiscRes(name, needActive: true, pool);
    }

    private void ShowDefault(Texture? picture)
    {
        if (picture != null)
            OnLoadResComplete(picture);
    }
}
