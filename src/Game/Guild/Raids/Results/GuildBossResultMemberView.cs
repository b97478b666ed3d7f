namespace Game.Guild.Raids.Results;

/// <summary>What one member has done in a raid, has rolled and has won.</summary>
public sealed class GuildBossResultMemberView : Component
{
    private const float NameBesideVip = 80;

    private static readonly Color myColor = Color.Parse("#0BD95A");
    private static readonly Color VIPColor = Color.Parse("#C8BE14");

    public Label name = null!;
    public Label performance = null!;
    public Label rank = null!;
    public Label rollNum = null!;

    /// <summary>The fights won at each level, the first one first.</summary>
    public List<Label> fightsResult = [];
    public CountDown rewardCountDown = null!;
    public Sprite rankBG = null!;
    public RewardStrip rewardsList = null!;
    public Sprite VIPIcon = null!;

    private IActionHandler? actionHandler;

    public void SetContent(GuildBossResultMember member, IActionHandler? handler)
    {
        actionHandler = handler;
        bool isOwn = member.name == PlayerInfoProxy.GetPlayerInfo()?.name;
        name.Text = member.name ?? "";
        name.Color = isOwn ? myColor : member.VIPLV >= 1 ? VIPColor : Color.White;
        performance.Text = Utils.IntToString(member.performance);
        rank.Text = Utils.IntToString(member.rank);
        foreach ((int i, var wins) in fightsResult.Index())
            wins.Text = Utils.IntToString(member.GetFightRecord(i + 1));
        rollNum.Text = member.rollNum switch
        {
            > 0 => Utils.IntToString(member.rollNum),
            0 => DataStr.getString("guild.boss.notRolled"),
            _ => "-",
        };
        ShowMarks(member);

        rewardsList.SetRewards(member.rewards);
        foreach (var cell in rewardsList.Cells)
            cell.Highlight(member.factor > 1);

        bool waits = isOwn && member is { rollNum: >= 1, rewardCountDown: >= 1, rewards: null or [] };
        rewardCountDown.SetActive(waits);
        rewardCountDown.SetString(DataStr.getString("guild.boss.waiting") + " ", "").CountDownSecond = waits ? member.rewardCountDown : 0;
    }

    private void ShowMarks(GuildBossResultMember member)
    {
        bool isVip = member.VIPLV >= 1;
        string? medal = isVip ? null : RankingRow.MedalOf(member.group + 1);
        VIPIcon.SetActive(isVip);
        name.LocalPosition = name.LocalPosition with { X = isVip ? NameBesideVip : 0 };
        rankBG.SetActive(medal != null);
        if (isVip)
            VIPIcon.SpriteName = VipBadge.SpriteOf(member.VIPLV);
        if (medal != null)
            rankBG.SpriteName = medal;
    }

    private void OnCountdownOver() => actionHandler?.handleAction(GuildBossResultView.ReEnter, sender: this);
}
