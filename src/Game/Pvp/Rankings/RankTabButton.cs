namespace Game.Pvp.Rankings;

/// <summary>A tab of a ranking, written as the look "rankTab".</summary>
public sealed class RankTabButton : ToggleButton;
