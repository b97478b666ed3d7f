namespace Game.Ui.Placement;

public enum DepthType { HideMenu, MAIN, SECONDARY, THIRD }
