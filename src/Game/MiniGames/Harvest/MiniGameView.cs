namespace Game.MiniGames.Harvest;

/// <summary>The field of the harvest draw, its two modes and their prices.</summary>
[StartupView(63, ApplicationFacade.MODULE_MINIGAME, Template = "Views/MiniGames/Harvest")]
public sealed partial class MiniGameView : Component
{
    public const string CLOSE = "close";
    public const string SELECT = "select";
    public const string KEEP = "keep";
    public const string DISCARD = "discard";

    private const string PreviewOfPrizes = "1002_1";
    private const float FirstScuffle = 1;
    private const float SecondsBetweenScuffles = 3;

    private static readonly Color Unaffordable = Color.Parse("#FF0000");

    public OTA_Texture background = null!;
    public GachaAdCard adCard = null!;
    public Label description = null!;
    public ViewObject singlePanel = null!;
    public List<MiniGameItems> options = [];
    public MiniGameTenDraw tenDraw = null!;
    public Label modeLabel = null!;
    public ViewObject ticketCounter = null!;
    public OTA_Texture ticketIcon = null!;
    public Label ticketCount = null!;
    public OTA_Texture priceTicket = null!;
    public ViewObject ticketPrice = null!;
    public ViewObject gemPrice = null!;
    public Label price = null!;
    public Label priceText = null!;
    public IActionHandler? handler;

    private MiniGameVO data = new();
    private bool isTen;
    private bool isTicketComing;

    /// <summary>What the next play costs; 0 while tickets pay.</summary>
    private int gemsToPay;

    /// <summary>The mode changes when the server has taken the batch that the player confirmed for it.</summary>
    private bool changesModeNext;

    private static string Edition => Utils.IntToString(MiniGameProxy.miniGameID);

    /// <summary>What the keys of an edition's own texts end with.</summary>
    private static string Suffix => MiniGameProxy.miniGameID == 1 ? "" : Edition;

    /// <param name="hasTicket">A ticket has yet to fly to its counter, which waits for it.</param>
    public void Begin(MiniGameVO record, bool hasTicket = false, bool forceSingle = false)
    {
        (data, isTicketComing) = (record, hasTicket);
        background.SetMiscRes("MiniGame_bg_" + Edition);
        ticketIcon.SetMiscRes("MiniGame_ticket_s_" + Edition);
        priceTicket.SetMiscRes("MiniGame_ticket_s_" + Edition);
        adCard.SetActive(record.banner != null);
        if (record.banner != null)
            adCard.SetAdContent(record.banner);

        ResetSinglePlay();
        tenDraw.Reset(index => OptionPicture(index % options.Count));
        SetMode(!forceSingle && isTen != changesModeNext);
        changesModeNext = false;
    }

    public void SetContent(MiniGameVO play)
    {
        bool isBatch = play.reward is not { Count: > 0 } && play.rewards != null;
        SetMode(isBatch);
        if (isBatch)
            tenDraw.ShowRewards(play.rewards!);
        else
            Reveal(play);
    }

    public void RequestFailed()
    {
        changesModeNext = false;
        MainContainer.DisableTouch(false, owner: this);
    }

    protected override void Created()
    {
        tenDraw.CheckGemsEvent = OpensPayment;
        ticketCount.Counts(static () => UseItemConfirmationVO.miniGameToken, () => isTicketComing);
        this.FollowMeans(Refresh);
        foreach (var option in options)
        {
            TouchEvents.Of(option).Click = _ => OnClickPumpkin(option);
            TouchEvents.Of(option).Press = (_, isDown) => OnPressPumpkin(option, isDown);
        }
    }

    protected override void Enabled()
    {
        CallLater(Scuffle, FirstScuffle, SecondsBetweenScuffles);
    }

    protected override void Disabled() => CancelCalls();

    private string? OptionPicture(int index) => data.type switch
    {
        MiniGameVO.OnePicture => "MiniGame_option_" + Edition,
        MiniGameVO.OwnPictures => $"MiniGame_option_{Edition}_{Utils.IntToString(index + 1)}",
        _ => null,
    };

    private void SetMode(bool isBatch)
    {
        isTen = isBatch;
        singlePanel.Active = !isTen;
        tenDraw.SetActive(isTen);
        Refresh();
    }

    private void Refresh()
    {
        int tickets = CommonProxyProvider.ItemProxy!.GetItemCount(UseItemConfirmationVO.miniGameToken);
        description.Text = DataStr.getString(isTen ? "mg.harvestMain.description" : "mg.harvestMain.desc" + Suffix);
        modeLabel.Text = DataStr.getString("mg.harvestMain.tenre", isTen ? 1 : data.batch?.times ?? 1);
        seedText.Text = DataStr.getString("mg.harvestDismiss.desc" + Suffix, data.token - (data.token > 0 ? tickets % data.token : tickets));

        int gems = tickets < data.token ? data.gems : 0;
        if (isTen)
            ShowPrice(data.batch?.times ?? 1, data.batch?.cost ?? gems, tickets: 0);
        else
            ShowPrice(plays: 1, gems, data.token);
    }

    private void ShowPrice(int plays, int gems, int tickets)
    {
        gemsToPay = gems;
        bool costsGems = gems > 0;
        (gemPrice.Active, ticketPrice.Active) = (costsGems, !costsGems);
        price.Text = Utils.IntToString(costsGems ? gems : tickets);
        price.Color = PlayerInfoProxy.Instance!.HaveEnoughGems(gems, needShowPayment: false) ? Color.White : Unaffordable;
        priceText.Text = !costsGems ? DataStr.getString("mg.harvestMain.freeplay")
            : plays == 1 ? DataStr.getString("mg.harvestMain.oneplay")
            : DataStr.getString("mg.harvestMain.tenre", plays);
    }

    /// <summary>Opens the gem shop for a player who has too few gems for the next play.</summary>
    private bool OpensPayment() => !PlayerInfoProxy.Instance!.HaveEnoughGems(gemsToPay);

    private void Scuffle()
    {
        options[Dice.Shared.Next(options.Count)].Scuffle();
        if (!dialog.Active)
            SoundHelper.PlaySFX(SoundName.ON_MINIGAME_CHESTSCUFFLE);
    }

    private void ChangeGameMode() => tenDraw.CheckClose(() =>
    {
        changesModeNext = tenDraw.inRewardsShow;
        if (!changesModeNext)
            SetMode(!isTen);
    });

    private void OnClose() => tenDraw.CheckClose(() => handler?.handleAction(CLOSE));

    private void OnRewardsPreviewClick() => ApplicationFacade.Instance.SendNotification(ApplicationConstants.REWARD_PREVIEW_GET, PreviewOfPrizes);
}
