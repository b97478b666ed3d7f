namespace Game.Cards.Sorting;

// Builds the panel.
public partial class SortSelector
{
    private const float SortStep = 57;
    private const float SortGap = 15;
    private const float FilterStep = 60;
    private const float FilterWidth = 0.8f;
    private const int TopStar = 9;

    private static readonly (string Text, string Field)[] CardKeys =
    [
        ("deck.sortby.date", "get"),
        ("deck.sortby.clan", "clan"),
        ("deck.sortby.hp", "HP"),
        ("deck.sortby.atk", "ATK"),
        ("deck.sortby.cost", "cost"),
        ("deck.sortby.star", "star"),
        ("Speed.window.01", "speed"),
        ("Upgrade.button.Tier", "evolveLevel"),
        (LocalizationKey.LEVEL, "level"),
        ("foil.foil.foilButton", "foilBonus"),
    ];

    /// <summary>Equipment is sorted by the place where it is worn.</summary>
    private static readonly (string Text, string Slot)[] EquipmentKeys =
        [("eq.sort.helmet", "0"), ("eq.sort.weapon", "1"), ("eq.sort.boot", "2"), ("eq.sort.ring", "3")];

    public SortOption optionPrefab = null!;

    /// <summary>What the sort buttons hang under. The others do the same for the filters, and may be missing where no list uses them.</summary>
    public ViewObject optionList = null!;

    public ViewObject? rareList;
    public ViewObject? ClanList;
    public ViewObject? GenderList;
    public ViewObject? OwnedList;
    public ViewObject? ResetList;
    public ViewObject? OwnedCatalogGroupList;

    private void _init()
    {
        MakeSortButtons();
        string all = Text("10");
        MakeFilter(Rare, rareList, [all, .. Enumerable.Range(1, TopStar).Select(Utils.IntToString)],
            place => new Vector2(120, place == 0 ? 0 : -FilterStep * (TopStar + 1 - place)));
        if (sortType == ForCatalog)
        {
            MakeFilter(Clan, ClanList, [all, Text("05"), Text("04"), Text("06")], Below(0));
            MakeFilter(Reset, ResetList, [Text("13")], Below(4));
            MakeFilter(Gender, GenderList, [Text("07"), Text("08"), Text("09")], Below(6));
            MakeFilter(Owned, OwnedList, [all, Text("11"), Text("12")], Below(0));
        }

        if (sortType == ForGroups)
            MakeFilter(OwnedGroup, OwnedCatalogGroupList, [all, Text("11"), Text("12")], Below(0));
    }

    private static string Text(string number) => DataStr.getString("Illustrated.Guide." + number);

    private static Func<int, Vector2> Below(int first) => place => new Vector2(40, -FilterStep * (first + place));

    private void MakeSortButtons()
    {
        (string Text, string Field)[] keys = sortType switch
        {
            ForCards => CardKeys,
            ForCatalog or ForGroups => [],
            _ => EquipmentKeys,
        };
        cfgList = [.. keys.Select(key => new SortOptionCfg { context = DataStr.getString(key.Text), prop = key.Field, isDesc = true })];

        SortButtonList = new SortOption[cfgList.Count];
        float y = 0;
        for (int i = 0; i < cfgList.Count; i++)
        {
            if (sortType == ForCards && i is 2 or 6)
                y += SortGap;
            SortButtonList[i] = MakeButton(optionList, i, cfgList[i].context!, new Vector2(0, -y));
            y += SortStep;
        }
    }

    private void MakeFilter(int group, ViewObject? list, string[] texts, Func<int, Vector2> placeOf)
    {
        if (HandlerOf(group) == null || list == null)
            return;

        var buttons = new SortOption[texts.Length];
        for (int i = 0; i < texts.Length; i++)
        {
            var button = buttons[i] = MakeButton(list, group + i, texts[i], placeOf(i));
            // Its picture tells whether it is chosen, so a press doesn't change it.
            if (button.Get<PictureButton>() is { } picture)
                picture.On = false;
            // Resetting is no choice, so its button never looks chosen.
            button.spr_bg?.Atlas = Pictures.FindAtlas(group == Reset ? "Resets" : "Filters");
            if (group != Rare || i > 0)
                button.SetSize(FilterWidth);
            if (button.star != null)
                button.star.Active = group == Rare && i > 0;
        }

        filters[group] = buttons;
        Highlight(group, 0);
    }

    private SortOption MakeButton(ViewObject list, int number, string text, Vector2 place)
    {
        var button = optionPrefab.Copy(list);
        button.Object.Active = true;
        button.LocalPosition = new Vector3(place, 0);
        button.Selector = this;
        button.SetContent(number, text, true);
        button.DisableOrder();
        return button;
    }
}
