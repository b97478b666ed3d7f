namespace Game.Player.Profiles;

/// <summary>A player beside their leader. The player's own profile adds what they have, and all that can be changed.</summary>
[StartupView(41, ApplicationFacade.MODULE_PLAYER_INFO)]
public sealed class PlayerInfoView : Component, ISetByPlayer
{
    private const float OffsetWithoutVip = 50;

    public Label playerName = null!;
    public TextField nameInput = null!;
    public ViewObject changeName = null!;

    /// <summary>The player's id.</summary>
    public Label lb_win_pve = null!;
    public Label lb_realmName = null!;
    public Label lb_uniCards = null!;
    public Label lb_streak = null!;
    public Label deckRank = null!;
    public PlayerInfoExpBar ExpBar = null!;
    public OTA_Texture btnChangeFlag = null!;
    public CardSimple card = null!;
    public CardMultiLayer card_ml = null!;

    /// <summary>What only the player's own profile shows.</summary>
    public List<ViewObject> ownParts = [];
    public Label gold = null!;
    public Label fp = null!;
    public Label gachaTickets = null!;
    public Label arenaTickets = null!;
    public ViewObject VIPInfo = null!;
    public Label VIPLevel = null!;

    /// <summary>All below the VIP line; it closes the gap when that is hidden.</summary>
    public ViewObject PositionOffset = null!;
    public RealmSelectionManager RealmSelectionView = null!;

    public ViewObject guildInfoGroup = null!;
    public Label guildName = null!;
    public GuildCrest crest = null!;

    /// <summary>Gets the name that the player has typed.</summary>
    [SetByCode, NotCopied] public Action<string>? changeNameHandler;
    [SetByCode, NotCopied] public Action? arenaTicketHandler;
    [SetByCode, NotCopied] public Action? summonStoneHandler;
    [SetByCode, NotCopied] public bool IsHeld { get; set; }

    private PlayerInfo? data;
    private bool isOther;

    public void SetContent(OtherInfoVO other)
    {
        if (other.info == null)
            return;
        SetPlayerInfoContent(other.info, isOtherPlayer: true);
        if (other.guild is not { } guild)
            return;
        guildInfoGroup.Active = true;
        guildName.Text = guild.guildName;
        crest.SetContent(guild.crestBaseColor, guild.crestPrimaryColor, guild.crestEmblem, guild.crestStyleId);
    }

    public void SetPlayerInfoContent(PlayerInfo info, bool isOtherPlayer)
    {
        data = info;
        lb_win_pve.Text = info.uid;
        lb_realmName.Text = RealmInfo.GetWorldName(info.worldId);
        lb_streak.Text = Utils.IntToString(info.longestStreak);
        lb_uniCards.Text = Utils.IntToString(info.uniqueCards);
        deckRank.Text = DeckRankUtil.GetDeckRank(info.deckRank ?? "e");
        ExpBar.SetContent(info);
        isOther = isOtherPlayer;

        ownParts.ForEach(part => part.Active = !isOtherPlayer);
        btnChangeFlag.Get<TouchBox>()!.On = !isOtherPlayer;
        btnChangeFlag.SetMiscRes("flag_" + Utils.IntToString(info.flagId), poolID: AssetPoolId.FLAG);
        SetVIPVisible(!isOtherPlayer && ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_VIP), info);
        guildInfoGroup.Active = false;
        ShowName(isOtherPlayer);
        if (info.leaderCard is { } leader)
            card.SetContent(leader, card_ml);
    }

    public void ShowRealms(RealmsInfosVO realms)
    {
        RealmSelectionView.SetActive(true);
        RealmSelectionView.SetContent(null);
        RealmSelectionView.SetContent(realms);
    }

    public void ResetName()
    {
        playerName.Text = nameInput.Placeholder = data?.name ?? "";
        nameInput.Clear();
    }

    protected override void Created()
    {
        nameInput.Submitted += OnSubmit;
        nameInput.SelectionChanged += isTyping =>
        {
            // Submitting ends the typing first.
            if (!isTyping)
                CallLater(EndRenaming, 0);
        };
        Follow(() => isOther ? data : PlayerInfoProxy.GetPlayerInfo(), shown =>
        {
            gold.Text = Utils.IntToString(shown?.gold ?? 0);
            fp.Text = Utils.IntToString(shown?.friendPoint ?? 0);
        });
        gachaTickets.Counts(static () => UseItemConfirmationVO.gachaTicketID);
        arenaTickets.Counts(static () => UseItemConfirmationVO.arenaTicketID);
    }

    protected override void Disabled() => RealmSelectionView.SetActive(false);

    private static void Send(string notification, object? body = null) => ApplicationFacade.Instance.SendNotification(notification, body);

    private void SetVIPVisible(bool isVisible, PlayerInfo info)
    {
        VIPInfo.Active = isVisible;
        PositionOffset.LocalPosition = PositionOffset.LocalPosition with { Y = isVisible ? 0 : OffsetWithoutVip };
        if (isVisible)
            VIPLevel.Text = info.VIPLV < 1 ? DataStr.getString("vip.chrome.inactivity") : DataStr.getString("vip.profile.des", info.VIPLV);
    }

    private void ShowName(bool isOtherPlayer)
    {
        // A new name that is still being typed is the player's.
        if (IsHeld && nameInput.Object.Active && !changeName.Active)
        {
            nameInput.Select();
            return;
        }

        ResetName();
        nameInput.SetActive(false);
        changeName.Active = !isOtherPlayer;
    }

    private void BeginRenaming()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        ResetName();
        changeName.Active = false;
        nameInput.SetActive(true);
        nameInput.Select();
    }

    /// <summary>Shows the present name again, unless the player is typing another, has submitted it or will return to it.</summary>
    private void EndRenaming()
    {
        bool isSubmitted = changeName.Active && nameInput.Text.Length > 0;
        if (IsRunning && !nameInput.IsSelected && !isSubmitted)
            ShowName(isOther);
    }

    private void OnSubmit(string name)
    {
        changeNameHandler?.Invoke(name);
        changeName.Active = true;
    }

    private void OnGoldExclaim() => ConfirmationExtension.Tell("playerInfo.gold.confirmation");

    private void OnJewelryExclaim() => ConfirmationExtension.Tell("playerInfo.friendPoint.confirmation");

    private void OnArenaTicket() => arenaTicketHandler?.Invoke();

    private void OnGachaTicket() => summonStoneHandler?.Invoke();

    private void OnRealmsClick() => ProxyManager.GetProxy<ApplicationProxy>()?.getOnlineServers();

    private void OnVipClick() =>
        Send(ApplicationFacade.SIDE_BAR_CLICK, TutorialState.IsOver(Lesson.Vip) ? ApplicationFacade.MODULE_VIP : ApplicationFacade.VIP_OPEN_INTROS);

    private void OnChangePhoto() => PlayerInfoProxy.Instance?.GetPhotosInfo();

    private void OnChangeFlag() => Send(ApplicationFacade.MODULE_FLAG, new FlagVO { type = FlagType.PLAYER, id = data?.flagId ?? 0 });

    private void OnLeaderClick()
    {
        if (data?.leaderCard is { } leader)
            Send(ApplicationFacade.MODULE_CARD_DETAIL, leader);
    }
}
