namespace Engine.Widgets;

public enum Axis { Horizontal, Vertical }
