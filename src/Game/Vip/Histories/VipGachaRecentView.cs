namespace Game.Vip.Histories;

/// <summary>The player's last turns of the wheel.</summary>
public sealed class VipGachaRecentView : SummonHistoryView<VipGachaEventItem, VipGachaEventVO>;
