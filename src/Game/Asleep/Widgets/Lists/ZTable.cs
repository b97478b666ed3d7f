namespace Game.Asleep.Widgets.Lists;

/// <summary>Lays a table out each time it appears.</summary>
public sealed class ZTable : Component
{
    public Table table = null!;

    protected override void Enabled() => table.Reposition();
}
