namespace Game.Ui.Typing;

/// <summary>Takes what the player typed, or that he gave up.</summary>
public delegate void InputResultCallBack(bool ok, string input);
