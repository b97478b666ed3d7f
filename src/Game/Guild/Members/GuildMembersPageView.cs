namespace Game.Guild.Members;

/// <summary>The guild's members, and a bar with what the player's rank lets them do to the chosen one.</summary>
public sealed class GuildMembersPageView : Component, ISetByPlayer
{
    private static readonly (string Key, int Type)[] Rankings =
    [
        (LocalizationKey.LEVEL, GuildMembersRankType.LEVEL),
        (LocalizationKey.GUILD_MEMBERS_PULLDOWNMENU_MIGHTLIFE, GuildMembersRankType.MIGHT_LIFE),
        (LocalizationKey.GUILD_MEMBERS_PULLDOWNMENU_MIGHTWEEKLY, GuildMembersRankType.MIGHT_WEEKLY),
        (LocalizationKey.GUILD_MEMBERS_PULLDOWNMENU_EXPLOITSLIFE, GuildMembersRankType.POINTS_LIFE),
        (LocalizationKey.GUILD_MEMBERS_PULLDOWNMENU_EXPLOITSWEEKLY, GuildMembersRankType.POINTS_WEEKLY),
    ];

    public GuildMemberScrollViewItem itemPrefab = null!;
    public Table table = null!;
    public ScrollPanel dragPanel = null!;
    public PopupList guildRankTypeList = null!;
    public Label guildNameLabel = null!;
    public Label membersLabel = null!;
    public Label offcierInfo = null!;
    public ViewObject inviteBtn = null!;
    public GuildInviteView inviteView = null!;
    public TweenPosition bottomBar = null!;
    public Table barButtons = null!;
    public ViewObject promoteBtn = null!;
    public ViewObject demoteBtn = null!;
    public ViewObject kickBtn = null!;

    private readonly List<GuildMemberScrollViewItem> memberList = [];
    private GuildInfo guild = new();
    private int rankType;

    /// <summary>The member that the bar is for.</summary>
    private GuildMemberVO chooseClickedItem = new();

    [SetByCode, NotCopied] public bool IsHeld { get; set; }

    private string ChosenUid => Utils.IntToString(chooseClickedItem.uid);

    public void SetContent(GuildMembersVO members)
    {
        guild = members.guildInfo ?? guild;
        inviteBtn.Active = guild.IsLeaderOrOfficer;
        guildNameLabel.Text = guild.name;
        membersLabel.Text = GuildTexts.Fraction(guild.members, guild.maxMember);
        offcierInfo.Text =
            Label.Quote(guild.TitleOf(GuildMemberType.OFFICER)) + ":         [FFFFFF]" + GuildTexts.Fraction(guild.officers, guild.maxOfficer);

        int chosen = IsHeld ? chooseClickedItem.uid : 0;
        ClearList();
        foreach (var member in members.allMembers ?? [])
        {
            var row = itemPrefab.Copy(table.Object);
            row.SetContent(member, guild, rankType);
            row.IsMe(IsPlayer(member));
            row.Chosen += ClickHappened;
            memberList.Add(row);
        }

        table.Reposition();
        dragPanel.ResetPosition();
        Choose(chosen);
    }

    public void LoadAgain() => GuildProxy.Instance?.getGuildMembers(Utils.IntToString(guild.id), "0", rankType);

    protected override void Enabled()
    {
        guildRankTypeList.Items = [.. Rankings.Select(ranking => DataStr.getString(ranking.Key))];
        guildRankTypeList.Selection = guildRankTypeList.Items[0];
        Choose(chooseClickedItem.uid);
    }

    protected override void Disabled()
    {
        OnBGClicked();
        inviteView.SetActive(false);
    }

    private static bool IsPlayer(GuildMemberVO member) => Utils.IntToString(member.uid) == ApplicationVO.uid;

    private void ClearList()
    {
        OnBGClicked();
        table.Object.DestroyChildren();
        memberList.Clear();
    }

    /// <summary>Chooses a member again, or the first one if they aren't in the list.</summary>
    private void Choose(int uid)
    {
        if (memberList.Count > 0)
            ClickHappened((memberList.Find(row => row.vo.uid == uid) ?? memberList[0]).vo);
    }

    private void ClickHappened(GuildMemberVO member)
    {
        chooseClickedItem = member;
        memberList.ForEach(row => row.ClickHappened(member));
        bottomBar.SetActive(!IsPlayer(member));
        promoteBtn.Active = guild.IsLeader;
        demoteBtn.Active = guild.IsLeader && member.memberType == GuildMemberType.OFFICER;
        kickBtn.Active = guild.memberType < member.memberType;
        barButtons.Reposition();
        bottomBar.ResetToStart();
        bottomBar.PlayForward();
    }

    private void OnBGClicked()
    {
        bottomBar.SetActive(false);
        memberList.ForEach(row => row.ClickHappened(null));
    }

    private void OnSelectionChange(string text)
    {
        int chosen = Rankings[guildRankTypeList.Items.IndexOf(text)].Type;
        if (chosen == rankType)
            return;
        rankType = chosen;
        ClearList();
        GuildProxy.Instance?.getGuildMembers(Utils.IntToString(guild.id), "0", rankType);
    }

    private void OnInviteBtnClicked() => inviteView.SetActive(true);

    private void OnMailBtnClicked() =>
        SideBarClickCommand.Open(ApplicationFacade.MODULE_COMPOSE_MAIL, new MailItemVO { sendToName = chooseClickedItem.name, isInbox = false });

    private void OnPlayerInfoClicked() => PlayerInfoProxy.Instance?.GetOtherPlayerInfo(ChosenUid);

    private void OnBattleBtnClicked()
    {
        ProxyManager.GetProxy<VersusProxy>()?.EnterVersusGuildMember(ChosenUid);
        OnBGClicked();
    }

    private void OnPromoteBtnClicked() => Confirm(
        chooseClickedItem.memberType == GuildMemberType.OFFICER ? "guild.confirm.newLeader" : "guild.confirm.promote",
        uid => GuildProxy.Instance?.promoteGuildMemeber(uid));

    private void OndemoteBtnClicked() => Confirm("guild.confirm.demote", uid => GuildProxy.Instance?.demoteGuildMemeber(uid));

    private void OnkickBtnClicked() => Confirm("guild.confirm.kick", uid => GuildProxy.Instance?.kickGuildMemeber(uid));

    private void Confirm(string key, Action<string> send)
    {
        // The list may be filled anew while the question stands.
        string uid = ChosenUid;
        GuildTexts.Ask(DataStr.getString(key, Label.Quote(chooseClickedItem.name)), "", agreed =>
        {
            if (agreed)
                send(uid);
            OnBGClicked();
        });
    }
}
