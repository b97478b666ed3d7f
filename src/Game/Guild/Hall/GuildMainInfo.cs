namespace Game.Guild.Hall;

/// <summary>The hall's header. The leader taps its crest or its flag to change them.</summary>
public sealed class GuildMainInfo : Component
{
    public GuildCrest crest = null!;
    public EXT_Texture crestBg = null!;
    public OTA_Texture guildFlag = null!;
    public Label l_guildName = null!;
    public Label leaderNameLabel = null!;
    public Label rankLabel = null!;
    public Label mightLabel = null!;
    public Label memberLabel = null!;
    public Label guildLv = null!;
    public Label guildExp = null!;
    public Slider guildProgress = null!;

    /// <summary>Show the leader what can be changed.</summary>
    public List<ViewObject> editMarks = [];

    private GuildVO? guildVO;

    public void SetContent(GuildVO guild)
    {
        guildVO = guild;
        UpdateContent();
    }

    public void UpdateContent()
    {
        if (guildVO?.guildInfo is not { } guild)
            return;

        l_guildName.Text = guild.name;
        leaderNameLabel.Text = guild.leader;
        rankLabel.Text = Utils.IntToString(guild.rank);
        mightLabel.Text = Utils.IntToString(guild.mights);
        memberLabel.Text = GuildTexts.Fraction(guild.members, guild.maxMember);
        guildLv.Text = DataStr.getString("guild.lv", guild.level);

        bool isAtTop = guild.level >= guild.maxLevel;
        guildExp.Text = isAtTop ? "" : GuildTexts.Fraction(guild.curMights, guild.maxMights);
        guildProgress.Value = isAtTop ? 1 : guild.maxMights == 0 ? 0 : (float)guild.curMights / guild.maxMights;

        crest.ShowPole(false);
        crest.SetContent(guild.ToCrest());
        string frame = (guildVO.gvgInfo ?? new GvGInfo()).stageRes;
        if (crestBg.texturePath != frame)
            crestBg.setTexturePath(frame);
        UpdateFlag(guild.flagId);
        editMarks.ForEach(mark => mark.Active = guild.IsLeader);
    }

    public void UpdateFlag(int flagId)
    {
        guildVO?.guildInfo?.flagId = flagId;
        guildFlag.SetFlag(flagId);
    }

    private void OnEditCrestClicked()
    {
        if (guildVO?.guildInfo?.IsLeader == true)
            GetInParents<GuildMainView>()?.Report(GuildMainView.AC_MAIN_PAGE_EDIT_CREST_CLICKED, guildVO);
    }

    private void OnFlagClicked()
    {
        if (guildVO?.guildInfo is { IsLeader: true } guild)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_FLAG, new FlagVO { type = FlagType.GUILD, id = guild.flagId });
    }
}
