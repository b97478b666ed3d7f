namespace LocalServer.Deeds;

/// <summary>A deed as its listeners hear it.</summary>
/// <param name="Subject">What it was done to or with; 0 for nothing in particular.</param>
public readonly record struct Done(Deed Deed, int Count, int Subject);
