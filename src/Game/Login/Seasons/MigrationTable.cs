namespace Game.Login.Seasons;

/// <summary>What each kind of move takes along, as the keys of a table's texts, row by row.</summary>
public static class MigrationTable
{
    public const int Columns = 5;

    private static readonly Row WholeSummary = new(13, 35, Fate.None, 21, Fate.None, 0);
    private static readonly Row AfreshSummary = new(13, 34, Fate.None, 0, Fate.None, 22);

    private static readonly Row[] Rows =
    [
        new(13, 36, Fate.None, 23, Fate.None, 23),
        new(13, 37, Fate.None, 24, Fate.None, 25),
        new(1, 2, Fate.Kept, 0, Fate.Left, 1),
        new(1, 3, Fate.Left, 2, Fate.Left, 2),
        new(1, 4, Fate.Left, 0, Fate.Left, 0),
        new(1, 5, Fate.Kept, 0, Fate.Left, 3),
        new(1, 6, Fate.Left, 0, Fate.Left, 0),
        new(1, 7, Fate.Left, 4, Fate.Left, 4),
        new(2, 8, Fate.Kept, 0, Fate.Kept, 0),
        new(2, 9, Fate.Kept, 0, Fate.Left, 0),
        new(2, 10, Fate.Kept, 0, Fate.Left, 0),
        new(3, 11, Fate.Left, 0, Fate.Left, 0),
        new(4, 12, Fate.Kept, 0, Fate.Kept, 0),
        new(5, 13, Fate.Kept, 5, Fate.Left, 5),
        new(5, 14, Fate.Left, 6, Fate.Left, 6),
        new(5, 15, Fate.Left, 7, Fate.Left, 7),
        new(5, 16, Fate.Left, 8, Fate.Left, 8),
        new(5, 17, Fate.Left, 9, Fate.Left, 9),
        new(5, 18, Fate.Left, 10, Fate.Left, 10),
        new(5, 19, Fate.Kept, 11, Fate.Left, 11),
        new(6, 20, Fate.Kept, 12, Fate.Left, 12),
        new(6, 21, Fate.Left, 13, Fate.Left, 13),
        new(6, 22, Fate.Kept, 14, Fate.Left, 14),
        new(6, 23, Fate.Kept, 15, Fate.Left, 15),
        new(6, 24, Fate.Kept, 0, Fate.Kept, 16),
        new(6, 25, Fate.Kept, 0, Fate.Kept, 17),
        new(6, 26, Fate.Left, 18, Fate.Left, 18),
        new(7, 27, Fate.Left, 0, Fate.Left, 0),
        new(8, 28, Fate.Left, 0, Fate.Left, 0),
        new(9, 29, Fate.Left, 19, Fate.Left, 19),
        new(10, 30, Fate.Kept, 0, Fate.Left, 0),
        new(11, 31, Fate.Kept, 0, Fate.Left, 20),
        new(12, 32, Fate.Left, 0, Fate.Left, 0),
        new(12, 33, Fate.Left, 0, Fate.Left, 0),
    ];

    private enum Fate
    {
        None,
        Kept,
        Left,
    }

    public static string?[] config_type_x => Cells(isWhole: true);

    public static string?[] config_type_s => Cells(isWhole: false);

    private static string?[] Cells(bool isWhole) =>
    [
        .. Enumerable.Range(1, Columns).Select(column => Key("Title", column)),
        .. Rows.Prepend(isWhole ? WholeSummary : AfreshSummary)
            .SelectMany(row => isWhole ? Cells(row, row.Whole, row.WholeRemark) : Cells(row, row.Afresh, row.AfreshRemark)),
    ];

    private static string?[] Cells(Row row, Fate fate, int remark) =>
    [
        Key("Type", row.Type), Key("Subkey", row.Subkey),
        fate == Fate.Kept ? DataGrid.CHECK_MARD : null, fate == Fate.Left ? DataGrid.CHECK_MARD : null,
        remark == 0 ? null : Key("Remarks", remark),
    ];

    private static string Key(string kind, int number) => $"Description.{kind}.{Utils.IntToString(number)}";

    /// <summary>The numbers are those of texts; a remark of 0 is none.</summary>
    private readonly record struct Row(int Type, int Subkey, Fate Whole, int WholeRemark, Fate Afresh, int AfreshRemark);
}
