namespace LocalServer.Login;

public enum SeasonMoveKind
{
    Whole = 1,

    /// <summary>As a new player, with gems and a few chosen cards.</summary>
    Afresh = 2,
}
