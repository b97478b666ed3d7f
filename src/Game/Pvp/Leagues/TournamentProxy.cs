namespace Game.Pvp.Leagues;

/// <summary>The leagues.</summary>
[StartupModel(19)]
public partial class TournamentProxy() : BaseProxy(NAME)
{
    public const string NAME = "TournamentProxy";

    /// <summary>The league that the player has entered last.</summary>
    public string? lastArenaId;
}
