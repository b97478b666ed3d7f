namespace Game.Home.Bars;

/// <summary>One value of the top status bar. Its view file says what it shows by the name of a setter.</summary>
public sealed class TopStatusBarComponent : Component
{
    private static readonly Dictionary<string, Action<TopStatusBarComponent, object?[]?>> Setters = new()
    {
        // These show what the view file has.
        ["SetHP"] = static (_, _) => { },
        ["SetATK"] = static (_, _) => { },
        ["SetAP"] = static (_, _) => { },
        ["SetBP"] = static (_, _) => { },
        ["SetDeckRank"] = static (_, _) => { },
        [nameof(SetGold)] = static (part, values) => part.SetGold(values),
        [nameof(SetFriendPoints)] = static (part, values) => part.SetFriendPoints(values),
        [nameof(SetInventoryStackNum)] = static (part, values) => part.SetInventoryStackNum(values),
        [nameof(SetSpecialNum)] = static (part, values) => part.SetSpecialNum(values),
        [nameof(SetCenterTitle)] = static (part, values) => part.SetCenterTitle(values),
        [nameof(SetCardNum)] = static (part, values) => part.SetCardNum(values),
        [nameof(SetCatalogNum)] = static (part, values) => part.SetCatalogNum(values),
        [nameof(SetCatalogGroupNum)] = static (part, values) => part.SetCatalogGroupNum(values),
    };

    public EStatusComponentID ID;

    /// <summary>Shows the value: a label, or a <see cref="DeckStatus"/>.</summary>
    public ViewObject? VisualComponent;

    /// <summary>The setter, "SetGold" for example.</summary>
    public string SetterFunctionName = "";

    [SetByCode, NotCopied] public OnTopBarClickedDelegate? OnComponentClicked;

    private Label? valueLable;

    /// <summary>Shows the player's own value, and not one that a screen has given.</summary>
    private bool isOwnValue;

    public bool HasValueLabel => (valueLable = valueLable.OrNone() ?? FindVisual<Label>()) != null;

    public static bool IsNullArguments(object?[]? values) => values is not [not null, ..];

    public void Set(object?[]? values)
    {
        isOwnValue = IsNullArguments(values);
        if (SetterFunctionName.Length == 0)
            return;
        if (Setters.TryGetValue(SetterFunctionName, out var setter))
            setter(this, values);
        else
            Log.Error($"{nameof(TopStatusBarComponent)}: {SetterFunctionName} : there is no such setter");
    }

    /// <summary>The given gold, or the player's.</summary>
    public void SetGold(object?[]? values) => SetNumber(values, static player => player.gold);

    public void SetFriendPoints(object?[]? values) => SetNumber(values, static player => player.friendPoint);

    public void SetInventoryStackNum(object?[]? values) => SetNumber(values, null);

    public void SetSpecialNum(object?[]? values)
    {
        if (!IsNullArguments(values))
            Show(Utils.NumberOf($"{values![0]}") ?? 0);
    }

    /// <summary>Puts a title into the middle of the screen.</summary>
    public void SetCenterTitle(object?[]? values)
    {
        if (HasValueLabel)
            valueLable!.Text = IsNullArguments(values) ? "" : values![0] as string ?? "";
        LocalPosition = LocalPosition with { X = Screen.Width / 2 };
    }

    /// <summary>The given maximum and count, in this order, or the player's cards.</summary>
    public void SetCardNum(object?[]? values) => SetCount(values, static status => status.UpdateCardNum());

    public void SetCatalogNum(object?[]? values) => SetCount(values, static status => status.UpdateCatalogNum());

    public void SetCatalogGroupNum(object?[]? values) => SetCount(values, static status => status.UpdateCatalogGroupNum());

    protected override void Created()
    {
        TouchEvents.Of(this).Clicked += _ => OnComponentClicked?.Invoke(ID);
        Follow(() => isOwnValue ? PlayerInfoProxy.GetPlayerInfo() : null, player =>
        {
            if (player != null)
                Set(null);
        });
    }

    protected override void FirstShown()
    {
        if (VisualComponent == null)
            Log.Error("TopStatusBarComponent should set the visual component property!");
    }

    private void SetNumber(object?[]? values, Func<PlayerInfo, int>? otherwise)
    {
        if (!IsNullArguments(values))
        {
            if (values![0] is int number)
                Show(number);
        }
        else if (otherwise != null && PlayerInfoProxy.GetPlayerInfo() is { } player)
        {
            Show(otherwise(player));
        }
    }

    private void Show(int number)
    {
        if (HasValueLabel)
            valueLable!.Text = Utils.IntToString(number);
    }

    private void SetCount(object?[]? values, Action<DeckStatus> otherwise)
    {
        if (FindVisual<DeckStatus>() is not { } status)
            return;
        if (IsNullArguments(values))
            otherwise(status);
        else if (values is [int maximum, int current, ..])
            status.SetValue(current, maximum);
    }

    private T? FindVisual<T>() where T : Component => VisualComponent.IsAlive() ? VisualComponent.GetInChildren<T>(hiddenToo: true) : null;
}
