using LocalServer.World;

namespace LocalServer.Towers;

/// <summary>A floor of the boss tower as the server walks it. A cell's index counts row after row.</summary>
internal sealed record TowerFloor(int Id, string Cells)
{
    private const char Door = 'E';

    public static IReadOnlyDictionary<int, TowerFloor> All { get; } = DataRow.Read(DataFiles.PathOf("Towers", "floors.table"))
        .Select(row => new TowerFloor(row.Number("id"), row["rows"].Replace(" ", "")))
        .ToDictionary(floor => floor.Id);

    public int Entrance => Cells.IndexOf(Door);

    public int Count(char cell) => Cells.Count(c => c == cell);

    /// <summary>How many of these cells are among those that are done.</summary>
    public int Count(char cell, IEnumerable<int> done) => done.Count(index => Cells[index] == cell);
}
