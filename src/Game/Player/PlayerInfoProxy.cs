namespace Game.Player;

/// <summary>The player's own record, renewed by replies.</summary>
[StartupModel(17)]
public partial class PlayerInfoProxy() : Proxy(NAME)
{
    public const string NAME = "PlayerInfoProxy";
}
