namespace Tools.Bench;

internal sealed class BattlegroundFrame : DraggedMapFrame
{
    public override string Name => "battleground_frame";

    protected override void Open(GameHost game)
    {
        // The rich player has just joined their guild, so this is its hour.
        GvGProxy.Instance!.GetBattleGroundData(1);
        game.WaitFor(() => World.Root.GetInChildren<GVGBattleGroundView>()?.CurrentViewState == EGvGBattleState.EGvGNormal);
    }
}
