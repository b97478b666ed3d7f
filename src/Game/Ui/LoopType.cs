namespace Game.Ui;

public enum LoopType { None, Circle, PingPong }
