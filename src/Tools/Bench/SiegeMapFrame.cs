namespace Tools.Bench;

/// <summary>A frame of the siege's map while the player drags it about.</summary>
internal sealed class SiegeMapFrame : DraggedMapFrame
{
    public override string Name => "siege_map_frame";

    protected override void Open(GameHost game)
    {
        ProxyManager.GetProxy<PlayerSettingsProxy>()!.CastleStoryRead = true;
        game.Open(ApplicationFacade.MODULE_CASTLE_WORLD_MAP);
        game.WaitFor(() => World.Root.GetAll<Castle>().Count > 0);
        game.Step(2);
    }
}
