using System.Globalization;

namespace LocalServer.World;

/// <summary>
/// One line of a table file. Its columns are parted by "|" and named by the file's first line; "#" starts a remark.
/// </summary>
public sealed class DataRow
{
    private readonly string place;
    private readonly string[] columns;
    private readonly string[] cells;

    private DataRow(string place, string[] columns, string[] cells)
    {
        this.place = place;
        this.columns = columns;
        this.cells = cells;
    }

    public IReadOnlyList<string> Columns => columns;

    public string this[string column] => Array.IndexOf(columns, column) is >= 0 and int at
        ? cells[at]
        : throw new InvalidDataException($"{place}: there is no column \"{column}\".");

    public static IEnumerable<DataRow> Read(string path)
    {
        string[]? columns = null;
        int number = 0;
        foreach (string line in File.ReadLines(path))
        {
            number++;
            if (string.IsNullOrWhiteSpace(line) || line[0] == '#')
                continue;

            string[] cells = line.Split('|', StringSplitOptions.TrimEntries);
            if (columns == null)
            {
                columns = cells;
                continue;
            }

            string place = $"{path}:{number}";
            if (cells.Length != columns.Length)
                throw new InvalidDataException($"{place}: {cells.Length} cells, but {columns.Length} columns.");
            yield return new DataRow(place, columns, cells);
        }
    }

    public int Number(string column) =>
        int.TryParse(this[column], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number)
            ? number
            : throw new InvalidDataException($"{place}: \"{this[column]}\" is no number for \"{column}\".");

    /// <summary>The value named in this column, letter case ignored.</summary>
    public T Choice<T>(string column)
        where T : struct, Enum => Enum.TryParse(this[column], ignoreCase: true, out T choice) && Enum.IsDefined(choice)
            ? choice
            : throw new InvalidDataException($"{place}: \"{this[column]}\" is no {typeof(T).Name}.");
}
