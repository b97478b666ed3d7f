namespace Game.Server;

/// <summary>Hears that the server refused; gets its reply. The player has been told already. The result says nothing.</summary>
public delegate bool ErrorCallBack(object reply);
