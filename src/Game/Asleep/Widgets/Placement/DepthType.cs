namespace Game.Asleep.Widgets.Placement;

public enum DepthType { HideMenu, MAIN, SECONDARY, THIRD }
