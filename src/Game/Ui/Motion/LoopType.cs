namespace Game.Ui.Motion;

public enum LoopType { None, Circle, PingPong }
