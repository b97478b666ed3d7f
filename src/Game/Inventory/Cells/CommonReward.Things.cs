namespace Game.Inventory.Cells;

// Single things and single parts. These leave the background and the choice of labels as they are.
public partial class CommonReward
{
    private const int StarsOfBadge = 9;
    private const int LeastSuperStar = 8;

    /// <summary>The row of small stars.</summary>
    public List<ViewObject> starts = [];

    public Sprite? superStar;

    /// <summary>Nine stars in one picture.</summary>
    public Sprite? starts9new;

    /// <summary>Changes the icon, and with it all that belongs to a card: stars, frame and ground.</summary>
    private RewardPicture Picture
    {
        get;
        set
        {
            field = value;
            HideStartObj();
            border?.SpriteName = BorderSpriteName.getSpriteByBorderType1(value.Card?.borderType ?? 0);
            cardFrame?.SetActive(value.Card != null);
            if (value.Card is { } card)
            {
                ota_icon?.Show(card);
                ShowStartObj(card.star, card.isSuperStar, StarType.Card);
                cardFrame?.SpriteName = BorderSpriteName.getSpriteByBorderType2(card.borderType);
            }
            else if (value.Icon is { } icon)
            {
                ota_icon?.ShowPath(icon, value.IsDownloaded);
            }
            else
            {
                ota_icon?.Clear();
            }
        }
    }

    public void SetItem(RewardBaseVO? reward)
    {
        if (reward == null)
        {
            Picture = default;
            return;
        }

        reward.fixData();
        if (reward.IsCard)
        {
            SetCounted(reward.GetCardDeckItemVO(), reward.count);
        }
        else
        {
            SetItemIcon(reward.fix_icon!, ResourcePathConfig.IsOTAItem(reward.subtype));
            SetName(reward.fix_name);
        }

        SetAmount(reward.count);
    }

    public void SetItem(BaseItemVO? item)
    {
        if (item is { IsCard: true })
        {
            SetCounted(item.GetCardDeckItemVO(), item.count);
            SetAmount(item.count);
            return;
        }

        SetItem(item == null ? null : new RewardBaseVO(item.type, item.subtype, item.count));
        if (item?.GetItemVO() is { } listed)
            SetName(listed.itemName);
    }

    public void SetCard(DeckItemVO shown)
    {
        Picture = RewardPicture.Of(shown);
        SetNumberText(shown.count > 1 ? "X" + Utils.IntToString(shown.count) : "");
    }

    public void SetCardContent(DeckItemVO shown) => SetCard(shown);

    public void SetEquipment(EquipmentData equip)
    {
        SetItem(equip);
        SetStar(false, equip.star, StarType.Equipment);
    }

    /// <summary>Items and cards as usual. Of a player value only the bare count is shown; the icon stays.</summary>
    public void SetContentByRewardsBaseVO(RewardBaseVO reward)
    {
        if (reward.IsItem)
            SetItem(reward);
        else if (reward.GetCardDeckItemVO() is { } shown)
            SetCard(shown);
        else if (reward.type == GDS_TYPE.T_PLAYERINFO)
            SetPlayerInfoItem(reward);
    }

    public void SetPlayerInfoItem(RewardBaseVO value)
    {
        if (ResourcePathConfig.GetVItemConfig(value.subtype) == null)
            return;
        SetNumberText(Utils.IntToString(value.count));
        HideStartObj();
    }

    /// <summary>Shows the first card of a set with the number of its cards, or else its first other reward.</summary>
    public void SetContentOld(QuestRewardVO rewards)
    {
        SetName("");
        SetAmount(0);
        if (rewards.card is [var first, ..])
        {
            SetCard(first);
            SetName(first.Name);
            SetAmount(rewards.card.Count);
        }
        else if (rewards.extra is [var thing, ..])
        {
            SetItem(thing);
        }

        name?.SetActive(name.Text != "");
    }

    public void SetName(string? text) => name?.Text = text ?? "";

    public void SetItemIcon(string path, bool isDownloaded) => Picture = RewardPicture.Of(path, isDownloaded);

    public void SetOTAItem(string path) => SetItemIcon(path, isDownloaded: true);

    public void SetLocalItem(string path) => SetItemIcon(path, isDownloaded: false);

    public void SetNumberLabel(int count) => SetNumberText("X" + Utils.IntToString(count));

    public void SetNumberLabel(string text, Color color)
    {
        SetNumberText(text);
        number?.Color = color;
    }

    public void SetStar(bool isSuper, int stars, StarType type = StarType.Card)
    {
        HideStartObj();
        ShowStartObj(stars, isSuper, type);
    }

    public void HideStartObj()
    {
        foreach (var star in starts)
            star.Active = false;
        superStar?.SetActive(false);
        starts9new?.SetActive(false);
    }

    public void ShowStartObj(int stars, bool isSuper, StarType type)
    {
        if (isSuper ? stars < LeastSuperStar : stars > StarsOfBadge)
        {
            Log.Error($"A reward cell has no picture for {stars} stars");
        }
        else if (isSuper)
        {
            superStar?.SpriteName = "common_icon_star_" + Utils.IntToString(stars);
            superStar?.SetActive(true);
        }
        else if (stars == StarsOfBadge)
        {
            starts9new?.SetActive(true);
        }
        else
        {
            ShowStarRow(stars, type == StarType.Equipment ? "common_icon_star_equipment" : "common_icon_star_small");
        }
    }

    private void ShowStarRow(int stars, string sprite)
    {
        for (int i = 0; i < starts.Count; i++)
        {
            starts[i].Active = i < stars;
            starts[i].Get<Sprite>()?.SpriteName = sprite;
        }

        starts.FirstOrDefault()?.Parent?.Get<Table>()?.Reposition();
    }

    private void SetCounted(DeckItemVO? shown, int count)
    {
        if (shown == null)
            return;
        shown.count = count;
        SetCard(shown);
        SetName(shown.Name);
    }

    private void SetAmount(int count) => SetNumberText(count > 0 ? Amount(count) : "");

    private void SetNumberText(string text) => number?.Text = text;
}
