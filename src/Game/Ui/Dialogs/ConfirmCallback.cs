namespace Game.Ui.Dialogs;

/// <summary>Takes the player's answer.</summary>
public delegate void ConfirmCallback(bool yes);
