namespace Game.App;

public delegate void DelayCallBackHandler();
