namespace Game.Ui;

public enum MotionType { None, Scroll, DragDrop }
