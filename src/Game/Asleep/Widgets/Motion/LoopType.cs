namespace Game.Asleep.Widgets.Motion;

public enum LoopType { None, Circle, PingPong }
