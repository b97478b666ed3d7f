namespace Game.Quests.Maps;

/// <summary>A place on the world map: its picture, its name, and a mark that says what waits there.</summary>
public sealed partial class MapListItemView : Component
{
    private const float TouchWidth = 180;

    public Label mapName = null!;
    public Sprite mainCity = null!;
    public OTA_Texture cityIconOTATexture = null!;
    public Label countdown = null!;
    public DownCounting go_timer = null!;
    public ViewObject towerStarsObject = null!;
    public Label towerStarsLabel = null!;

    [SetByCode] public Action<QuestMapVO>? clickHandler;

    /// <summary>The last seconds of its stay, for which the map's countdown reads zero.</summary>
    private int hideDuration;

    public QuestMapVO? questMapVO { get; private set; }

    public void SetContent(QuestMapVO map)
    {
        go_timer.SetActive(false);
        countdown.SetActive(false);
        if (map.IsEvent() && !(map.extraMapInfo?.realHideCountdown >= 1))
        {
            SetActive(false);
            return;
        }

        questMapVO = map;
        LocalPosition = new Vector3(map.x, -map.y, LocalPosition.Z);
        mapName.Text = NameOf(map);
        towerStarsObject.Active = map.mapType == MapKinds.BossTower;
        if (map.extraMapInfo is { } details)
            towerStarsLabel.Text = $"{Utils.IntToString(details.starCount)}/{Utils.IntToString(details.starTotal)}";
        ShowStatus(map);
        ShowPicture(map);

        if (map.IsEvent())
            CountDown(map.extraMapInfo!.realHideCountdown, map.extraMapInfo.hideDurtion);
        else if (map.IsBoat())
            CountDown(map.realCountdown, 0);
    }

    /// <summary>Draws the same map again, with its pictures and its countdown as they are now.</summary>
    public void RefreshOTAMapIcon()
    {
        if (questMapVO != null)
            SetContent(questMapVO);
    }

    public void RefreshTowerStarCount(int stars)
    {
        if (questMapVO is not { mapType: MapKinds.BossTower, extraMapInfo: { } details })
            return;
        details.starCount = stars;
        RefreshOTAMapIcon();
    }

    protected override void Created() => go_timer.updateHandler += (_, beat) => OnBeat((int)beat.data!);

    private static string NameOf(QuestMapVO map)
    {
        if (map.IsEvent())
            return map.extraMapInfo?.name ?? "";
        if (map.IsDoor())
            return DataStr.getString(map.extraMapInfo?.name ?? "");
        return map.mapType == MapKinds.City && QuestIds.NumberOf(map.id) is >= 1 and int number
            ? $"{Utils.IntToString(number)} {QuestIds.NameOf(map.id)}"
            : QuestIds.NameOf(map.id);
    }

    private static string? SpriteOf(QuestMapVO map) => map switch
    {
        { mapType: MapKinds.BossTower } => "quest_map_tower",
        _ when map.IsBoat() => null,
        { id: MapFocus.HomeTown } => PlayerInfoProxy.GetPlayerInfo()?.clan == ClanType.VALMOOR ? "quest_map_valmoor" : "quest_map_zidar",
        { imageType: 0 } => "quest_map_city",
        { imageType: 1 } => "quest_map_guildBoss",
        { imageType: 2 } => "quest_map_city_2",
        { imageType: 3 } => "quest_map_guildBoss_2",
        _ => null,
    };

    private void ShowPicture(QuestMapVO map)
    {
        mainCity.SetActive(false);
        cityIconOTATexture.Release();
        if ((map.IsEvent() || map.IsDoor()) && map.extraMapInfo?.cityIconName is { Length: > 0 } icon)
        {
            Download(cityIconOTATexture, "cityIcon_" + icon, picture => LayOut(map, picture.Height));
            return;
        }

        if (SpriteOf(map) is not { } sprite)
            return;
        mainCity.SetActive(true);
        mainCity.SpriteName = sprite;
        mainCity.IsGray = map.locked;
        mainCity.MakePixelPerfect();
        LayOut(map, mainCity.LocalScale.Y);
    }

    private static void Download(OTA_Texture widget, string name, Action<Texture>? arrived = null) => widget.SetMiscRes(name, callback: picture =>
    {
        widget.texture!.MakePixelPerfect();
        arrived?.Invoke(picture!);
    });

    /// <summary>The marks float above the picture, and all of it can be touched.</summary>
    private void LayOut(QuestMapVO map, float pictureHeight)
    {
        float marks = (Math.Max(pictureHeight, 50) - 32) * 0.84f - 18;
        focusAnim.LocalPosition = focusAnim.LocalPosition with { Y = marks };
        float crest = marks + 18 + crestObject.crest.baseTexHeight * crestRoot.LocalScale.Y / 2;
        crestRoot.LocalPosition = crestRoot.LocalPosition with { Y = crest };

        float height = crest + (map.IsBoat() ? 50 : 140);
        var area = Get<TouchBox>()!;
        area.Size = new Vector3(TouchWidth, height, 0);
        area.Center = new Vector3(0, height / 2 - 40, 0);
    }

    private void CountDown(int seconds, int silentSeconds)
    {
        hideDuration = silentSeconds;
        countdown.SetActive(true);
        go_timer.SetActive(true);
        go_timer.timeSecs = seconds;
    }

    private void OnBeat(int secondsLeft)
    {
        if (secondsLeft >= 1)
        {
            countdown.Text = Utils.FormatDowncount(Math.Max(0, secondsLeft - hideDuration), withSeconds: true);
        }
        else if (questMapVO?.extraMapInfo?.dontHide == 1)
        {
            countdown.SetActive(false);
            go_timer.SetActive(false);
        }
        else
        {
            SetActive(false);
        }
    }

    private void OnClick()
    {
        if (questMapVO != null)
            clickHandler?.Invoke(questMapVO);
    }
}
