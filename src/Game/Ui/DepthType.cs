namespace Game.Ui;

public enum DepthType { HideMenu, MAIN, SECONDARY, THIRD }
