namespace Game.Ui.Placement;

public enum ResizeType { None, VerticalOnly, HorizontalOnly, Both }
