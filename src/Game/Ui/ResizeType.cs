namespace Game.Ui;

public enum ResizeType { None, VerticalOnly, HorizontalOnly, Both }
