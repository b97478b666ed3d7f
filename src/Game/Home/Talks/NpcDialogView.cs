namespace Game.Home.Talks;

/// <summary>Somebody on the way speaks, and may have brought something. The box is as high as that needs.</summary>
public sealed class NpcDialogView : Component
{
    private const float Margin = 60;

    /// <summary>How far the parts above and below come together when there are no rewards between them.</summary>
    private const float RewardRoom = 60;

    /// <summary>The face of a card or boss.</summary>
    public OTA_Texture cardHeadIcon = null!;
    public OTA_Texture npcHeadIcon = null!;
    public Label msgTile = null!;
    public EXT_PrintWriter msgContent = null!;
    public ViewObject rewardRoot = null!;

    /// <summary>The places for rewards, and how many of each there are.</summary>
    public List<OTA_Texture> itemIcon = [];
    public List<Label> itemCount = [];

    public Sprite dynamicBG = null!;
    public ViewObject content = null!;
    public ViewObject upPart = null!;
    public ViewObject downPart = null!;

    /// <summary>The player has read it.</summary>
    [SetByCode] public Action<bool>? eventHandler;

    public void SetContent(TalkVO line)
    {
        ShowSpeaker(line.who);
        msgContent.SetText(DataStr.getString(line.stringId ?? ""));
        ShowRewards(line.reward);

        var box = Bounds.Of(content, Object);
        dynamicBG.LocalScale = dynamicBG.LocalScale with { Y = box.Height + Margin };
        dynamicBG.LocalPosition = dynamicBG.LocalPosition with { Y = box.Center.Y };
        SoundHelper.PlaySFX(SoundName.OPEN_SCROLL);
    }

    public void OnOkClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        eventHandler?.Invoke(true);
    }

    private void OnClick() => msgContent.Finish();

    private void ShowSpeaker(TalkHeadIcon? who)
    {
        cardHeadIcon.SetActive(who?.type is "card" or "boss");
        npcHeadIcon.SetActive(who?.type is "npc");
        if (who?.type is not ("card" or "boss" or "npc"))
            return;

        string picture = Utils.IntToString(who.imgID);
        if (who.type == "npc")
            npcHeadIcon.SetNpcRes(picture, GDSProxy.Instance.GetOTAResVersion(picture, OTAResType.Npc));
        else
            cardHeadIcon.SetLatestCardRes(picture, Card.CardSizeT.SIZE_126_126, bFoil: who.isFoil);
        msgTile.Text = DataStr.getString($"{who.type}.name.{Utils.IntToString(who.id)}");
    }

    /// <summary>Cards first, then other things, as far as there are places.</summary>
    private void ShowRewards(ArenaRewardVO? reward)
    {
        IEnumerable<RewardItemVO> things = reward?.extra ?? [];
        IEnumerable<RewardCardVO> cards = reward?.card ?? [];
        StorageItemVO[] shown = [.. cards.Concat<StorageItemVO>(things).Take(itemIcon.Count)];
        for (int i = 0; i < itemIcon.Count; i++)
            ShowReward(itemIcon[i], itemCount[i], shown.ElementAtOrDefault(i));

        rewardRoot.Active = shown.Length > 0;
        float gap = shown.Length > 0 ? 0 : RewardRoom;
        upPart.LocalPosition = upPart.LocalPosition with { Y = -gap };
        downPart.LocalPosition = downPart.LocalPosition with { Y = gap };
    }

    private static void ShowReward(OTA_Texture icon, Label count, StorageItemVO? reward)
    {
        icon.Object.Parent!.Active = reward != null;
        count.SetActive(reward is RewardItemVO);
        switch (reward)
        {
            case RewardCardVO card:
                icon.SetLatestCardRes(Utils.IntToString(card.imgID), Card.CardSizeT.SIZE_126_126, AssetPoolId.CARD_126);
                break;
            case RewardItemVO thing:
                string name = "", description = "", path = "";
                ResourcePathConfig.ItemPathConfig(thing.type, thing.subtype, ref name, ref description, ref path);
                icon.SetLocalTexture(path);
                count.Text = CommonReward.Amount(thing.count);
                break;
        }
    }
}
