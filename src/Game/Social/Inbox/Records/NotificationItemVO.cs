namespace Game.Social.Inbox.Records;

/// <summary>A notice: news of the realm, worded here from text keys and their actors.</summary>
public sealed class NotificationItemVO
{
    public int nid;

    /// <summary>One of <see cref="NotificationTypeVO"/>; all are shown alike.</summary>
    public int type;

    public string? name;
    public string? sender;
    public string? subject;
    public string? body;

    /// <summary>What fills the places {0}, {1} ... of subject and body.</summary>
    public List<string>? actors;

    public int timestamp;
    public List<ActionsVO> actions = [];

    /// <summary>0 while it is unread.</summary>
    public int status;

    /// <summary>The card that is shown with it; 0 for the realm's seal.</summary>
    public int leader;

    /// <summary>What the player reads for an actor. Most are names that players chose, so these can't bring markup.</summary>
    public static string DisplayForm(string actor)
    {
        string shown = actor;
        if (Begins("guildBoss_", leastLength: 12))
            shown = DataStr.getString(shown.Replace("guildBoss_", "boss.name."));
        if (Begins("guiltMemberType_", leastLength: 18))
            shown = DataStr.getString(TitleKey(shown["guiltMemberType_".Length..]));
        if (Begins("bossResult_", leastLength: 12))
            shown = DataStr.getString(shown.Replace("bossResult_", "guild.boss.result_"));
        if (Begins("@_", leastLength: 3))
            shown = DataStr.getString(shown.Replace("@_", ""));
        return shown == actor ? Label.Quote(actor) : shown;

        bool Begins(string prefix, int leastLength) => shown.Length >= leastLength && shown.StartsWith(prefix, StringComparison.Ordinal);
    }

    public string SubjectText() => Fill(subject);

    public string BodyText() => Fill(body);

    private static string TitleKey(string memberType) => memberType switch
    {
        "1" => "guild.title.leader",
        "2" => "guild.title.officer",
        _ => "guild.title.member",
    };

    private string Fill(string? key) => DataStr.getString(key ?? "", [.. (actors ?? []).Select(DisplayForm)]);
}
