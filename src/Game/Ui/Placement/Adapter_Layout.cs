namespace Game.Ui.Placement;

/// <summary>Nine points of the screen, row by row.</summary>
public enum Adapter_Layout { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }
