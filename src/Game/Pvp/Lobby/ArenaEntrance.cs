namespace Game.Pvp.Lobby;

/// <summary>An arena in the lobby's list.</summary>
public sealed class ArenaEntrance : Component
{
    public Label lb_name = null!;
    public Label lb_downcount = null!;
    public Label lb_playerCount = null!;
    public Sprite emblem = null!;

    /// <summary>Marks the selected row.</summary>
    public ViewObject sp_array = null!;

    [SetByCode] public SmallArenaVO? data;
    [SetByCode] public Action<ArenaEntrance>? itemClickHandler;

    /// <param name="age">Seconds since the record arrived.</param>
    public void SetContent(SmallArenaVO arena, float age)
    {
        data = arena;
        float left = Math.Max(0, arena.downCount - age);
        ArenaTitle.Show(lb_name, arena);
        Utils.SetLabel(lb_playerCount, arena.playerCount);
        lb_downcount.Text = Utils.FormatDowncount((long)left);
        emblem.SpriteName = arena.isForbidden ? "arena_emblem_locked"
            : arena.arenaStatus is ArenaStatus.Open or ArenaStatus.FeeDue ? "arena_emblem"
            : "arena_emblem_closed";

        CancelCalls();
        if (arena.downCount != 0)
            CallLater(Expire, left);
    }

    private void Expire()
    {
        data?.End();
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.PVP_LOBBY_ENTRANCE_EXPIRE_UPDATE);
    }

    private void OnRowClick() => itemClickHandler?.Invoke(this);
}
