namespace Game.Asleep.Widgets.Motion;

public enum MotionType { None, Scroll, DragDrop }
