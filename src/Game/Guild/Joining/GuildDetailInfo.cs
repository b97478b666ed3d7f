namespace Game.Guild.Joining;

/// <summary>A guild's profile with the button to join it: over a list of guilds, or as a module of its own.</summary>
[StartupView(106, ApplicationFacade.MODULE_GUILD_DETAIL_INFO, KeepsDepth = true)]
public sealed class GuildDetailInfo : Component
{
    public const string AC_CLOSE = "close_profile";

    // What the parchment has room for.
    private const int MostLines = 3, LettersALine = 55;

    public Label guildNameLabel = null!;
    public Label leaderNameLabel = null!;
    public Label rankLabel = null!;
    public Label leagueLabel = null!;
    public Label mightLabel = null!;
    public Label memberLabel = null!;
    public Label descLabel = null!;
    public Label levelLabel = null!;
    public GuildCrest? crestItem;
    public PictureButton joinBtn = null!;
    public Label? btnText;

    /// <summary>Set when the profile is a module.</summary>
    [SetByCode] public IActionHandler? actionHandler;

    private GuildItem vo = new();

    /// <summary>The player joins a guild that takes anybody.</summary>
    public event Action? Joining;

    private bool bStandalond => actionHandler == null;

    public void SetContent(GuildItem guild)
    {
        SetActive(true);
        vo = guild;
        guildNameLabel.Text = guild.name;
        leaderNameLabel.Text = guild.leader;
        rankLabel.Text = Utils.IntToString(guild.rank);
        leagueLabel.Text = GvGInfo.GetStageName(guild.stage);
        mightLabel.Text = Utils.IntToString(guild.mights);
        memberLabel.Text = GuildTexts.Fraction(guild.members, guild.maxMember);
        descLabel.Text = Arrange(guild.desc ?? "");
        levelLabel.Text = Utils.IntToString(guild.level);
        crestItem?.SetContent(guild.ToCrest());

        joinBtn.isEnabled = guild.joinType is GuildJoinType.ANYONE or GuildJoinType.CONFIRM;
        btnText?.Text = DataStr.getString(guild.joinType switch
        {
            GuildJoinType.ANYONE => "guild.new.join",
            GuildJoinType.CONFIRM => "guild.join.request",
            _ => "guild.rule.invite",
        });
    }

    /// <summary>A list that is left takes its profile along.</summary>
    protected override void Disabled() => SetActive(false);

    /// <summary>Keeps the lines that were typed, unless there are so many that they would shrink to specks.</summary>
    private static string Arrange(string description)
    {
        string[] lines = description.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        bool hasRoom = lines.Sum(line => 1 + line.Length / LettersALine) <= MostLines;
        return string.Join(hasRoom ? '\n' : ' ', lines);
    }

    private void OnJoinBtnClicked()
    {
        Close();
        if (vo.joinType == GuildJoinType.ANYONE)
        {
            GuildProxy.Instance?.joinGuild(Utils.IntToString(vo.id));
            Joining?.Invoke();
        }
        else if (vo.joinType == GuildJoinType.CONFIRM)
        {
            GuildProxy.Instance?.requestJoinGuild(Utils.IntToString(vo.id));
        }
    }

    private void OnCloseClicked()
    {
        Close();
        if (bStandalond)
            Object.Parent?.SendUp("K_Close");
    }

    private void Close()
    {
        if (bStandalond)
            SetActive(false);
        else
            actionHandler?.handleAction(AC_CLOSE, null, this);
    }
}
