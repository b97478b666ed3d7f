namespace Game.Towers.WorldBosses;

/// <summary>A boss that tickets call up from the abyss.</summary>
public sealed class AbyssBossItem : WorldBossCellView
{
    public Label labelDesc = null!;
    public Label labelTimes = null!;
    public ItemIcon otaTicket = null!;
    public Label labelTicket = null!;
    public PictureButton buttonChanllenge = null!;

    public AbyssBossItemVO data { get; private set; } = new();

    public override void SetContent(WorldBossTab list, IWorldBossCellVO? row)
    {
        base.SetContent(list, row);
        data = row as AbyssBossItemVO ?? new AbyssBossItemVO();
        labelName.Text = Names.OfBoss(data.bossId);
        labelDesc.Text = DataStr.getString("boss.desc." + Utils.IntToString(data.bossId));
        labelLevel.Text = FormattableString.Invariant($"{DataStr.getString(LocalizationKey.LEVEL)}:{data.level}");
        labelTimes.Text = FormattableString.Invariant($"{DataStr.getString("dragonnest.window.06")}:{data.cnt}/{data.total}");
        ShowAvatar(data.cardId);
        otaTicket.ShowItem(data.ticketId);
        labelTicket.Text = "X" + Utils.IntToString(data.ticketCnt);
        buttonChanllenge.isEnabled = data.cnt > 0;
    }

    private void OnClickChallenge() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.WORLD_BOSS_ABYSS_ENTER, data);
}
