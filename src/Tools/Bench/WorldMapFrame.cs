namespace Tools.Bench;

internal sealed class WorldMapFrame : DraggedMapFrame
{
    public override string Name => "world_map_frame";

    protected override void Open(GameHost game)
    {
        game.Open(ApplicationFacade.MODULE_QUEST);
        game.WaitFor(() => World.Root.GetAll<MapListItemView>().Count > 0);
        game.Step(2);
    }
}
