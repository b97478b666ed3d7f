using System.Globalization;

namespace LocalServer.World;

/// <summary>
/// The static tables that the client gets just as they are written. "NAME.map" holds the table NAME by its first column,
/// which is called "key" when the records themselves lack it; "NAME.list" holds one without keys, and "tables.json" holds
/// any others of its subsystem by name.
/// </summary>
public static class StaticTables
{
    private const string KeyOnly = "key";

    public static JsonObject Read()
    {
        var tables = new JsonObject();
        foreach (string file in DataFiles.All("*.map"))
            Add(file, Path.GetFileNameWithoutExtension(file), Map(file));
        foreach (string file in DataFiles.All("*.list"))
            Add(file, Path.GetFileNameWithoutExtension(file), new JsonArray([.. DataRow.Read(file).Select(Record)]));
        foreach (string file in DataFiles.All("tables.json"))
        {
            foreach (var (name, table) in JsonNode.Parse(File.ReadAllText(file))!.AsObject())
                Add(file, name, table?.DeepClone());
        }

        return tables;

        void Add(string file, string name, JsonNode? table)
        {
            if (!tables.TryAdd(name, table))
                throw new InvalidDataException($"{file}: another file holds the table \"{name}\" too.");
        }
    }

    private static JsonObject Map(string file)
    {
        var map = new JsonObject();
        foreach (var row in DataRow.Read(file))
            map.Add(row[row.Columns[0]], Record(row));
        return map;
    }

    private static JsonNode Record(DataRow row) =>
        new JsonObject(row.Columns.Where(column => column != KeyOnly)
            .Select(column => KeyValuePair.Create(column, Value(row[column]))));

    private static JsonNode? Value(string cell) =>
        int.TryParse(cell, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number
        : bool.TryParse(cell, out bool flag) ? flag
        : cell;
}
