namespace Game.Server;

/// <summary>Takes the answer to a request.</summary>
public delegate void CompleteCallBack<in T>(T reply);
