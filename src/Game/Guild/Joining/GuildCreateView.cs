namespace Game.Guild.Joining;

/// <summary>The form for a new guild, with its price.</summary>
[StartupView(70, ApplicationFacade.MODULE_GUILD_CREATE, KeepsDepth = true)]
public sealed class GuildCreateView : Component
{
    public const string AC_CREATE_BTN_CLICKED = "action_join_btn_clicked";
    public const string AC_CLOSE_BTN_CLICKED = "action_close_btn_clicked";

    private const string NameTip = "guild.create.nameTip";
    public const int ShortestName = 3;
    public const int LongestName = 16;

    public TextField nameInput = null!;
    public TextField descInput = null!;
    public PictureButton createButton = null!;
    public Label moneyCostLabel = null!;
    public Sprite costIcon = null!;
    public JoinTypeItem joinType = null!;
    [SetByCode] public IActionHandler? actionHandler;

    private Currency currency = Currency.Gold;
    private int price;

    public CreateInfo myInfo { get; } = new();

    /// <summary>Shows the first of the three prices that is asked.</summary>
    public void SetContent(GuildVO terms)
    {
        (currency, price) = terms switch
        {
            { needFriendPoint: > 0 } => (Currency.FriendPoints, terms.needFriendPoint),
            { needGem: > 0 } => (Currency.Gems, terms.needGem),
            _ => (Currency.Gold, terms.needGold),
        };
        costIcon.SpriteName = currency.Icon;
        moneyCostLabel.Text = Utils.IntToString(price);
    }

    /// <summary>Empties the form, but for the join rule.</summary>
    public void Reset()
    {
        myInfo.Reset();
        nameInput.Clear();
        descInput.Clear();
    }

    protected override void Created()
    {
        Follow(() => PlayerInfoProxy.GetPlayerInfo() is { } player && currency.HeldBy(player) >= price, canPay =>
        {
            createButton.isEnabled = canPay;
            moneyCostLabel.Color = canPay ? Color.White : Means.Lacking;
        });
        nameInput.Submitted += OnNameSubmit;
        descInput.Submitted += OnDescSubmit;
    }

    private static bool IsName(string name) => Utils.IsValidGuildString(name) && name.Length >= ShortestName;

    private void OnNameSubmit(string input)
    {
        myInfo.name = input.Trim();
        if (!IsName(myInfo.name))
            GuildTexts.Tell(NameTip);
    }

    private void OnDescSubmit(string input) => myInfo.desc = input;

    private void OnCreateClicked()
    {
        (myInfo.name, myInfo.desc, myInfo.joinType) = (nameInput.Text.Trim(), descInput.Text, joinType.joinType);
        if (IsName(myInfo.name) && myInfo.name.Length <= LongestName)
            actionHandler?.handleAction(AC_CREATE_BTN_CLICKED, null, this);
        else
            GuildTexts.Tell(NameTip);
    }

    private void OnCloseClicked() => actionHandler?.handleAction(AC_CLOSE_BTN_CLICKED, null, this);
}
