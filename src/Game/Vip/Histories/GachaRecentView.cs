namespace Game.Vip.Histories;

/// <summary>The player's last summons.</summary>
public sealed class GachaRecentView : SummonHistoryView<GachaEventItem, GachaEventVO>;
