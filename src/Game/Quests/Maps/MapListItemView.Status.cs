namespace Game.Quests.Maps;

// The mark above a place, and the light that draws the eye to it.
public partial class MapListItemView
{
    private const string LockedMark = "quest_status_1";
    private const string RewardMark = "quest_status_box";
    private const string BossMark = "quest_status_boss_3";

    /// <summary>Of a finished city.</summary>
    private const string DoneMark = "quest_status_3";

    public Sprite status = null!;
    public OTA_Texture cityStatusOTATexture = null!;
    public ViewObject lightEffect = null!;

    /// <summary>All cards of the map are found.</summary>
    public ViewObject fullMark = null!;

    public TweenScale focusAnim = null!;
    public ViewObject crestRoot = null!;
    public GuildCrest crestObject = null!;
    public ViewObject battleFlag = null!;

    public void PlayAnim(bool isOn)
    {
        focusAnim.Stop();
        focusAnim.ResetToStart();
        focusAnim.PlaysOnShow = isOn;
        if (isOn)
            focusAnim.PlayForward();
    }

    private static (string? Sprite, bool Glows) MarkOf(QuestMapVO map)
    {
        string? ownMark = map.extraMapInfo?.eventIconName is { Length: > 0 } name ? name : null;
        if (map.IsBoat())
            return (null, false);
        if (map.IsDoor())
            return (ownMark ?? BossMark, true);
        if (map.IsEvent() && ownMark != null)
            return (null, true);
        if (map.mapType == MapKinds.Guild)
            return (map.locked ? BossMark : null, false);
        if (map.locked)
            return (LockedMark, false);
        if (map.IsEvent())
            return map.realCountdown != 0 ? ("quest_status_event_3", true) : ("quest_status_event_4", false);
        if (map.stepProgress < 100)
            return ("quest_status_2", true);
        return map.cardProgress < 100 || map.fullRewardFlag != 0 ? (DoneMark, false) : (RewardMark, true);
    }

    private void ShowStatus(QuestMapVO map)
    {
        (string? sprite, bool glows) = MarkOf(map);
        status.SetActive(sprite != null);
        if (sprite != null)
        {
            status.SpriteName = sprite;
            status.MakePixelPerfect();
            status.LocalPosition = new Vector3(0.5f, sprite == RewardMark ? 36 : 27, -2);
        }

        cityStatusOTATexture.Release();
        if (map.IsEvent() && map.extraMapInfo?.eventIconName is { Length: > 0 } icon)
            Download(cityStatusOTATexture, "cityStatus_" + icon);

        bool isOwnGuild = map is { mapType: MapKinds.Guild, locked: false };
        crestRoot.Active = isOwnGuild;
        if (isOwnGuild && map.crest != null)
            crestObject.SetContent(map.crest);
        battleFlag.Active = isOwnGuild && map.bossStatus != 0;
        fullMark.Active = map.mapType == MapKinds.City && sprite == DoneMark && map.cardProgress > 99;
        lightEffect.Active = glows;
        PlayAnim(glows || battleFlag.Active);
    }
}
