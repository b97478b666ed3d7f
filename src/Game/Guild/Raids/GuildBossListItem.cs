namespace Game.Guild.Raids;

/// <summary>A boss of the guild's list, with what can be done about it: unleash it, join its raid, or see how that ended.</summary>
public sealed class GuildBossListItem : Component
{
    private static readonly Color statusColor = Color.Parse("#EDDFC8");

    public OTA_Texture icon = null!;
    public Label name = null!;
    public Label status = null!;
    public CountDown leftTime = null!;
    public List<ViewObject> stars = [];
    public Label scrollCount = null!;
    public ItemIcon scrollIcon = null!;
    public PictureButton actionButton = null!;

    private IActionHandler? actionHandler;

    public GuildBossVO? bossVO { get; private set; }

    public void SetContent(GuildBossVO boss, IActionHandler? handler)
    {
        bool isAnother = bossVO is { } last && (last.bossId, last.status) != (boss.bossId, boss.status);
        (bossVO, actionHandler) = (boss, handler);
        icon.SetLatestCardRes(Utils.IntToString(boss.card), Card.CardSizeT.SIZE_126_126, AssetPoolId.CARD_126);
        name.Text = Names.OfBoss(boss.bossId);
        foreach ((int index, var star) in stars.Index())
            star.Active = index < boss.star;

        bool isRunning = boss.status == GuildBossVO.Running;
        leftTime.CountDownSecond = isRunning ? boss.leftTime : 0;
        status.Color = isRunning ? Color.Parse("#FF7A6B") : statusColor;
        status.Text = isRunning ? "" : DataStr.getString(boss.status == GuildBossVO.Idle ? "guild.boss.state_1" : "guild.boss.state_2");
        ShowNeed(boss.status == GuildBossVO.Idle ? boss.needItem?.FirstOrDefault() : null);
        ShowButton(boss);
        // The list sorts itself anew at the end of a rest, when everybody waits to press.
        if (isAnother)
            actionButton.Get<TouchBox>()!.ShowNew(Pointer.LookSeconds);
    }

    private void ShowNeed(GuildScroll? need)
    {
        scrollCount.SetActive(need != null);
        scrollIcon.SetActive(need != null);
        if (need == null)
            return;
        string colour = need.itemExist < need.itemCount ? "[FA0201]" : "[68FE03]";
        scrollCount.Text = $"{colour}{Utils.IntToString(need.itemExist)}[ffffff]/{Utils.IntToString(need.itemCount)}";
        scrollIcon.ShowPath(TextureManager.Instance.GetItemPath(need.itemId ?? ""), isDownloaded: false);
    }

    private void ShowButton(GuildBossVO boss)
    {
        bool isOver = boss.status == GuildBossVO.Over;
        actionButton.SetActive(boss.status != GuildBossVO.Idle || boss.memberType is GuildMemberType.LEADER or GuildMemberType.OFFICER);
        actionButton.Caption!.Text = DataStr.getString(boss.status switch
        {
            GuildBossVO.Idle => "guild.boss.raid",
            GuildBossVO.Running => "guild.boss.join",
            _ => "guild.boss.view",
        });
        actionButton.NormalSprite = actionButton.HoverSprite = isOver ? "button_nest_yellow" : "button_nest_red";
        actionButton.isEnabled = isOver || !boss.isInCoolDown;
        actionButton.UpdateImage();
    }

    private void OnClickButton()
    {
        switch (bossVO?.status)
        {
            case GuildBossVO.Idle:
                actionHandler?.handleAction("UnleashBoss", bossVO, this);
                break;
            case GuildBossVO.Running:
                actionHandler?.handleAction("ViewBoss", bossVO.battleId, this);
                break;
            case GuildBossVO.Over:
                actionHandler?.handleAction("GetResult", bossVO.battleId, this);
                break;
        }
    }

    private void OnRefresh() => actionHandler?.handleAction("RefreshBosslist", sender: this);
}
