namespace Game.Server;

/// <summary>Sees every reply first and says whether it goes on to whoever asked.</summary>
public delegate bool ConnectSuccessCallback(object reply);
