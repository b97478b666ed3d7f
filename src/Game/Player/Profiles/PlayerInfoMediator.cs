namespace Game.Player.Profiles;

/// <summary>Shows the player's own profile or another's. It also warns of a full collection, for whichever screen finds one.</summary>
[StartupMediator(29, ApplicationFacade.MODULE_PLAYER_INFO)]
public sealed class PlayerInfoMediator : ModuleMediator
{
    public const string NAME = "PlayerInfoMediator";

    /// <summary>From here on the profile leads to the points that are free.</summary>
    internal const int LevelOfPointsButton = 11;

    private readonly PlayerInfoView theView;

    /// <summary>Null while the profile is the player's own.</summary>
    private OtherInfoVO? otherPlayerData;

    public PlayerInfoMediator(PlayerInfoView view) : base(NAME, view)
    {
        theView = view;
        view.changeNameHandler = AskToRename;
        view.arenaTicketHandler = () => OfferOneMore(UseItemConfirmationVO.arenaTicketID);
        view.summonStoneHandler = () => OfferOneMore(UseItemConfirmationVO.gachaTicketID);
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_PLAYER_INFO;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        Refill();
    }

    public override void OnModuleSwitchedOut() => SendNotification(ApplicationFacade.HIDE_SIDE_TOOL_BAR_TIP);

    private static void OfferOneMore(int itemId)
    {
        var items = CommonProxyProvider.ItemProxy!;
        new UseItemConfirmationVO("", itemId, items.GetItemCount(itemId) + 1, false, OnAnswer, UseItemType.PlayInfoType).Ask();

        void OnAnswer(bool yes)
        {
            if (yes)
                items.BuyItems(itemId, 1, ShopIndex.Items, ApplicationFacade.BUY_ITEM_OK);
        }
    }

    [Hears(ApplicationFacade.MODULE_PLAYER_INFO)]
    private void OpenOwn() => Open(null);

    /// <summary>Lists of players lead here from the player's own line, too.</summary>
    [Hears(ApplicationFacade.MODULE_PLAYER_INFO_OTHER)]
    private void OpenOther(OtherInfoVO other)
    {
        if (other.info != null)
            Open(other.info.uid == PlayerInfoProxy.GetPlayerInfo()?.uid ? null : other);
    }

    [Hears(ApplicationFacade.PLAYERINFO_REFRESH)]
    private void RefillIfOpen()
    {
        if (isActive)
            Refill();
    }

    [Hears(ApplicationFacade.MODULE_ONLINE_REALMS_LIST)]
    private void ShowRealms(RealmsInfosVO realms)
    {
        if (isActive && realms.success)
            theView.ShowRealms(realms);
    }

    [Hears(ApplicationFacade.MENU_OPTION_PLAYERINFO_MUTE)]
    private void Mute()
    {
        if (otherPlayerData?.info?.uid is { } uid)
            ZFChatProxy.Instance?.mutePlayer(uid);
    }

    [Hears(ApplicationFacade.OTHER_PLAYER_COMPOSE)]
    private void Write()
    {
        if (otherPlayerData?.info is { } other)
            SendNotification(ApplicationFacade.MODULE_COMPOSE_MAIL, new MailItemVO { sendToName = other.name, isInbox = false });
    }

    [Hears(ApplicationFacade.OTHER_PLAYER_BATTLE)]
    private void Fight()
    {
        if (otherPlayerData?.info is { } other)
            ProxyManager.GetProxy<VersusProxy>()?.EnterVersusGuildMember(other.uid);
    }

    [Hears(ApplicationFacade.NOTIFICATION_FULL_DECK_WARNING)]
    private void WarnOfFullCollection() =>
        OfferToEnhance(DataStr.getString("Warning.text.ignore"), () => PlayerInfoProxy.Instance?.StartCardFullWarningIgnore());

    [Hears(ApplicationFacade.NOTIFICATION_FULL_DECK_WARNING_STOP)]
    private void StopAtFullCollection()
    {
        if (PlayerInfoProxy.GetPlayerInfo() is not { } player)
            return;
        string cards = $"[FF0000]{Utils.IntToString(player.curCard)}/{Utils.IntToString(player.maxCard)}\n[FEF1D4]";
        OfferToEnhance(DataStr.getString("Warning.text.status") + cards + DataStr.getString("Warning.text.stop"), declined: null);
    }

    private void OfferToEnhance(string text, Action? declined) => new ConfirmationVO(text, "", ConfirmationVO.BUTTON_OK_CANCEL)
        .SetOkClickHandler(() => SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_CARD_ENHANCE))
        .SetCancelClickHandler(declined)
        .ShowConfirmView();

    private void Open(OtherInfoVO? other)
    {
        otherPlayerData = other;
        Push();
    }

    private void Refill()
    {
        if (PlayerInfoProxy.GetPlayerInfo() is not { } player)
            return;
        if (otherPlayerData != null)
            theView.SetContent(otherPlayerData);
        else
            theView.SetPlayerInfoContent(player, isOtherPlayer: false);
        changeMenu(player);
    }

    /// <summary>The buttons for others share their places with the player's own, so they are hidden first.</summary>
    private void changeMenu(PlayerInfo player)
    {
        ShowButtons(false, "other", "other.compose", "other.pk");
        if (otherPlayerData?.info is { } other)
        {
            ShowButtons(false, "myself", "rewards", "levelup");
            ShowButtons(true, "other");
            ShowButtons(other.worldId == player.worldId, "other.compose", "other.pk");
            return;
        }

        ShowButtons(true, "myself");
        ShowButtons(player.level >= LevelOfPointsButton, "levelup");
        ShowButtons(PlayerInfoProxy.Instance is { IsDailyRewardActive: false }, "rewards");
        SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO("levelup", player.points));
    }

    private void ShowButtons(bool areShown, params ReadOnlySpan<string> tags)
    {
        foreach (string tag in tags)
            ToolBarPanelHelper.ShowButton(tag, areShown);
    }

    // The name travels with the question: the view is filled anew when the prompt closes, before it answers.
    private void AskToRename(string name)
    {
        if (name.Length == 0 || name == PlayerInfoProxy.GetPlayerInfo()?.name)
        {
            theView.ResetName();
            return;
        }

        new UseItemConfirmationVO("", UseItemConfirmationVO.nameItemID, 1, false, UseItemCallBack, UseItemType.NormalType).Ask();

        void UseItemCallBack(bool yes)
        {
            if (yes)
                PlayerInfoProxy.Instance?.ChangeName(name);
            else
                theView.ResetName();
        }
    }
}
