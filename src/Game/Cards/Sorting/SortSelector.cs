namespace Game.Cards.Sorting;

/// <summary>
/// The panel of buttons that slides in beside a list to sort and filter it. Filters are there only for events that
/// somebody listens to when the panel first shows.
/// </summary>
public sealed partial class SortSelector : Component
{
    private const int ForCards = 2;
    private const int ForCatalog = 5;
    private const int ForGroups = 6;

    // The numbers of filter buttons begin here; what a button chooses is added, 0 for all. Below them are the sort buttons.
    private const int Rare = 20;
    private const int Clan = 30;
    private const int Gender = 40;
    private const int Owned = 50;
    private const int Reset = 60;
    private const int OwnedGroup = 70;
    private const int GroupSize = 10;

    /// <summary>The first sort button that shows its order.</summary>
    private const int PRO_BEGIN = 2;

    private const string spr_normal = "button_nest_down";
    private const string spr_disable = "button_nest_disabled";

    /// <summary>2 sorts cards, 5 filters the catalog, 6 filters groups of cards, anything else sorts equipment.</summary>
    public int sortType = ForCards;

    public TweenPosition aniPos = null!;

    private readonly Dictionary<int, SortOption[]> filters = [];
    private readonly Dictionary<int, int> chosen = [];
    private List<SortOptionCfg> cfgList = [];
    private SortOption[] SortButtonList = [];

    /// <summary>Whether the panel is closed.</summary>
    private bool flag = true;

    /// <summary>Has the <see cref="SortOptionCfg"/> to sort by.</summary>
    public event EventHandler<SimpleEventArgs>? optionSlectedHandler;

    // These have the number chosen, 0 for all.
    public event EventHandler<SimpleEventArgs>? rareOptionSelectedHandler;
    public event EventHandler<SimpleEventArgs>? clanOptionSelectedHandler;
    public event EventHandler<SimpleEventArgs>? genderOptionSelectedHandler;
    public event EventHandler<SimpleEventArgs>? ownedOptionSelectedHandler;
    public event EventHandler<SimpleEventArgs>? resetOptionSelectedHandler;
    public event EventHandler<SimpleEventArgs>? ownedCatalogGroupOptionSelectedHandler;

    // The highlighted button of each filter.
    public int rareSortIndex => chosen.GetValueOrDefault(Rare);

    public int clanSortIndex => chosen.GetValueOrDefault(Clan);

    public int genderSortIndex => chosen.GetValueOrDefault(Gender);

    public int ownedSortIndex => chosen.GetValueOrDefault(Owned);

    public int ownedCatalogGroupSortIndex => chosen.GetValueOrDefault(OwnedGroup);

    /// <summary>Opens the panel, or closes it. The back key closes it too.</summary>
    public void Toggle()
    {
        if (!Object.Shown)
            return;

        if (flag)
            EscapeResponseManager.RegisterResponse(Object, nameof(OnBackButton), 1);
        else
            EscapeResponseManager.UnRegisterResponse(Object);
        aniPos.Play(flag);
        flag = !flag;
    }

    /// <param name="flag">Opens the panel when true.</param>
    public void Toggle(bool flag)
    {
        this.flag = flag;
        Toggle();
    }

    public void SetRareSortSprite(int index) => Highlight(Rare, index);

    public void SetClanSortSprite(int index) => Highlight(Clan, index);

    public void SetGenderSortSprite(int index) => Highlight(Gender, index);

    public void SetOwnedSortSprite(int index) => Highlight(Owned, index);

    public void SetOwnedCatalogGroupSprite(int index) => Highlight(OwnedGroup, index);

    /// <summary>A new list has no order yet: no button shows one, and each begins with the largest again.</summary>
    public void ForgetOrder()
    {
        for (int i = 0; i < SortButtonList.Length; i++)
        {
            SortButtonList[i].DisableOrder();
            cfgList[i].isDesc = true;
        }
    }

    public void OnBackButton() => Toggle();

    /// <summary>A button was clicked. A choice closes the panel.</summary>
    public void OnSelected(SortOption option)
    {
        Toggle();
        if (option.index < cfgList.Count)
        {
            SortBy(option);
            return;
        }

        int group = option.index / GroupSize * GroupSize;
        if (HandlerOf(group) is not { } handler)
            return;
        int value = option.index - group;
        handler(this, new SimpleEventArgs(value));
        Highlight(group, value);
    }

    /// <summary>Late enough for whoever made the panel to have added its handlers.</summary>
    protected override void FirstFrame() => _init();

    protected override void Disabled()
    {
        flag = true;
        aniPos.ResetToStart();
        EscapeResponseManager.UnRegisterResponse(Object);
    }

    private void SortBy(SortOption option)
    {
        if (optionSlectedHandler == null)
            return;
        var key = cfgList[option.index];
        optionSlectedHandler(this, new SimpleEventArgs(key));
        if (sortType != ForCards)
            return;

        key.isDesc = !key.isDesc;
        for (int i = PRO_BEGIN; i < SortButtonList.Length; i++)
        {
            if (i == option.index)
            {
                option.ChangeDescCoin(key.isDesc);
                continue;
            }

            SortButtonList[i].DisableOrder();
            cfgList[i].isDesc = true;
        }
    }

    private void Highlight(int group, int index)
    {
        if (!filters.TryGetValue(group, out var buttons))
            return;
        chosen[group] = index;
        foreach (var button in buttons)
            button.SetBgSprite(button.index - group == index ? spr_normal : spr_disable);
    }

    private EventHandler<SimpleEventArgs>? HandlerOf(int group) => group switch
    {
        Rare => rareOptionSelectedHandler,
        Clan => clanOptionSelectedHandler,
        Gender => genderOptionSelectedHandler,
        Owned => ownedOptionSelectedHandler,
        Reset => resetOptionSelectedHandler,
        OwnedGroup => ownedCatalogGroupOptionSelectedHandler,
        _ => null,
    };
}
