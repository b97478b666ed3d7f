namespace Game.Guild.Raids;

/// <summary>The guild's bosses, as a page over the world map.</summary>
public sealed class GuildBossListView : Component, IQuestGuest<object>
{
    public Label titleName = null!;
    public Label guildName = null!;
    public Label dungonDesc = null!;
    public ViewObject countDownTitle = null!;
    public CountDown guildBossCountDown = null!;
    public Table bossList = null!;
    public ScrollPanel dragPanel = null!;
    public GuildBossListItem rowTemplate = null!;

    private readonly List<GuildBossListItem> rows = [];

    private IActionHandler? actionHandler;

    /// <summary>The battle id of the first row's raid; 0 for none.</summary>
    private int raid;

    public void SetContent(GuildBossList vo, IActionHandler? handler)
    {
        actionHandler = handler;
        Utils.SetListContent(rowTemplate, bossList.Object, rows, vo.bosses, (_, row, boss) => row.SetContent(boss, handler));
        bossList.Reposition();
        ReturnToTop(vo.bosses?.FirstOrDefault()?.battleId ?? 0);
        titleName.Text = DataStr.getString("quest.map.name." + vo.id);
        guildName.Text = vo.guildName ?? "";
        dungonDesc.Text = DataStr.getString("quest.map.desc." + vo.id);

        int coolDown = vo.GetBossCoolDown();
        countDownTitle.Active = coolDown >= 1;
        dungonDesc.SetActive(coolDown < 1);
        guildBossCountDown.CountDownSecond = coolDown;
    }

    void IQuestGuest<object>.SetContent(object record)
    {
        var bosses = (GuildBossList)record;
        bosses.ProcessData();
        SetContent(bosses, QuestPanelMediator.Instance);
    }

    private void ReturnToTop(int firstRaid)
    {
        // A new raid comes in the first row, so whoever has scrolled down would see only bosses that are asleep.
        if (firstRaid != 0 && raid != firstRaid)
            dragPanel.IsHeld = false;
        raid = firstRaid;
        dragPanel.ResetPosition();
    }

    private void RefreshBosslist() => actionHandler?.handleAction("RefreshBosslist", sender: this);

    private void OnClose() => actionHandler?.handleAction("OnCloseGuildBoss", sender: this);
}
