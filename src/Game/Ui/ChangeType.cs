namespace Game.Ui;

public enum ChangeType { Anchor, ResizeScale, AnchorWithTransform }
