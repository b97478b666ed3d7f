using LocalServer.Players;

namespace Tools.Bench;

/// <summary>How many of a hundred frames are drawn on the settings screen of the running game, where nothing moves.</summary>
internal sealed class StillModuleDraws : Figure
{
    public override string Name => "still_module_draws";

    public override string Unit => "frames";

    public override double? Most => 0;

    public override bool IsExact => true;

    public override bool StartsGame => true;

    public override double Measure()
    {
        using var game = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich);
        game.Open(ApplicationFacade.MODULE_SETTING);
        game.CountDrawings(100);
        return game.CountDrawings(100);
    }
}
