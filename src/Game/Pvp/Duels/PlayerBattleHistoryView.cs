namespace Game.Pvp.Duels;

/// <summary>A knight above the pages of the duels that they have fought.</summary>
public sealed class PlayerBattleHistoryView : DuelDialog
{
    public SinglePlayerInfo playerInfo = null!;
    public DuelPages pages = null!;

    public event Action<int>? OnRecordAction;

    /// <summary>Without a knight the dialog closes.</summary>
    public void SetContent(PlayerBattleSinglePlayerInfoVo? knight, List<PlayerBattleSingleMatchInfoVo>? games)
    {
        ShowIn(knight != null);
        playerInfo.SetContent(knight);
        pages.Show(games, PlayerBattleCollect.DuelsPerPage);
    }

    protected override void Created() => pages.PageMade += page => page.OnRecordAction += match => OnRecordAction?.Invoke(match);
}
