namespace Game.Guild.Options;

/// <summary>
/// The guild's join rule, titles and description. The leader's changes to them are saved when the page is left.
/// The leader also disbands the guild here; everybody else reads, and may leave.
/// </summary>
public sealed class GuildOptionsPageView : Component
{
    private const int Standing = 1;

    public JoinTypeItem joinTypeItem = null!;

    /// <summary>For the leader's, the officers' and the members' title.</summary>
    public List<TextField> titleInputGroup = [];

    public TextField descInput = null!;
    public List<Sprite> title0Sprite = [];
    public Label titleLabel = null!;
    public ViewObject maskCollider = null!;
    public ViewObject leaderContrl = null!;
    public ViewObject leaveControl = null!;
    public ViewObject disbandGO = null!;
    public ViewObject unDisandGO = null!;
    public CountDownControl countDown = null!;

    private GuildInfo? guild;

    // What the server has.
    private OptionsSetting? preSetting;
    private string cacheDesc = "";

    /// <summary>There are no changes of the player's that an answer could undo.</summary>
    public bool IsReadOnly => guild?.IsLeader == false;

    private OptionsSetting curSetting =>
        new(joinTypeItem.joinType, titleInputGroup[0].Text.Trim(), titleInputGroup[1].Text.Trim(), titleInputGroup[2].Text.Trim());

    public void SetContent(GuildVO options)
    {
        guild = options.guildInfo;
        if (guild == null)
            return;

        joinTypeItem.SetContent(guild.joinType);
        foreach ((int i, var input) in titleInputGroup.Index())
            input.Text = guild.TitleOf(GuildMemberType.LEADER + i);
        descInput.Text = cacheDesc = guild.desc ?? "";
        preSetting = curSetting;

        ShowRights(guild.IsLeader);
        if (guild.IsLeader)
            ShowDisband(guild);
    }

    /// <summary>Offers to disband the guild, or counts down to its end and offers to call that off.</summary>
    public void ShowDisband(GuildInfo state)
    {
        disbandGO.Active = state.guildStatus == Standing;
        unDisandGO.Active = !disbandGO.Active;
        if (unDisandGO.Active)
            countDown.SetContent(state.leftTimeSec);
    }

    /// <summary>
    /// Saves the leader's changes without leaving the page. A text that they are still writing stays what it was, for others read it. What
    /// can't be saved stays here, and nobody is told.
    /// </summary>
    public void KeepWork()
    {
        if (!Object.Shown || guild?.IsLeader != true || preSetting is not { } known)
            return;

        string[] texts = [known.leaderAlias, known.officerAlias, known.memberAlias, cacheDesc];
        foreach ((var input, string text) in titleInputGroup.Append(descInput).Zip(texts))
        {
            if (input.IsSelected)
                input.Text = text;
        }

        Save();
    }

    protected override void Enabled()
    {
        // Back from a screen that covered the hall, the page is as old as that visit was long.
        if (guild?.IsLeader == true && unDisandGO.Active)
            GuildProxy.Instance?.getGuildOption();
    }

    protected override void Disabled()
    {
        if (guild?.IsLeader != true || MainContainer.instance.OrNone()?.Object.Shown != true)
            return;
        // The page may be hidden by the module stack, which must finish before a dialog is pushed.
        if (curSetting.Fault is { } fault)
            FPSDisplay.SetTimeout(0, () => GuildTexts.Tell(fault));
        Save();
    }

    private void ShowRights(bool isLeader)
    {
        joinTypeItem.SetEnable(isLeader);
        joinTypeItem.MarkUseable(isLeader);
        titleLabel.Text =
            "[e08000]" + DataStr.getString("guild.options.guildTitle") + (isLeader ? " " + DataStr.getString("guild.options.guildTitleTip") : "");
        maskCollider.Active = leaveControl.Active = !isLeader;
        leaderContrl.Active = isLeader;
        descInput.Label.Color = isLeader ? JoinTypeItem.Useable : JoinTypeItem.Greyed;
        title0Sprite.ForEach(ground => ground.SpriteName = isLeader ? "chat_input_bg" : "common_stone_rect");
    }

    private void Save()
    {
        var setting = curSetting;
        if (setting.Fault == null && setting != preSetting)
        {
            preSetting = setting;
            GuildProxy.Instance?.saveGuildOption(setting);
        }

        if (descInput.Text != cacheDesc)
        {
            cacheDesc = descInput.Text;
            GuildProxy.Instance?.editGuildDesc(Utils.IntToString(guild!.id), cacheDesc);
        }
    }

    private void OnDisbandBtnClicked() =>
        GuildTexts.Ask(DataStr.getString("guild.confirm.disband", guild?.disbandExpireTime), DataStr.getString("guild.options.disband"), agreed =>
        {
            if (agreed)
                GuildProxy.Instance?.disbandGuild();
        });

    private void OnUndisbandBtnClicked() => GuildProxy.Instance?.undisbandGuild();

    private void OnLeaveBtnClicked() =>
        GuildTexts.Ask(DataStr.getString("guild.confirm.leave"), DataStr.getString("guild.options.leave"), agreed =>
        {
            if (agreed)
                GuildProxy.Instance?.leaveGuild();
        });
}
