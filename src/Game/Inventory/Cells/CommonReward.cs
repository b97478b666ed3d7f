namespace Game.Inventory.Cells;

/// <summary>
/// The cell that shows any reward: a card, an item, a player value or a piece of equipment. It is also a slot that counts
/// what lies in it. Each view file has the parts that it needs; all others may be missing.
/// </summary>
public sealed partial class CommonReward : CommonListItem
{
    public ItemIcon? ota_icon;

    /// <summary>The amount, or the level of equipment.</summary>
    public Label? number;

    public Sprite? numberBG;
    public Label? name;
    public Label? desc;
    public ViewObject? background;
    public Sprite? highlight;
    public Sprite? border;

    /// <summary>Frames a card's art; other icons bring their frame along.</summary>
    public Sprite? cardFrame;

    /// <summary>A click on a card opens its profile.</summary>
    public bool openCardProfile;

    /// <summary>Writes "x0" instead of nothing.</summary>
    public bool forceShowNumber;

    /// <summary>The player has opened the profile of this cell's card.</summary>
    public event Action<DeckItemVO>? OnShowCardClick;

    public QuestRewardNewVO? Data { get; private set; }

    public bool IsCard => Picture.Card != null;

    public bool IsEmpty => Number < 1;

    /// <summary>The entry's count. Without an entry it stays 0.</summary>
    [SetByCode, NotCopied]
    public int Number
    {
        get => Data?.count ?? 0;
        set
        {
            Data?.SetCount(value);
            Refresh();
        }
    }

    /// <summary>The parts on show. Screens may have switched some of them since.</summary>
    private RewardParts Parts
    {
        get => PartsOf(IsOn(number), IsOn(name), background is { Active: true }, IsOn(desc), level: false);
        set
        {
            bool hasNumber = (value & (RewardParts.Amount | RewardParts.Level)) != 0;
            number?.SetActive(hasNumber);
            numberBG?.SetActive(hasNumber && Number > 0);
            name?.SetActive(value.HasFlag(RewardParts.Name));
            desc?.SetActive(value.HasFlag(RewardParts.Description));
            background?.Active = value.HasFlag(RewardParts.Background);
        }
    }

    public override void SetContent(object? data) => SetContentCustomly(data);

    /// <summary>Shows an entry, an <see cref="OTAItemData"/> or equipment with its level; anything else empties the cell.</summary>
    public void SetContentCustomly(object? data, bool showNumber = true, bool showName = false, bool showBackground = true, bool showDesc = false)
    {
        switch (data)
        {
            case OTAItemData { typeData: { } thing } item:
                item.fixData();
                SetContentCustomly(thing.type, thing.subtype, item.count, showNumber, showName, showBackground, showDesc);
                break;
            case EquipmentData equip:
                equip.fixData();
                SetContentCustomly(equip.type, equip.subtype, equip.level, showNumber: false, showName, showBackground, showDesc, showLevel: true);
                SetStar(false, equip.star, StarType.Equipment);
                break;
            default:
                SetContentWithQuestRewardData(data as QuestRewardNewVO, showNumber, showName, showBackground, showDesc);
                break;
        }
    }

    /// <summary>Shows this many of a thing of one of the types of <see cref="GDS_TYPE"/>. A negative id empties the cell.</summary>
    /// <param name="showLevel">The count is a level; for all but cards, and only in place of the amount.</param>
    public void SetContentCustomly(
        int type, int id, int count, bool showNumber = true, bool showName = false, bool showBackground = true, bool showDesc = false,
        bool showLevel = false)
    {
        var entry = id < 0 ? null : QuestRewardNewVO.Of(type, id, count);
        if (id < 0 || entry != null)
            SetContentWithQuestRewardData(entry, showNumber, showName, showBackground, showDesc, showLevel && type != GDS_TYPE.T_CARD);
    }

    public void SetContentWithQuestRewardData(
        QuestRewardNewVO? entry, bool showNumber = true, bool showName = false, bool showBackground = true, bool showDesc = false,
        bool showLevel = false) =>
        Show(entry, PartsOf(showNumber, showName, showBackground, showDesc, showLevel));

    public void Add(int n) => Number += n;

    public void Remove(int n) => Number -= n;

    /// <summary>Shows the entry's count anew, and empties the cell when nothing is left.</summary>
    public void Refresh()
    {
        if (Data == null)
            return;

        var notifier = Get<SubscriptionRewardNotifier>();
        if (IsEmpty)
        {
            Show(null, Parts);
            notifier?.setRedAlert(false);
            return;
        }

        if (IsOn(number))
            number!.Text = Amount(Number);
        if (Data.extra is { specialType: SpecialItemType.SubscriptionBox } box)
            notifier?.setRedAlert(box.param1 != 0);
    }

    public void Highlight(bool isOn) => highlight?.SetActive(isOn);

    public void OnClick()
    {
        if (!openCardProfile || Picture.Card is not { } shown)
            return;
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CARD_BROWSER, shown);
        OnShowCardClick?.Invoke(shown);
    }

    /// <summary>Shows the items in a fixed row of cells, and hides the cells that are left over.</summary>
    public static void Fill(IReadOnlyList<CommonReward> cells, IReadOnlyList<BaseItemVO> items)
    {
        foreach ((int i, var cell) in cells.Index())
        {
            cell.SetActive(i < items.Count);
            if (i < items.Count)
                cell.SetItem(items[i]);
        }
    }

    /// <summary>"x5", as amounts are written everywhere.</summary>
    public static string Amount(int count) => "x" + Utils.IntToString(count);

    private static bool IsOn(Label? label) => label is { Object.Active: true };

    private static RewardParts PartsOf(bool number, bool name, bool background, bool description, bool level) =>
        (number ? RewardParts.Amount : 0) | (name ? RewardParts.Name : 0) | (background ? RewardParts.Background : 0)
        | (description ? RewardParts.Description : 0) | (level ? RewardParts.Level : 0);

    private void Show(QuestRewardNewVO? entry, RewardParts parts)
    {
        Data = entry;
        Parts = parts;
        Highlight(false);
        (string? title, string? description) = Draw(entry);
        SetName(title);
        desc?.Text = description ?? "";
        SetNumberText(NumberFor(parts));
    }

    private string NumberFor(RewardParts parts)
    {
        if (parts.HasFlag(RewardParts.Amount))
            return Number > 0 || forceShowNumber ? Amount(Number) : "";
        return parts.HasFlag(RewardParts.Level) && Number > 0 ? DataStr.getString("eq.upgrade.level") + Utils.IntToString(Number) : "";
    }

    private (string? Name, string? Description) Draw(QuestRewardNewVO? entry)
    {
        switch (entry)
        {
            case { card: { } shown }:
                SetCard(shown);
                return (shown.Name, DataStr.getString("skill.desc." + Utils.IntToString(shown.skillId)));
            case { extra: { } thing }:
                SetItem(thing);
                return (name?.Text, thing.fix_desc);
            case { equip: { } equip }:
                SetEquipment(equip);
                return (equip.fix_name, equip.fix_desc);
            default:
                Picture = default;
                return ("", "");
        }
    }
}
