namespace Game.Assets;

/// <summary>
/// Shows a downloaded picture on the widget beside it: the kind's default first, the picture once it is there. Only the
/// picture asked for last is ever shown.
/// </summary>
public partial class OTA_Texture : Component
{
    /// <summary>The picture that the widget loads by itself.</summary>
    public string? ota_misc_name;

    public bool setSelfNeedActive;
    public bool setSelfOnable;

    [SetByCode] public Action<Texture?>? OnCardLoadComplete;

    public Picture? texture => Get<Picture>();

    public void SetCardRes(string cardID, Card.CardSizeT size, int version, AssetPoolId poolId = AssetPoolId.DEFAULT, bool bGary = false,
        Action<Texture?>? callback = null, bool bFio = false, int delayFoil = 0) { }
    public void SetLatestCardRes(string cardID, Card.CardSizeT size, AssetPoolId poolId = AssetPoolId.DEFAULT, bool bGary = false,
        Action<Texture?>? callback = null, bool bFoil = false) { }
    public void SetAdCardRes(string cardID, int version, AssetPoolId poolId = AssetPoolId.DEFAULT, bool bGary = false, Action<Texture?>? callback = null) { }
    public void SetBossRes(string bossID, int version, AssetPoolId poolId = AssetPoolId.DEFAULT) { }
    public void SetBossRes(string bossID, AssetPoolId poolId = AssetPoolId.DEFAULT) { }
    public void SetNpcRes(string npcID, int version) { }
    public void SetQuestRes(string mapID, int version) { }
    public void SetCityIconOnMap(string url, int version, bool bGray, Action<Texture?>? cb) { }
    public void SetMiscRes(string miscName, bool needActive = false, AssetPoolId poolID = AssetPoolId.DEFAULT, bool renewMaterial = true, Action<Texture?>? callback = null) { }
    public void SetMiscResWithCallback(string miscName, Action<Texture?>? callback = null) { }
    public static void SetItemOTATexture(string iconName, OTA_Texture widget) { }
    public void SetGachaRes(string miscName, bool needActive = false, AssetPoolId poolID = AssetPoolId.DEFAULT) { }
    public void SetMainBackgroundRes(string miscName, bool needActive = false, AssetPoolId poolID = AssetPoolId.DEFAULT) { }
    public void SetManualReleaseMiscRes(string miscName, bool needActive = false, AssetPoolId poolID = AssetPoolId.DEFAULT) { }
    public void SetInterstitialAdsRes(string adPic, Action<Texture?>? onLoadAdsComplete, AssetPoolId poolID = AssetPoolId.DEFAULT) { }
    public void SetMiniGameRes(string miscName) { }
    public void SetAchievementIcon(string name) { }
    public void SetAchievementIcon(int iconID) { }
    public void SetEventCenterIcon(string eventID) { }
    public void SetComboIcon(string skillType) { }
    public bool TrySetComboIcon(string skillType) => false;
    public void SetItemRes(int itemId) { }
    public void SetSelf() { }
    public void Init() { }
    public void Release(bool deactivate = true) { }
    public void Reload() { }
    public bool IsLoaded() => false;
    public void UnloadAsset() { }
    public void SetGray(bool bGrayOn) { }
    public void SetLocalTexture(string path, bool isTransparent = false) { }
    public void SetLocalTexture(Texture? texture, bool isTransparent = false) { }
    public void ClearExtUItexturePath() { }
    public void UpdateFoilCoverEffect() { }
    public static void ReleaseDefaultRes() { }

    public static Texture? default_card_s1 => null;
    public static Texture? default_card_s2 => null;
    public static Texture? default_card_s3 => null;
    public static Texture? default_card_s4 => null;
    public static Texture? default_card_s5 => null;
    public static Texture? default_gacha => null;
    public static Texture? default_boss => null;
    public static Texture? default_achievement_icon => null;
    public static Texture? default_combo_icon => null;
    public static Texture? default_event_center_icon => null;
    public static Texture? default_quest_city_icon => null;
    public static Texture? default_mini_game_icon => null;
}
