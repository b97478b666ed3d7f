namespace Game.Ui.Motion;

public enum ChangeType { Anchor, ResizeScale, AnchorWithTransform }
