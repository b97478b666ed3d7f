namespace Game.Guild.Members;

/// <summary>A member in the list.</summary>
public sealed class GuildMemberScrollViewItem : Component
{
    private const int DaysUntilLongAgo = 9;

    private static readonly Color OwnName = Color.Parse("#0BD95A");

    public Label rankLabel = null!;
    public Label nameLabel = null!;
    public Label titleLabel = null!;
    public Label mightLabel = null!;
    public Label lastLoginLabel = null!;
    public Sprite hightLightBGSprite = null!;
    public OTA_Texture otaFlag = null!;
    public ViewObject leaderMark = null!;
    public ViewObject officerMark = null!;

    public event Action<GuildMemberVO>? Chosen;

    public GuildMemberVO vo { get; private set; } = new();

    public static string LastLogin(TimeSpan ago) => ago switch
    {
        { TotalDays: > DaysUntilLongAgo } => DataStr.getString("guild.members.lastLogin_ago3"),
        { Days: >= 1 } => DataStr.getString("guild.members.lastLogin_ago", ago.Days),
        { Hours: >= 1 } => DataStr.getString("guild.members.lastLogin_ago2", ago.Hours),
        _ => DataStr.getString("guild.members.lastLogin_0"),
    };

    public void SetContent(GuildMemberVO member, GuildInfo guild, int rankType)
    {
        vo = member;
        rankLabel.Text = Utils.IntToString(member.rank);
        nameLabel.Text = member.name;
        titleLabel.Text = guild.TitleOf(member.memberType);
        leaderMark.Active = member.memberType == GuildMemberType.LEADER;
        officerMark.Active = member.memberType == GuildMemberType.OFFICER;
        mightLabel.Text = member.ValueOf(rankType) is { } value ? Utils.IntToString(value) : "";
        lastLoginLabel.Text = LastLogin(Clock.UtcNow - DateTimeOffset.FromUnixTimeSeconds(member.lastLogin));
        otaFlag.SetFlag(member.flagId);
    }

    public void IsMe(bool isMe)
    {
        if (isMe)
            nameLabel.Color = OwnName;
    }

    /// <summary>Lights the row up if it shows this member.</summary>
    public void ClickHappened(GuildMemberVO? chosen) => hightLightBGSprite.SetActive(chosen == vo);

    private void OnChosen() => Chosen?.Invoke(vo);
}
