namespace LocalServer.Storage;

/// <summary>To whom a file in the server's folder belongs, as the open game sees it.</summary>
internal enum Whose
{
    Ours,

    /// <summary>There is none.</summary>
    Gone,

    /// <summary>Another game's, or this one's that lacks something or has more: it was put back, or played on elsewhere.</summary>
    Anothers,
}
