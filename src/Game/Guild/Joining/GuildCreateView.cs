namespace Game.Guild.Joining;

/// <summary>The form for a new guild, with its price.</summary>
[StartupView(70, ApplicationFacade.MODULE_GUILD_CREATE, KeepsDepth = true)]
public class GuildCreateView : Component
{
    public const string AC_CREATE_BTN_CLICKED = "action_join_btn_clicked";
    public const string AC_CLOSE_BTN_CLICKED = "action_close_btn_clicked";

    private const string DEFAULT_ICON = "common_icon_gold";
    private const string FP_ICON = "common_icon_fp";
    private const string GEM_ICON = "common_icon_gems";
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

    private string currency = "";
    private int price;

    public CreateInfo myInfo { get; } = new();

    /// <summary>Shows the first of the three prices that is asked.</summary>
    public void SetContent(GuildVO terms)
    {
        (costIcon.SpriteName, currency, price) = terms switch
        {
            { needFriendPoint: > 0 } => (FP_ICON, "friendpoint", terms.needFriendPoint),
            { needGem: > 0 } => (GEM_ICON, "gems", terms.needGem),
            _ => (DEFAULT_ICON, "gold", terms.needGold),
        };
        moneyCostLabel.Text = Utils.LongNumber(price);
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
        Follow(() => PlayerInfoProxy.Instance?.GetResourceByName(currency) >= price, canPay =>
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
