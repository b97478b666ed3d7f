namespace Game.Ui.Motion;

public enum MotionType { None, Scroll, DragDrop }
