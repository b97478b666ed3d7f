namespace Game.App.Timing;

public delegate void DelayCallBackHandler();
