namespace LocalServer.World;

/// <summary>
/// A subsystem's share of the world, read once from its tables. Every such class is found automatically and can be had by
/// <see cref="World.Book{T}"/>. Its constructor may ask for other books.
/// </summary>
public interface IWorldBook
{
    /// <summary>How its things are drawn.</summary>
    IEnumerable<PictureLook> PictureLooks => [];

    /// <summary>Adds the static tables that clients get of it.</summary>
    void AddTables(JsonObject tables)
    {
    }

    /// <summary>Adds the names and descriptions of its things.</summary>
    void AddTexts(TextBook texts)
    {
    }
}
