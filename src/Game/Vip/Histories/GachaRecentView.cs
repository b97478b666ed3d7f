namespace Game.Vip.Histories;

/// <summary>The player's last summons.</summary>
public class GachaRecentView : SummonHistoryView<GachaEventItem, GachaEventVO>;
